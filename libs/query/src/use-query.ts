import {
  type DocumentNode,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useQuery as usePlatformQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { toQueryError, withQueryErrors } from './query-error';
import { QueryOperation } from './query-operation';
import { type AnswerCallbacks, useAnswers } from './use-answers';
import { withoutClientFields } from './without-client-fields';

export type QueryOptions<
  Data = unknown,
  Variables extends OperationVariables = OperationVariables,
> = usePlatformQuery.Options<Data, Variables> & AnswerCallbacks<Data>;

/**
 * Runs a query for as long as the component is there. While what it shows is only renewed or
 * continued, it isn't `loading`, unless `notifyOnNetworkStatusChange` asks for that.
 */
export const useQuery = <Data, Variables extends OperationVariables = OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  options?: QueryOptions<Data, NoInfer<Variables>>,
) => {
  const { onCompleted, onError, notifyOnNetworkStatusChange, ...platformOptions } = options ?? {};
  const result = usePlatformQuery<Data, Variables>(query, {
    ...platformOptions,
    // Answers are told apart by the waiting before them.
    notifyOnNetworkStatusChange: true,
  } as usePlatformQuery.Options<Data, Variables>);
  const { variables, observable } = result;
  // The platform would go on showing what it had before.
  const data = options?.skip ? undefined : (result.data ?? readWhatStays(result));
  const error = result.error && toQueryError(result.error);

  useAnswers(
    { isWaiting: result.loading || Boolean(options?.skip), variables, data, error },
    { onCompleted, onError },
  );

  const isQuiet = !notifyOnNetworkStatusChange && data && QUIET_STATUSES.has(result.networkStatus);
  const loading = result.loading && !isQuiet;
  return {
    ...result,
    ...useRequests(observable),
    data,
    error,
    loading,
    networkStatus: isQuiet ? NetworkStatus.ready : result.networkStatus,
    queryStatus: { initialLoading: loading && !data },
  };
};

/** Without an answer the platform drops the data too, although the policy "all" asks for both. */
const readWhatStays = <Data, Variables extends OperationVariables>({
  client,
  error,
  observable: { options, query, variables },
}: Pick<usePlatformQuery.Result<Data, Variables>, 'client' | 'error' | 'observable'>) => {
  const isKept = error && options.errorPolicy === 'all' && options.fetchPolicy !== 'no-cache';
  return isKept ? (client.readQuery<Data>({ query, variables }, true) ?? undefined) : undefined;
};

const QUIET_STATUSES = new Set([
  NetworkStatus.refetch,
  NetworkStatus.poll,
  NetworkStatus.fetchMore,
]);

/** The requests a caller can make of a running query; callers name them as dependencies. */
const useRequests = <Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
) =>
  useMemo(
    () => ({
      refetch: (variables?: Partial<Variables>) =>
        reportedElsewhere(withQueryErrors(observable.refetch(variables))),
      fetchMore: ({ variables, ...options }: ObservableQuery.FetchMoreOptions<Data, Variables>) =>
        reportedElsewhere(
          withQueryErrors(
            observable.fetchMore({
              ...options,
              query: withoutClientFields(observable.query),
              variables: {
                ...observable.variables,
                ...variables,
                operation: QueryOperation.FETCH_MORE,
              } as unknown as Partial<Variables>,
            }),
          ),
        ),
    }),
    [observable],
  );

/** The hook's result shows the failure, so a caller need not catch it. */
const reportedElsewhere = <Result>(outcome: Promise<Result>) => {
  outcome.catch(() => {});
  return outcome;
};
