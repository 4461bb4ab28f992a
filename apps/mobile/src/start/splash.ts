const FADE_MS = 200;

/** A page keeps what it shows. */
export const keepSplash = () => {};

/** Lets go of what the page shows until the first screen is here. */
export const hideSplash = () => {
  const splash = document.querySelector<HTMLElement>('#splash');
  if (!splash) return;
  splash.inert = true;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), FADE_MS);
};
