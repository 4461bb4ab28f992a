/*
 * Lists connections and deletes them. A deletion reports its outcome first and then reloads both
 * the connections and the portfolios, because the list of portfolios contains connections too.
 */
import type { ConnectionOverviewFragment } from '@korvane/gql';
import {
  deleteOnce,
  type QueryClient,
  renewQueries,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { Logger } from '@korvane/utils';
import { DELETE_ADAPTER_CONNECTION, GET_CONNECTIONS } from './documents';
import { lookForConnected } from './look-for-connected';
import { reportFailure } from './use-base-flow';

export const useConnections = () => {
  const { data, previousData, ...state } = useQuery(GET_CONNECTIONS, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
  });
  // Keeps the previous list while `data` is missing, and gives an empty one before the first
  // answer.
  return [(data ?? previousData)?.connections ?? [], state] as const;
};

/** Reloads the lists of connections in the background. */
export const renewConnections = (queryClient: QueryClient) => {
  // Compares the name of the server's field, not the alias in the document.
  renewQueries(queryClient, (field) => field === 'getAdapterConnections').catch(Logger.error);
};

type Deletion = {
  connection: Pick<ConnectionOverviewFragment, 'id' | 'type'>;
  /** Whether the portfolio of the connection is deleted too. */
  deleteDashboard: boolean;
};

export const useConnectionDeletion = (onComplete?: () => void) => {
  const queryClient = useQueryClient();
  const remove = async ({ connection: { id, type }, deleteDashboard }: Deletion) => {
    await deleteOnce(queryClient, {
      mutation: DELETE_ADAPTER_CONNECTION,
      variables: { connection_id: id, connection_type: type, deleteDashboard },
      result: { deleteAdapterConnection: true },
    });
    onComplete?.();
  };
  // `onComplete` runs only after a successful deletion. The returned promise doesn't reject for a
  // failed one, because `reportFailure` has handled it.
  return async (deletion: Deletion) => {
    await remove(deletion).catch(reportFailure);
    // Also after a failure, because the server may have deleted the connection nevertheless.
    renewConnections(queryClient);
    lookForConnected(queryClient);
  };
};
