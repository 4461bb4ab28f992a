import { USUAL_TIME_LIMIT } from './time-limits';

/**
 * Options for a query that checks whether a change was made. It shares no request with an equal
 * query under way, whose answer may be older than the change. A late answer is dropped, because
 * the task that needs it ends with the session.
 */
export const lookUp = (timeLimit = USUAL_TIME_LIMIT) =>
  ({
    fetchPolicy: 'network-only',
    context: { isForSession: true, queryDeduplication: false, timeLimit },
  }) as const;
