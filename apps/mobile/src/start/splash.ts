import { whenLinkStands } from '../navigation/linked-screen';

const FADE_MS = 200;

/** A page keeps what it shows. */
export const keepSplash = () => {};

/** Lets go of what the page shows until the first screen is here. */
export const hideSplash = () => {
  const splash = document.querySelector<HTMLElement>('#splash');
  // What a link names can be read there already. That goes by itself once the screen stands.
  if (splash?.dataset.preview) whenLinkStands(() => splash.dispatchEvent(new Event('leave')));
  else if (splash) remove(splash);
};

const remove = (splash: HTMLElement) => {
  splash.inert = true;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), FADE_MS);
};
