import { createFirstTexts, getSupportedLang, type SupportedLanguage } from '@korvane/translations';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { FirstVisit } from './FirstVisit';

const PATIENCE = 2000;

/**
 * Draws the slides in the place of the splash, which stays until the first screen is here. `standing`
 * settles when a person has something to look at, `finished` with the slide that was in sight.
 */
export const showSlides = () => {
  const splash = document.querySelector('#splash') as HTMLElement;
  splash.replaceChildren();
  const standing = new Promise((resolve) => {
    // That of the first picture.
    splash.addEventListener('load', resolve, { capture: true, once: true });
    setTimeout(resolve, PATIENCE);
  });
  const finished = new Promise<number>((resolve) => {
    // The page knows the language.
    const language = getSupportedLang(document.documentElement.lang) as SupportedLanguage;
    createFirstTexts(language).then((texts) => {
      const slides = createRoot(splash);
      // Left to React, the browser would first spend its time on painting the empty page.
      flushSync(() => slides.render(<FirstVisit texts={texts} onFinish={resolve} />));
    });
  });
  return { standing, finished };
};
