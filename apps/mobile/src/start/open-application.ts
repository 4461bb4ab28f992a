import { registerRootComponent } from 'expo';
import { startTransition } from 'react';
// It only begins requests, and so comes before the rest.
import './fetch-texts';
import { Logger } from '@korvane/utils';
import { isOutdated } from '../navigation/is-outdated';
import { showSlides } from './first-visit/show-slides';

const RETRY_DELAY = 3000;

/**
 * A browser fetches the application on the first visit, which takes a slow line seconds. Whoever is
 * new has the slides meanwhile.
 */
export const openApplication = async () => {
  // The page knows it.
  const isFirstVisit = document.documentElement.dataset.visit === 'first';
  const slides = isFirstVisit ? showSlides() : undefined;
  await slides?.standing;
  const { HeadlessApp, skipSlides } = await loadApplication();
  if (slides) await skipSlides(await slides.finished);
  // In small steps, between which a browser answers whoever is already reading.
  startTransition(() => registerRootComponent(HeadlessApp));
};

/** A line that is down may be up again soon, and until then there is nothing else to show. */
const loadApplication = async (): Promise<typeof import('./HeadlessApp')> => {
  try {
    const { loadInParts } = await import('./load-in-parts');
    return await loadInParts();
  } catch (error) {
    Logger.error(error);
    if (await isOutdated()) location.reload();
    await new Promise((resolve) => {
      addEventListener('online', resolve, { once: true });
      setTimeout(resolve, RETRY_DELAY);
    });
    return loadApplication();
  }
};
