import { logoutActionCreator } from '@korvane/auth';
import {
  createDashboardSlice,
  type DashboardState,
  initialDashboardState,
  isSharedDashboard,
} from '@korvane/portfolio';
import type { UnknownAction } from '@reduxjs/toolkit';

const { reducer } = createDashboardSlice(initialDashboardState);

/** Also removes the user's own portfolios at the sign-out, because they would stay in memory. */
export default (state: DashboardState | undefined, action: UnknownAction): DashboardState => {
  const next = reducer(state, action);
  if (!logoutActionCreator.match(action)) return next;
  const shared = Object.entries(next.dashboards).filter(([key]) => isSharedDashboard(key));
  return { ...next, dashboards: Object.fromEntries(shared) };
};
