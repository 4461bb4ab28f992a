import { type QueryClient, renewQueries } from '@korvane/query';
import { AGGREGATED } from '../record/dashboard-key';
import { setOutdated } from '../store/actions';
import { type Dispatch, getSelected, type PortfolioRootState } from '../store/dashboard-state';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';

export interface RefreshContext {
  queryClient: QueryClient;
  dispatch: Dispatch;
  getState: () => PortfolioRootState;
}

/**
 * Call this once after any change of what these portfolios hold, however many entries it has.
 * Whatever depends on them, including the aggregated portfolio, is reloaded: at once if it's on
 * screen, else when it's opened. New screens are included as long as they read portfolios with
 * queries.
 */
export const refreshPortfolios = async (
  uuids: readonly string[],
  { queryClient, dispatch, getState }: RefreshContext,
): Promise<void> => {
  const list = getDashboards(queryClient);
  const isPart = uuids.some(
    // A portfolio that isn't listed yet may be part of the aggregated one.
    (uuid) => list.find((one) => one.uuid === uuid)?.use_for_aggregation ?? true,
  );
  const touched = new Set(isPart ? [...uuids, AGGREGATED] : uuids);

  const selected = getSelected(getState());
  const shown = list.some(({ uuid }) => uuid === selected) ? selected : list[0]?.uuid;
  const { dashboards } = getState().dashboard;
  // A portfolio without a record is loaded when its page is opened for the first time.
  const known = [...touched].filter((uuid) => dashboards[uuid]);
  for (const uuid of known) {
    if (uuid !== shown) dispatch(setOutdated({ uuid, outdated: true }));
  }
  await Promise.all([
    shown && known.includes(shown) && refetch({ uuid: shown, dispatch, getState }),
    renewQueries(queryClient, (field) => OF_ONE_INSTRUMENT.test(field) || isAbout(field, touched)),
  ]);
};

/** Whether a cached root field, given with its arguments, depends on one of the portfolios. */
const isAbout = (field: string, uuids: ReadonlySet<string>) =>
  !ANALYSIS.test(field) &&
  [...uuids].some((uuid) =>
    uuid === AGGREGATED ? OF_ALL_AS_ONE.test(field) : field.includes(uuid),
  );

/** An analysis only changes when the user starts a new one. */
const ANALYSIS = /^getLastAnalysis\(/;

/** These fields include all portfolios, also those that aren't part of the aggregated one. */
const OF_ONE_INSTRUMENT = /^getAggregated.*"isin":"/;

/**
 * Fields that depend on the aggregated portfolio. All profiles are among them, because they show
 * holdings and the user's own one isn't known here.
 */
const OF_ALL_AS_ONE =
  /^(getProfile\(|getAggregated|getDashboardAggregated|getPortfolioPerformance(?!.*"uuid":")|getBenchmark.*"include_aggregated":true)/;
