import { lookUp } from '@korvane/query';
import { Logger, sleep } from '@korvane/utils';

/* Limits how long the form keeps the user waiting after a tap on "Save". */

const LONGEST_WAIT_MS = 5000;

export const LOOK_UP = lookUp(LONGEST_WAIT_MS);

/** Waits until the figures are refetched, but no longer than the limit. */
export const waitForFigures = async (refresh: Promise<unknown>) => {
  await Promise.race([refresh.catch(Logger.error), sleep(LONGEST_WAIT_MS)]);
};
