import { DashboardFields, useDashboard } from '@korvane/portfolio';

/** The states of a portfolio's page. */
export const PortfolioState = {
  ERROR: 0,
  INITIAL_LOADING: 1,
  OK: 2,
  /** The last refetch has failed. The cached portfolio is shown and requested again. */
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
