import { USUAL_TIME_LIMIT } from './time-limits';

/** Options for a query that checks whether a change was made, and updates the cache. */
export const lookUp = (timeLimit = USUAL_TIME_LIMIT) =>
  ({ fetchPolicy: 'network-only', context: { timeLimit } }) as const;

/**
 * The context of a query that loads what a screen shows, now or soon. It shares its request with the
 * screen's own query, and is repeated if another session begins before the answer.
 */
export const FOR_SCREENS = { isForSession: false, queryDeduplication: true };
