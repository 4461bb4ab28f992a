import { Logger, sleep } from '@korvane/utils';

/* Between a tap on "Save" and the way on, people wait for the server's word, and hardly longer. */

const LONGEST_WAIT_MS = 5000;

/** For questions about what became of a request. An answer under way may be older than that. */
export const LOOK_UP = {
  fetchPolicy: 'network-only',
  context: { queryDeduplication: false, timeLimit: LONGEST_WAIT_MS },
} as const;

/** What has been changed is usually shown at once; if not, it is shown when it comes. */
export const waitForFigures = async (refresh: Promise<unknown>) => {
  await Promise.race([refresh.catch(Logger.error), sleep(LONGEST_WAIT_MS)]);
};
