import { DashboardFields, useDashboard } from '@korvane/portfolio';

/** What a portfolio's page can show. */
export const PortfolioState = {
  ERROR: 0,
  INITIAL_LOADING: 1,
  OK: 2,
  /** What came before is shown, and asked for again. */
  REFETCH: 3,
} as const;
export type PortfolioState = (typeof PortfolioState)[keyof typeof PortfolioState];

export const usePortfolioState = (uuid: string): PortfolioState => {
  const isLoading = useDashboard(uuid, DashboardFields.LOADING);
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  const isFailed = useDashboard(uuid, DashboardFields.FAILED);
  if (isLoaded) return isFailed ? PortfolioState.REFETCH : PortfolioState.OK;
  if (isLoading) return PortfolioState.INITIAL_LOADING;
  return isFailed ? PortfolioState.ERROR : PortfolioState.OK;
};
