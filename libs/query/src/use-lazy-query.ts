/*
 * Wraps Apollo's lazy query so that runs report to `onCompleted` and `onError`. The callbacks are
 * kept from Apollo and read from a ref when a run ends, and errors pass through `toQueryError` on
 * their way to the callback and the result.
 */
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

/**
 * Returns a function that runs the query, and the result of the last run. The function never
 * changes.
 */
export const useLazyQuery = <Data, Variables extends OperationVariables = OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  { onCompleted, onError, ...options }: Options<Data, NoInfer<Variables>> = {},
) => {
  const [run, result] = usePlatformLazyQuery<Data, Variables>(query, options);
  const callbacks = useRef<AnswerCallbacks<Data>>({});
  // Without a dependency list, this runs after every render, so a run that ends late still calls
  // the latest callbacks while `execute` depends on `run` alone.
  useEffect(() => {
    callbacks.current = { onCompleted, onError };
  });

  const execute = useCallback(
    (...args: Parameters<typeof run>) => {
      const callBack = ({ data, error }: { data?: unknown; error?: unknown }) => {
        if (!error) callbacks.current.onCompleted?.(data as Data);
        else if (!isSuperseded(error)) callbacks.current.onError?.(toQueryError(error));
      };
      const outcome = withQueryErrors(run(...args));
      // Handling the rejection here covers only this branch. The caller gets `outcome` itself,
      // which still rejects.
      outcome.then(callBack, (error) => callBack({ error }));
      return outcome;
    },
    [run],
  );
  return [execute, { ...result, error: result.error && toQueryError(result.error) }] as const;
};

/** Whether the run was cancelled by a newer one, or because the component was unmounted. */
const isSuperseded = (error: unknown) =>
  ((error as QueryError).networkError as Error | null)?.name === 'AbortError';
