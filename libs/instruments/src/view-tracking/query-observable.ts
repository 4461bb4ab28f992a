import type { DocumentNode, OperationVariables, QueryClient } from '@korvane/query';

interface Options<Response> {
  queryClient: QueryClient;
  /** It has a single field, with the alias `response`. */
  query: DocumentNode;
  variables?: OperationVariables;
  onQueryCompleted: (response: Response | null) => void;
}

/**
 * Waits until the cache has the whole answer, without sending a request. The callback runs
 * asynchronously, so that a caller can create several of these before the first one reports.
 */
export const createQueryObservable = <Response>({
  queryClient,
  query,
  variables,
  onQueryCompleted,
}: Options<Response>) => {
  let isOver = false;
  const unsubscribe = () => {
    isOver = true;
    subscription.unsubscribe();
  };
  const report = (response: Response | null) => {
    if (isOver) return;
    unsubscribe();
    onQueryCompleted(response);
  };
  const subscription = queryClient
    .watchQuery<{ response: Response | null }, OperationVariables>({
      query,
      variables: variables ?? {},
      fetchPolicy: 'cache-only',
    })
    .subscribe(({ data, partial }) => {
      if (data && !partial) queueMicrotask(() => report(data.response as Response | null));
    });
  return { unsubscribe };
};
