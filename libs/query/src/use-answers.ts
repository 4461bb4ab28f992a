import type { OperationVariables } from '@apollo/client';
import { useDeepMemo } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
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
 * the API or the cache; later changes of cached data don't count.
 */
export const useAnswers = <Data>(
  { isWaiting, variables, data, error }: State<Data>,
  { onCompleted, onError }: AnswerCallbacks<Data>,
) => {
  const variablesKey = useDeepMemo(() => ({}), [variables]);
  const callBack = useEffectEvent(() => {
    if (error) onError?.(error);
    else if (data !== undefined) onCompleted?.(data);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: new variables bring a new answer.
  useEffect(() => {
    if (!isWaiting) callBack();
  }, [isWaiting, variablesKey, error]);
};
