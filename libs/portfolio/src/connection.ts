import type { ConnectionOverviewFragment } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { useState } from 'react';
import { GET_DASHBOARDS } from './documents/dashboards';
import { DashboardFields } from './record/dashboard-record';
import { useDashboard } from './store/selectors';

type Connection = Pick<ConnectionOverviewFragment, 'id' | 'is_ready'> | null;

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
  const isSyncing = Boolean(connection?.id) && !connection?.is_ready;
  const [wasSyncing] = useState(isSyncing);
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  return isSyncing || (wasSyncing && !isLoaded);
};
