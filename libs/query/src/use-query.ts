import {
  type DocumentNode,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useQuery as usePlatformQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { getEntries } from './leave-out-holes';
import { toQueryError, withQueryErrors } from './query-error';
import { QueryOperation } from './query-operation';
import { type AnswerCallbacks, useAnswers } from './use-answers';
import { withoutClientFields } from './without-client-fields';

export type QueryOptions<
  Data = unknown,
  Variables extends OperationVariables = OperationVariables,
> = usePlatformQuery.Options<Data, Variables> &
  AnswerCallbacks<Data> & {
    /** Called after a temporary failure, in place of `refetch`. */
    retry?: () => unknown;
  };

/**
 * Runs a query while the component is mounted. After a temporary failure, it runs again when the
 * network or the user is back. `loading` is false during a refetch and while a further page loads,
 * unless `notifyOnNetworkStatusChange` is set.
 */
export const useQuery = <Data, Variables extends OperationVariables = OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  options?: QueryOptions<Data, NoInfer<Variables>>,
) => {
  const { onCompleted, onError, retry, notifyOnNetworkStatusChange, ...platformOptions } =
    options ?? {};
  const result = usePlatformQuery<Data, Variables>(query, {
    ...platformOptions,
    // `useAnswers` needs every loading state to recognise a new answer.
    notifyOnNetworkStatusChange: true,
  } as usePlatformQuery.Options<Data, Variables>);
  const { variables, observable } = result;
  // Apollo would keep the earlier data of a skipped query.
  const data = options?.skip ? undefined : (result.data ?? readKeptData(result));
  const error = result.error && toQueryError(result.error);

  const requests = useRequests(observable);
  // A screen that sets a time limit goes on without the answer.
  const canRetry = !options?.context?.timeLimit && !(hasPages(query) && hasList(data));
  useAnswers(
    { isWaiting: result.loading || Boolean(options?.skip), variables, data, error },
    { onCompleted, onError, retry: retry ?? (canRetry ? requests.refetch : undefined) },
  );

  const isQuiet = !notifyOnNetworkStatusChange && data && QUIET_STATUSES.has(result.networkStatus);
  const loading = result.loading && !isQuiet;
  return {
    ...result,
    ...requests,
    data,
    error,
    loading,
    networkStatus: isQuiet ? NetworkStatus.ready : result.networkStatus,
    queryStatus: { initialLoading: loading && !data },
  };
};

/** Whether further pages can be loaded. A refetch would cut the list to its first one. */
const hasPages = ({ definitions }: DocumentNode) =>
  definitions.some(
    (part) =>
      part.kind === 'OperationDefinition' &&
      part.variableDefinitions?.some(({ variable }) => PAGE_VARIABLES.has(variable.name.value)),
  );

const PAGE_VARIABLES = new Set(['offset', 'page']);

const hasList = (data: object | undefined) =>
  Object.values(data ?? {}).some((content) => getEntries(content).length > 0);

/**
 * After a network error, Apollo drops the data also with the policy "all", which should keep them,
 * also while the query is sent again.
 */
const readKeptData = <Data, Variables extends OperationVariables>({
  client,
  error,
  networkStatus,
  observable: { options, query, variables },
}: Pick<
  usePlatformQuery.Result<Data, Variables>,
  'client' | 'error' | 'networkStatus' | 'observable'
>) => {
  const isDropped = error || networkStatus === NetworkStatus.refetch;
  const isKept = isDropped && options.errorPolicy === 'all' && options.fetchPolicy !== 'no-cache';
  return isKept ? (client.readQuery<Data>({ query, variables }, true) ?? undefined) : undefined;
};

const QUIET_STATUSES = new Set([
  NetworkStatus.refetch,
  NetworkStatus.poll,
  NetworkStatus.fetchMore,
]);

/** `refetch` and `fetchMore`, which stay the same functions so that effects can depend on them. */
const useRequests = <Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
) =>
  useMemo(() => {
    type PageOptions = ObservableQuery.FetchMoreOptions<Data, Variables>;
    const loadPage = (options: PageOptions) =>
      withQueryErrors(
        observable.fetchMore({ ...options, query: withoutClientFields(observable.query) }),
      );
    /**
     * The pages that are loading, by their variables. Lists report their end several times at once,
     * and would otherwise get the next page as many times.
     */
    const pages = new Map<string, ReturnType<typeof loadPage>>();
    return {
      refetch: (variables?: Partial<Variables>) =>
        withoutUnhandledRejection(withQueryErrors(observable.refetch(variables))),
      fetchMore(options: PageOptions) {
        const variables = {
          ...observable.variables,
          ...options.variables,
          operation: QueryOperation.FETCH_MORE,
        } as unknown as Partial<Variables>;
        const key = JSON.stringify(variables);
        const page =
          pages.get(key) ?? loadPage({ ...options, variables }).finally(() => pages.delete(key));
        pages.set(key, page);
        return withoutUnhandledRejection(page);
      },
    };
  }, [observable]);

/** Callers needn't catch the error, because the result of the hook has it. */
const withoutUnhandledRejection = <Result>(outcome: Promise<Result>) => {
  outcome.catch(() => {});
  return outcome;
};
