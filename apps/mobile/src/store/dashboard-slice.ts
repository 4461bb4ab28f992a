import { createDashboardSlice, initialDashboardState } from '@korvane/portfolio';

export default createDashboardSlice(initialDashboardState).reducer;
