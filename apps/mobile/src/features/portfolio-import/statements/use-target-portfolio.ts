import { type TargetPortfolio, usePortfolioImportContext } from '@korvane/connections';
import { DashboardKind } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboardOverview,
  getDashboards,
  select,
  useCreateDashboardOnce,
  useDashboardRefetch,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';

type Options = {
  slug?: string | null;
  /** The name of a new portfolio. */
  name?: string;
};

/** Returns the portfolio to import into, which is a new one if none was given. */
export const useTargetPortfolio = ({ slug, name = 'Imported' }: Options) => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch();
  const createOnce = useCreateDashboardOnce();
  const { refetchDashboard } = useDashboardRefetch();
  const { portfolioUUID } = usePortfolioImportContext();
  /** The portfolio whose figures are outdated after an import. */
  const changed = useRef<string>(undefined);

  const createDashboard = () =>
    createOnce({ name, kind: DashboardKind.IMPORT, ...(slug && { broker: slug }) });

  const getDashboard = async (begun?: TargetPortfolio) => {
    const target = portfolioUUID
      ? getDashboardOverview(queryClient, portfolioUUID)
      : (begun ?? (await createDashboard()));
    if (!target || target.id < 0) throw new Error('There is no portfolio to import into');
    changed.current = target.uuid;
    return target;
  };

  /**
   * New portfolios are refetched as well, because they may have been loaded while they were empty.
   */
  const refresh = async (uuid: string) => {
    changed.current = undefined;
    // The first transaction replaces the sample portfolio.
    const hasSample = getDashboards(queryClient).some(({ is_sample }) => is_sample);
    await Promise.all([
      hasSample && queryClient.refetchQueries([GET_DASHBOARDS]),
      refetchDashboard(uuid),
    ]);
  };

  /** Selects the portfolio and refetches it. */
  const show = async (imported?: string) => {
    const uuid = portfolioUUID || imported || changed.current;
    if (!uuid) return;
    dispatch(select(uuid));
    await refresh(uuid);
  };

  const refreshIfChanged = useEffectEvent(() => {
    if (changed.current) refresh(changed.current).catch(Logger.error);
  });
  // Some transactions may be imported already when the user leaves the screen.
  useEffect(() => () => refreshIfChanged(), []);

  return { getDashboard, show };
};
