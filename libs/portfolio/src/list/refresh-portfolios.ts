import { type QueryClient, renewQueries } from '@korvane/query';
import { AGGREGATED } from '../record/dashboard-key';
import { setPortfolio } from '../store/actions';
import { type Dispatch, getSelected, type RootState } from '../store/dashboard-state';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';

export interface RefreshContext {
  queryClient: QueryClient;
  dispatch: Dispatch;
  getState: () => RootState;
}

/**
 * To be called once after any change of what these portfolios hold, however many entries it has.
 * Brings up to date whatever tells of them, here and in all of them as one: what is on screen at
 * once, and the rest when somebody opens it. Every later screen about portfolios is included, as
 * long as it reads them with queries.
 */
export const refreshPortfolios = async (
  uuids: readonly string[],
  { queryClient, dispatch, getState }: RefreshContext,
): Promise<void> => {
  const list = getDashboards(queryClient);
  const isPart = uuids.some(
    // One that isn't listed yet may count as well.
    (uuid) => list.find((one) => one.uuid === uuid)?.use_for_aggregation ?? true,
  );
  const touched = new Set(isPart ? [...uuids, AGGREGATED] : uuids);

  const selected = getSelected(getState());
  const shown = list.some(({ uuid }) => uuid === selected) ? selected : list[0]?.uuid;
  const { dashboards } = getState().dashboard;
  // A portfolio that nobody has opened yet is loaded by its page.
  const known = [...touched].filter((uuid) => dashboards[uuid]);
  for (const uuid of known) {
    if (uuid !== shown) dispatch(setPortfolio({ uuid, outdated: true }));
  }
  await Promise.all([
    shown && known.includes(shown) && refetch({ uuid: shown, dispatch, getState }),
    renewQueries(queryClient, (field) => OF_ONE_INSTRUMENT.test(field) || isAbout(field, touched)),
  ]);
};

/** Whether a root field of the API, named with its arguments, tells of one of the portfolios. */
const isAbout = (field: string, uuids: ReadonlySet<string>) =>
  !ANALYSIS.test(field) &&
  [...uuids].some((uuid) =>
    uuid === AGGREGATED ? OF_ALL_AS_ONE.test(field) : field.includes(uuid),
  );

/** It stays what it was, until somebody asks for another one. */
const ANALYSIS = /^getLastAnalysis\(/;

/** These tell of every portfolio, also of those that don't count towards the overview. */
const OF_ONE_INSTRUMENT = /^getAggregated.*"isin":"/;

/** A profile tells what its member holds, and which one is one's own isn't known here. */
const OF_ALL_AS_ONE =
  /^(getProfile\(|getAggregated|getDashboardAggregated|getPortfolioPerformance(?!.*"uuid":")|getBenchmark.*"include_aggregated":true)/;
