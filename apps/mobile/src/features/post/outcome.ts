import { getGraphQlNativeErrorStatusCode } from '@korvane/query';

interface Answer {
  error?: Error;
  isFound: boolean;
  loading: boolean;
}

/** Deleted, never there, or not for this person. */
const GONE = new Set([403, 404]);

/** What a page shows. One that is gone stays so, even where an earlier visit has left it. */
export const getOutcome = ({ error, isFound, loading }: Answer) => {
  if (GONE.has(getGraphQlNativeErrorStatusCode(error))) return 'gone';
  if (isFound) return 'found';
  if (loading) return 'loading';
  return error ? 'failed' : 'gone';
};
