import { ConnectionType } from '@korvane/gql';
import { GET_DASHBOARDS, isAggregated } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { includes } from '@korvane/utils';
import { SESSION_VISIBLE_BANNER_SLUGS } from '../vocabulary/kinds';
import { getLastUpdateTime, isOutdated, isSupported } from './connection-status';
import { useSessionBannerShownState } from './renewal-banner';

/**
 * Portfolios with these connections show a prompt to renew them. Other connections show it only in
 * the view of all portfolios.
 */
const PROMPT_TYPES = [
  ConnectionType.TRADE_REPUBLIC_SCRAPER,
  ConnectionType.SCALABLE_SCRAPER,
  ConnectionType.OPENBANKING,
  ConnectionType.BITPANDA,
  ConnectionType.PLAID,
  ConnectionType.FLANKS,
] as const;

const NOTHING = { connection: null, kind: null, uuid: null };

/** A portfolio and its connection from the cached list. Sends no request. */
export const useConnectionDataByDashboard = (uuid: string) => {
  const { data } = useQuery(GET_DASHBOARDS, { fetchPolicy: 'cache-only' });
  const allDashboards = data?.dashboards ?? [];
  const dashboard = allDashboards.find((one) => one.uuid === uuid) ?? NOTHING;
  return { dashboard, allDashboards, kind: dashboard.kind, connection: dashboard.connection };
};

/** The connection that the user has to renew for this portfolio, if there is one. */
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
  const wasRenewed = useSessionBannerShownState(connection?.id, connection?.type);
  return {
    kind: needy?.kind ?? dashboard.kind,
    bank: connection?.broker_name ?? '',
    dashboardUuid: needy?.uuid ?? '',
    connection,
    // Hidden while the connection is being renewed.
    showPrompt: Boolean(connection?.is_ready),
    hiddenTemporary: wasRenewed && SESSION_VISIBLE_BANNER_SLUGS.includes(connection?.slug ?? ''),
    supported: isSupported(connection),
    lastUpdate: getLastUpdateTime(connection),
  };
};
