import {
  NetworkStatus,
  type OperationVariables,
  type QueryClient,
  tellWhenTakenBack,
} from '@korvane/query';
import { changeInTurn } from '@korvane/settings';

type Change<Variables extends OperationVariables> = Parameters<
  typeof changeInTurn<Variables>
>[1] & {
  /** Whether the cache shows the change as made. */
  isMade: () => boolean;
};

/**
 * Changes something that lists show, in turn. A list that was asked for before and arrives after
 * the change would show it as it was: then the thing itself is read once more. It says by itself when
 * it fails.
 */
export const changeInLists = async <Variables extends OperationVariables>(
  client: QueryClient,
  { isMade, ...change }: Change<Variables>,
) => {
  await tellWhenTakenBack(changeInTurn(client, change), { isMade });
  const lists = findRunningQueries(client);
  if (lists.length === 0) return;
  const { query, queryVariables: variables } = change;
  Promise.all(lists)
    .then(() => client.query(query, { fetchPolicy: 'network-only', variables }))
    // Then it is right when the list is loaded the next time.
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
            // The query may answer while it is being subscribed to.
            queueMicrotask(() => subscription.unsubscribe());
          });
        }),
    );

const isRunning = ({ networkStatus }: { networkStatus: NetworkStatus }) =>
  networkStatus < NetworkStatus.ready;
