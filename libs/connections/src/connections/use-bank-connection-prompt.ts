import { ConnectionType } from '@korvane/gql';
import { GET_DASHBOARDS, isAggregated } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { includes } from '@korvane/utils';
import { SESSION_VISIBLE_BANNER_SLUGS } from '../vocabulary/kinds';
import { getLastUpdateTime, isOutdated, isSupported } from './connection-status';
import { useSessionBannerShownState } from './renewal-banner';

/** Their portfolios ask to be renewed; those of the others are only named in the view of all. */
const PROMPT_TYPES = [
  ConnectionType.TRADE_REPUBLIC_SCRAPER,
  ConnectionType.SCALABLE_SCRAPER,
  ConnectionType.OPENBANKING,
  ConnectionType.BITPANDA,
  ConnectionType.PLAID,
  ConnectionType.FLANKS,
] as const;

const NOTHING = { connection: null, kind: null, uuid: null };

/** What the list of portfolios says; it is never asked for. */
export const useConnectionDataByDashboard = (uuid: string) => {
  const { data } = useQuery(GET_DASHBOARDS, { fetchPolicy: 'cache-only' });
  const allDashboards = data?.dashboards ?? [];
  const dashboard = allDashboards.find((one) => one.uuid === uuid) ?? NOTHING;
  return { dashboard, allDashboards, kind: dashboard.kind, connection: dashboard.connection };
};

/** Which connection a portfolio asks its owner to renew, if any. */
export const useBankConnectionPrompt = (uuid: string) => {
  const { allDashboards, dashboard } = useConnectionDataByDashboard(uuid);
  const needy = isAggregated(uuid)
    ? allDashboards.find((one) => isOutdated(one.connection))
    : allDashboards.find(
        (one) =>
          one.uuid === uuid &&
          isOutdated(one.connection) &&
          includes(PROMPT_TYPES, one.connection?.type),
      );
  const connection = needy?.connection ?? null;
  const wasRenewed = useSessionBannerShownState(connection?.id);
  return {
    kind: needy?.kind ?? dashboard.kind,
    bank: connection?.broker_name ?? '',
    dashboardUuid: needy?.uuid ?? '',
    connection,
    // One that is being renewed has been heard.
    showPrompt: Boolean(connection?.is_ready),
    hiddenTemporary: wasRenewed && SESSION_VISIBLE_BANNER_SLUGS.includes(connection?.slug ?? ''),
    supported: isSupported(connection),
    lastUpdate: getLastUpdateTime(connection),
  };
};
