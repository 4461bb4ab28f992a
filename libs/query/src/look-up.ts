import { USUAL_TIME_LIMIT } from './time-limits';

/** Options of a query that asks what became of a change: an answer under way may be older than that. */
export const lookUp = (timeLimit = USUAL_TIME_LIMIT) =>
  ({
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false, timeLimit },
  }) as const;
