import { getRefusalText } from '@korvane/profile';
import {
  changeInTurn,
  NetworkStatus,
  type OperationVariables,
  type QueryClient,
  reportRevertedChange,
} from '@korvane/query';

type Change<Variables extends OperationVariables> = Parameters<
  typeof changeInTurn<Variables>
>[1] & {
  /** Whether the cache contains the change. */
  isMade: () => boolean;
};

/**
 * Changes something that is shown in lists. A list that was requested before the change may arrive
 * after it with old values. Therefore the changed item is loaded again after such lists. Shows an
 * error by itself.
 */
export const changeInLists = async <Variables extends OperationVariables>(
  client: QueryClient,
  { isMade, ...change }: Change<Variables>,
) => {
  await reportRevertedChange(changeInTurn(client, change), { isMade, text: getRefusalText });
  const lists = findRunningQueries(client);
  if (lists.length === 0) return;
  const { query, queryVariables: variables } = change;
  Promise.all(lists)
    .then(() => client.query(query, { fetchPolicy: 'network-only', variables }))
    // The next time the list is loaded, it is up to date.
    .catch(() => {});
};

const findRunningQueries = (client: QueryClient) =>
  [...client.getGraphqlClient().getObservableQueries('active')]
    .filter((query) => isRunning(query.getCurrentResult()))
    .map(
      (query) =>
        new Promise<void>((resolve) => {
          const subscription = query.subscribe((result) => {
            if (isRunning(result)) return;
            resolve();
            // The query may answer before `subscribe` has returned.
            queueMicrotask(() => subscription.unsubscribe());
          });
        }),
    );

const isRunning = ({ networkStatus }: { networkStatus: NetworkStatus }) =>
  networkStatus < NetworkStatus.ready;
