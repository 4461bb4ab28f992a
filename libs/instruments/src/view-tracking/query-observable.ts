import type { DocumentNode, OperationVariables, QueryClient } from '@korvane/query';

interface Options<Response> {
  queryClient: QueryClient;
  /** Its one field is named `response`. */
  query: DocumentNode;
  variables?: OperationVariables;
  onQueryCompleted: (response: Response | null) => void;
}

/**
 * Waits until others have brought all of an answer into the cache, and asks for nothing itself. Who
 * starts several of these has started them all before the first one reports.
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
