import { ConnectionFlow, type ConnectionOverviewFragment } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { useState } from 'react';
import { GET_DASHBOARDS } from './documents/dashboards';
import { DashboardFields } from './record/dashboard-record';
import { useDashboard } from './store/selectors';

type Connection = Pick<ConnectionOverviewFragment, 'id' | 'is_ready'> | null;

/** Whether data are on their way. */
export const isSyncing = (connection: Connection) =>
  Boolean(connection?.id && !connection.is_ready);

/** What fills a portfolio by itself, if anything does; it is never asked for. */
export const useDashboardConnection = (uuid: string) => {
  const { data } = useQuery(GET_DASHBOARDS, { fetchPolicy: 'cache-only' });
  return data?.dashboards?.find((dashboard) => dashboard.uuid === uuid)?.connection ?? null;
};

/**
 * Whether a portfolio is still being filled. Who has watched that from the beginning goes on
 * waiting until its contents are there.
 */
export const useIsConnectionSyncing = (connection: Connection, uuid: string) => {
  const isWaiting = isSyncing(connection);
  const [wasSyncing] = useState(isWaiting);
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  return isWaiting || (wasSyncing && !isLoaded);
};

type Filling = Pick<ConnectionOverviewFragment, 'extra' | 'is_ready'>;

/** With this provider the first data take minutes. */
export const isInitialFlanksConnection = ({ extra }: Pick<Filling, 'extra'>) =>
  extra?.__typename === 'FlanksAdapterConnectionExtra' &&
  (!extra.last_flow || extra.last_flow === ConnectionFlow.CREATE);

const isFlanksNotReadyConnection = (connection: Filling) =>
  !connection.is_ready && isInitialFlanksConnection(connection);

/** What to ask before a connection is deleted: one that has brought nothing yet leaves nothing. */
export const getDeleteConnectionLocale = (connection: Filling) =>
  isFlanksNotReadyConnection(connection)
    ? 'dashboard:delete_not_ready_connection_text'
    : 'dashboard:delete_connection_text';
