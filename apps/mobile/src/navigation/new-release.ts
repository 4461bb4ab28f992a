import { getKeptPlace, loadAnew } from './browser';

/** Whoever is sent to and fro between two releases decides for themselves. */
const TIME_BETWEEN_MS = 60_000;
const PLACES = 'input:not([type=checkbox]), textarea, iframe';

/** Opens the new release in the place of the page, if nobody loses anything by it. */
export const openNewReleaseQuietly = (): boolean => {
  const isNew = getKeptPlace() !== undefined && performance.now() < TIME_BETWEEN_MS;
  if (isNew || isAnythingAtStake()) return false;
  loadAnew();
  return true;
};

/** What somebody writes stands in a field, in a frame, or behind a question that guards it. */
export const isAnythingAtStake = () =>
  [...document.querySelectorAll<HTMLInputElement>(PLACES)].some(({ value }) => value !== '') ||
  !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
