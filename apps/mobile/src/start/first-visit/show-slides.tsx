import { createFirstTexts, getSupportedLang, type SupportedLanguage } from '@korvane/translations';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { FirstVisit } from './FirstVisit';

const IMAGE_TIMEOUT_MS = 2000;

/**
 * Draws the slides in the element of the splash screen, which stays until the first screen is
 * shown. `shown` resolves when the first picture is loaded, `finished` with the number of the last
 * slide.
 */
export const showSlides = () => {
  const splash = document.querySelector('#splash') as HTMLElement;
  splash.replaceChildren();
  const shown = new Promise((resolve) => {
    // The `load` event of the first picture.
    splash.addEventListener('load', resolve, { capture: true, once: true });
    setTimeout(resolve, IMAGE_TIMEOUT_MS);
  });
  const finished = new Promise<number>((resolve) => {
    // Set by a script in the page.
    const language = getSupportedLang(document.documentElement.lang) as SupportedLanguage;
    createFirstTexts(language).then((texts) => {
      const slides = createRoot(splash);
      // At once, because the browser would otherwise paint the empty page first.
      flushSync(() => slides.render(<FirstVisit texts={texts} onFinish={resolve} />));
    });
  });
  return { shown, finished };
};
