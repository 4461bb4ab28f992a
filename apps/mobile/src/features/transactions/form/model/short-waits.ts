import { lookUp } from '@korvane/query';
import { Logger, sleep } from '@korvane/utils';

/* Between a tap on "Save" and the way on, people wait for the server's word, and hardly longer. */

const LONGEST_WAIT_MS = 5000;

export const LOOK_UP = lookUp(LONGEST_WAIT_MS);

/** What has been changed is usually shown at once; if not, it is shown when it comes. */
export const waitForFigures = async (refresh: Promise<unknown>) => {
  await Promise.race([refresh.catch(Logger.error), sleep(LONGEST_WAIT_MS)]);
};
