import { isLoading, type NetworkStatus, type QueryError } from '@korvane/query';
import { useTimer } from '@korvane/utils';
import { useCallback, useEffect, useRef } from 'react';

const MAX_ATTEMPTS = 10;

/** Milliseconds to wait after this number of failures in a row. */
const getWait = (failures: number) => Math.min(10_000, failures * failures * 150);

type Options = {
  error: QueryError | undefined;
  loading: boolean;
  networkStatus: NetworkStatus;
  refetch: () => unknown;
};

/** Repeats a query after a network error. Errors of the API aren't repeated. */
export const useQueryErrorRefetch = ({ error, loading, networkStatus, refetch }: Options) => {
  const failures = useRef(0);
  const isListening = useRef(true);
  const [timer, cancel] = useTimer();

  useEffect(() => {
    if (loading || isLoading(networkStatus)) return;
    if (!error) {
      cancel();
      failures.current = 0;
    } else if (error.networkError && isListening.current && failures.current < MAX_ATTEMPTS) {
      cancel();
      failures.current += 1;
      timer.current = setTimeout(() => refetch(), getWait(failures.current));
    }
  }, [error, loading, networkStatus, refetch, cancel, timer]);

  return {
    resumeListening: useCallback(() => {
      isListening.current = true;
    }, []),
    stopListening: useCallback(() => {
      cancel();
      isListening.current = false;
    }, [cancel]),
  };
};
