import { ConnectionFlow, type ConnectionOverviewFragment } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { useState } from 'react';
import { GET_DASHBOARDS } from './documents/dashboards';
import { DashboardFields } from './record/dashboard-record';
import { useDashboard } from './store/selectors';

type Connection = Pick<ConnectionOverviewFragment, 'id' | 'is_ready'> | null;

/** Whether the connection is still loading data. */
export const isSyncing = (connection: Connection) =>
  Boolean(connection?.id && !connection.is_ready);

/** The connection that fills a portfolio, if there is one. It's only read from the cache. */
export const useDashboardConnection = (uuid: string) => {
  const { data } = useQuery(GET_DASHBOARDS, { fetchPolicy: 'cache-only' });
  return data?.dashboards?.find((dashboard) => dashboard.uuid === uuid)?.connection ?? null;
};

/**
 * Whether a portfolio is waiting for data from its connection. If it was waiting when the component
 * was mounted, it waits until its contents are loaded as well.
 */
export const useIsConnectionSyncing = (connection: Connection, uuid: string) => {
  const isWaiting = isSyncing(connection);
  const [wasSyncing] = useState(isWaiting);
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  return isWaiting || (wasSyncing && !isLoaded);
};

type Filling = Pick<ConnectionOverviewFragment, 'extra' | 'is_ready'>;

/** Whether this is the first load from this provider, which takes minutes. */
export const isInitialFlanksConnection = ({ extra }: Pick<Filling, 'extra'>) =>
  extra?.__typename === 'FlanksAdapterConnectionExtra' &&
  (!extra.last_flow || extra.last_flow === ConnectionFlow.CREATE);

const isFlanksNotReadyConnection = (connection: Filling) =>
  !connection.is_ready && isInitialFlanksConnection(connection);

/**
 * The translation key of the question before a connection is deleted. It differs while the
 * connection hasn't loaded any data yet.
 */
export const getDeleteConnectionLocale = (connection: Filling) =>
  isFlanksNotReadyConnection(connection)
    ? 'dashboard:delete_not_ready_connection_text'
    : 'dashboard:delete_connection_text';
