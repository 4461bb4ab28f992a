import type { ConnectionFlow, ConnectionType } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import type { LoadAnalytics } from './analytics';
import { GET_ADAPTER_WEB_FORM } from './documents/web-forms';

export type LoadedWebForm = {
  flow: ConnectionFlow;
  dashboardUuid?: string | null;
  connectionId?: number | null;
};

type WebFormState =
  { state: 'loading' } | { state: 'error' } | { state: 'loaded'; result: LoadedWebForm };

/** Loads a web form: its flow, portfolio and connection. */
export const useGetWebForm = (
  uuid: string,
  connectionType: ConnectionType,
  analytics: LoadAnalytics,
): WebFormState => {
  const { data, loading } = useQuery(GET_ADAPTER_WEB_FORM, {
    variables: { uuid, connectionType },
    fetchPolicy: 'cache-first',
    onError: () => analytics.loadError(),
  });
  if (loading) return { state: 'loading' };
  const { flow_type, dashboard_uuid, connection_id } = data?.getAdapterWebform ?? {};
  if (!flow_type) return { state: 'error' };
  return {
    state: 'loaded',
    result: { flow: flow_type, dashboardUuid: dashboard_uuid, connectionId: connection_id },
  };
};
