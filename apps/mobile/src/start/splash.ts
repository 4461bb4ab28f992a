import { whenLinkIsShown } from '../navigation/linked-screen';

const FADE_MS = 200;

/** Does nothing in a browser. On phones, it holds the splash screen. */
export const keepSplash = () => {};

/** Removes what the page shows until the first screen is drawn. */
export const hideSplash = () => {
  const splash = document.querySelector<HTMLElement>('#splash');
  // The preview of a link removes itself, once the linked screen is shown and the user doesn't
  // scroll.
  if (splash?.dataset.preview) whenLinkIsShown(() => splash.dispatchEvent(new Event('leave')));
  else if (splash) remove(splash);
};

const remove = (splash: HTMLElement) => {
  splash.inert = true;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), FADE_MS);
};
