import type { QueryClient } from '@korvane/query';
import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { type DashboardRecord, defaultDashboard } from '../record/dashboard-record';
import type { Requests } from './requests';

export const DASHBOARD_REDUCER_KEY = 'dashboard';

export interface DashboardState {
  /** The portfolio being shown: its uuid, a share code, or all of them as one. */
  selected: string | undefined;
  dashboards: Record<string, DashboardRecord>;
  /** How far the loads of each portfolio are. */
  requests: Requests;
}

export const initialDashboardState: DashboardState = { selected: '', dashboards: {}, requests: {} };

/** What of the application's store the portfolios need. */
export interface RootState {
  [DASHBOARD_REDUCER_KEY]: DashboardState;
  settings: { currency?: string };
}

/** What the store gives to its actions. */
export interface Extra {
  getQueryClient(): QueryClient;
}

export type Dispatch = ThunkDispatch<RootState, Extra, UnknownAction>;

export const getSelected = ({ dashboard }: RootState) => dashboard.selected;

export const getDashboard = ({ dashboard }: RootState, key: string): DashboardRecord =>
  dashboard.dashboards[key] ?? defaultDashboard;

/** Amounts are asked for in this currency; without one, in that of the person. */
export const getDisplayCurrency = ({ settings }: RootState) => settings.currency;
