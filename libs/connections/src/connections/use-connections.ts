import type { ConnectionOverviewFragment } from '@korvane/gql';
import { GET_DASHBOARDS } from '@korvane/portfolio';
import { lookUp, type QueryClient, renewQueries, useQuery, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { DELETE_ADAPTER_CONNECTION, GET_CONNECTIONS } from './documents';
import { reportFailure } from './use-base-flow';

export const useConnections = () => {
  const { data, previousData, ...state } = useQuery(GET_CONNECTIONS, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
  });
  return [(data ?? previousData)?.connections ?? [], state] as const;
};

/** Reloads the lists of connections in the background. */
export const renewConnections = (queryClient: QueryClient) => {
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
    await queryClient.mutate(DELETE_ADAPTER_CONNECTION, {
      variables: { connection_id: id, connection_type: type, deleteDashboard },
    });
    renewConnections(queryClient);
    queryClient.query(GET_DASHBOARDS, lookUp()).catch(Logger.error);
    onComplete?.();
  };
  // Shows the failure, because the connection would seem deleted until the next update.
  return (deletion: Deletion) => remove(deletion).catch(reportFailure);
};
