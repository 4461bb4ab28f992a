import type { OperationVariables } from '@apollo/client';
import { useRetryWhenOnline } from '@korvane/platform';
import { useDeepMemo } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isTemporaryFailure } from './error-helpers';
import type { QueryError } from './query-error';

export interface AnswerCallbacks<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: QueryError) => void;
}

interface State<Data> {
  isWaiting: boolean;
  variables?: Partial<OperationVariables>;
  data: Data | undefined;
  error: QueryError | undefined;
}

/**
 * Calls back once for each answer, after the component has rendered it. The answer may come from
 * the API or the cache; later changes of cached data don't count. After a temporary failure, `retry`
 * is called when the network or the user is back.
 */
export const useAnswers = <Data>(
  { isWaiting, variables, data, error }: State<Data>,
  { onCompleted, onError, retry }: AnswerCallbacks<Data> & { retry?: () => unknown },
) => {
  const isRetry = useRef(false);
  const retryQuietly = () => {
    isRetry.current = true;
    retry?.();
  };
  useRetryWhenOnline(retryQuietly, Boolean(retry) && isTemporaryFailure(error));

  const variablesKey = useDeepMemo(() => ({}), [variables]);
  const callBack = useEffectEvent(() => {
    const isKnown = isRetry.current;
    isRetry.current = false;
    // The caller was told of the failure before the retry, and may have shown a message.
    if (error && !isKnown) onError?.(error);
    if (!error && data !== undefined) onCompleted?.(data);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: new variables bring a new answer.
  useEffect(() => {
    if (!isWaiting) callBack();
  }, [isWaiting, variablesKey, error]);
};
