import { registerRootComponent } from 'expo';
import { startTransition } from 'react';
// First, because it only starts requests.
import './fetch-texts';
import { Logger } from '@korvane/utils';
import { isOutdated } from '../navigation/is-outdated';
import { showSlides } from './first-visit/show-slides';

const RETRY_DELAY_MS = 3000;

/**
 * Loads and opens the application. On the first visit that may take seconds, so the browser shows
 * the slides meanwhile.
 */
export const openApplication = async () => {
  // Set by a script in the page.
  const isFirstVisit = document.documentElement.dataset.visit === 'first';
  const slides = isFirstVisit ? showSlides() : undefined;
  await slides?.shown;
  const { HeadlessApp, skipSlides } = await loadApplication();
  if (slides) await skipSlides(await slides.finished);
  // In a transition, so that the browser can handle input while React draws.
  startTransition(() => registerRootComponent(HeadlessApp));
};

/** Tries again until it succeeds, because there is nothing else to show. */
const loadApplication = async (): Promise<typeof import('./HeadlessApp')> => {
  try {
    const { loadInParts } = await import('./load-in-parts');
    return await loadInParts();
  } catch (error) {
    Logger.error(error);
    if (await isOutdated()) location.reload();
    await new Promise((resolve) => {
      addEventListener('online', resolve, { once: true });
      setTimeout(resolve, RETRY_DELAY_MS);
    });
    return loadApplication();
  }
};
