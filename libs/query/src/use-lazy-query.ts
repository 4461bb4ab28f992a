import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery as usePlatformLazyQuery } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';
import { type QueryError, toQueryError, withQueryErrors } from './query-error';
import type { AnswerCallbacks } from './use-answers';

type Options<Data, Variables extends OperationVariables> = usePlatformLazyQuery.Options<
  Data,
  Variables
> &
  AnswerCallbacks<Data>;

/** Gives a function that runs the query, always the same one, and what came of its last run. */
export const useLazyQuery = <Data, Variables extends OperationVariables = OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  { onCompleted, onError, ...options }: Options<Data, NoInfer<Variables>> = {},
) => {
  const [run, result] = usePlatformLazyQuery<Data, Variables>(query, options);
  const callbacks = useRef<AnswerCallbacks<Data>>({});
  useEffect(() => {
    callbacks.current = { onCompleted, onError };
  });

  const execute = useCallback(
    (...args: Parameters<typeof run>) => {
      const tell = ({ data, error }: { data?: unknown; error?: unknown }) => {
        if (!error) callbacks.current.onCompleted?.(data as Data);
        else if (!isSuperseded(error)) callbacks.current.onError?.(toQueryError(error));
      };
      const outcome = withQueryErrors(run(...args));
      outcome.then(tell, (error) => tell({ error }));
      return outcome;
    },
    [run],
  );
  return [execute, { ...result, error: result.error && toQueryError(result.error) }] as const;
};

/** A newer run, or the end of the component, has taken away the interest in this one. */
const isSuperseded = (error: unknown) =>
  ((error as QueryError).networkError as Error | null)?.name === 'AbortError';
