import type { QueryClient } from '@korvane/query';
import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { type DashboardRecord, defaultDashboard } from '../record/dashboard-record';
import type { Requests } from './requests';

export const DASHBOARD_REDUCER_KEY = 'dashboard';

export interface DashboardState {
  /** The key of the portfolio that is shown: a uuid, a share code, or `aggregated`. */
  selected: string | undefined;
  dashboards: Record<string, DashboardRecord>;
  /** The newest requests for each portfolio. */
  requests: Requests;
}

export const initialDashboardState: DashboardState = { selected: '', dashboards: {}, requests: {} };

/** The parts of the application's store that this package reads. */
export interface PortfolioRootState {
  [DASHBOARD_REDUCER_KEY]: DashboardState;
  settings: { currency?: string };
}

/** The extra argument of thunks. */
export interface Extra {
  getQueryClient(): QueryClient;
}

export type Dispatch = ThunkDispatch<PortfolioRootState, Extra, UnknownAction>;

export const getSelected = ({ dashboard }: PortfolioRootState) => dashboard.selected;

export const getDashboard = ({ dashboard }: PortfolioRootState, key: string): DashboardRecord =>
  dashboard.dashboards[key] ?? defaultDashboard;

/** The currency in which amounts are requested. If it's empty, the user's own currency is used. */
export const getDisplayCurrency = ({ settings }: PortfolioRootState) => settings.currency;
