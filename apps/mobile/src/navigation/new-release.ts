import { getKeptPlace, loadAnew } from './browser';

/*
 * A page may stay open while the server gets a new release, which has none of the scripts that this
 * one has yet to fetch.
 */

/** Whoever is sent to and fro between two releases decides for themselves. */
const TIME_BETWEEN_MS = 60_000;
const PLACES = 'input:not([type=checkbox]), textarea, iframe';

/** Whether the server has another release than this page; not while it is out of reach. */
export const isOutdated = async (): Promise<boolean> => {
  try {
    const answer = await fetch('/', { cache: 'no-store' });
    const page = await answer.text();
    const scripts = [...document.querySelectorAll('script[defer][src]')];
    return answer.ok && scripts.some((script) => !page.includes(script.getAttribute('src') ?? ''));
  } catch {
    return false;
  }
};

/** Opens the new release in the place of the page, if nobody loses anything by it. */
export const openNewReleaseQuietly = (): boolean => {
  const isNew = getKeptPlace() !== undefined && performance.now() < TIME_BETWEEN_MS;
  if (isNew || isAnythingAtStake()) return false;
  loadAnew();
  return true;
};

/** What somebody writes stands in a field, in a frame, or behind a question that guards it. */
const isAnythingAtStake = () =>
  [...document.querySelectorAll<HTMLInputElement>(PLACES)].some(({ value }) => value !== '') ||
  !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
