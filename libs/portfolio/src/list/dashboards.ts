import type { GetDashboardsQuery } from '@korvane/gql';
import { FOR_SCREENS, type QueryClient } from '@korvane/query';
import { groupBy, sortBy } from 'es-toolkit/array';
import { GET_DASHBOARDS } from '../documents/dashboards';
import {
  AGGREGATED_DASHBOARD_OVERVIEW,
  type DashboardOverview,
} from '../record/dashboard-overview';

/** The aggregated portfolio is listed if at least this many portfolios are marked for it. */
export const MINIMAL_COUNT_OF_DASHBOARDS_TO_AGGREGATE = 2;

export interface DashboardEntry extends DashboardOverview {
  /** The name without the number that `mapDashboards` adds. */
  originalName?: string;
}

type Overviews = readonly DashboardOverview[];

export const getCountForAggregation = (list: Overviews) =>
  list.filter(({ use_for_aggregation }) => use_for_aggregation).length;

export const getDashboardsWithAggregated = (list: Overviews): Overviews =>
  getCountForAggregation(list) >= MINIMAL_COUNT_OF_DASHBOARDS_TO_AGGREGATE
    ? [AGGREGATED_DASHBOARD_OVERVIEW, ...list]
    : list;

/**
 * Adds a number to portfolios of the same name, except to the oldest. Upper and lower case and the
 * first space are ignored.
 */
export const mapDashboards = (list: Overviews): DashboardEntry[] => {
  const namesakes = Object.values(groupBy(list, ({ name }) => name.toLowerCase().replace(' ', '')));
  const ranks = new Map(
    namesakes.flatMap((group) =>
      sortBy(group, ['created']).map((dashboard, index) => [dashboard, index + 1] as const),
    ),
  );
  return list.map((dashboard) => {
    const { name } = dashboard;
    const rank = ranks.get(dashboard) ?? 1;
    return { ...dashboard, originalName: name, name: rank > 1 ? `${name} ${rank}` : name };
  });
};

export const getDashboardsFromResponse = (data: GetDashboardsQuery | null | undefined) =>
  mapDashboards(getDashboardsWithAggregated(data?.dashboards ?? []));

/** The user's portfolios as screens list them, read from the cache. */
export const getDashboards = (queryClient: QueryClient) =>
  getDashboardsFromResponse(queryClient.readQuery({ query: GET_DASHBOARDS }, true));

export const hasNotSampleDashboard = (queryClient: QueryClient) =>
  getDashboards(queryClient).some(({ is_sample }) => !is_sample);

export const prefetchDashboards = async (queryClient: QueryClient) => {
  await queryClient.query(GET_DASHBOARDS, { context: FOR_SCREENS, fetchPolicy: 'cache-first' });
};

export const getFirstDashboard = async (queryClient: QueryClient) => {
  await prefetchDashboards(queryClient);
  return getDashboards(queryClient)[0];
};

export const getFirstNotSampleDashboardUuid = async (queryClient: QueryClient) => {
  const first = await getFirstDashboard(queryClient);
  return first && !first.is_sample ? first.uuid : null;
};
