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
 * Tells of each answer once, after it has been drawn: of the API's, or of the cache's where that
 * was enough. Later changes of the cached data aren't answers.
 */
export const useAnswers = <Data>(
  { isWaiting, variables, data, error }: State<Data>,
  { onCompleted, onError }: AnswerCallbacks<Data>,
) => {
  const question = useDeepMemo(() => ({}), [variables]);
  const tell = useEffectEvent(() => {
    if (error) onError?.(error);
    else if (data !== undefined) onCompleted?.(data);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another question has another answer.
  useEffect(() => {
    if (!isWaiting) tell();
  }, [isWaiting, question, error]);
};
