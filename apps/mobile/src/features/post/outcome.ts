import { getGraphQlNativeErrorStatusCode } from '@korvane/query';

interface Answer {
  error?: Error;
  isFound: boolean;
  loading: boolean;
}

/** Status codes for a post that is deleted, unknown or not visible to this user. */
const GONE = new Set([403, 404]);

/** What a page shows. A deleted post counts as gone even if it is still cached. */
export const getOutcome = ({ error, isFound, loading }: Answer) => {
  if (GONE.has(getGraphQlNativeErrorStatusCode(error))) return 'gone';
  if (isFound) return 'found';
  if (loading) return 'loading';
  return error ? 'failed' : 'gone';
};
