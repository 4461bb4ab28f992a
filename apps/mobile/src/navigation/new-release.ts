import { getScreensBeforeReload, reloadPage } from './browser';

/**
 * Reloads by itself at most once a minute, so that two servers with different releases can't cause
 * a reload loop.
 */
const MIN_RELOAD_INTERVAL_MS = 60_000;
const INPUTS = 'input:not([type=checkbox]), textarea, iframe';

/**
 * Reloads the page for the new release, unless the user would lose something. True if it reloads.
 */
export const openNewReleaseQuietly = (): boolean => {
  const isJustReloaded =
    getScreensBeforeReload() !== undefined && performance.now() < MIN_RELOAD_INTERVAL_MS;
  if (isJustReloaded || hasUnsavedInput()) return false;
  reloadPage();
  return true;
};

/**
 * Whether a reload could lose unsaved input: a field has text, a frame with an editor is open, or a
 * form would ask before the page is closed.
 */
export const hasUnsavedInput = () =>
  [...document.querySelectorAll<HTMLInputElement>(INPUTS)].some(({ value }) => value !== '') ||
  !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
