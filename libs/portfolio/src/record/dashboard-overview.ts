import { DashboardKind, type DashboardOverviewFragment } from '@korvane/gql';
import { AGGREGATED } from './dashboard-key';

/** What lists say of a portfolio. */
export type DashboardOverview = DashboardOverviewFragment;

export const defaultDashboardOverview: DashboardOverview = {
  __typename: 'Dashboard',
  broker: '',
  id: -1,
  uuid: '',
  name: '',
  kind: DashboardKind.MANUAL,
  use_for_aggregation: false,
  is_sample: false,
  order: -1,
  connection: null,
  created: '',
  is_pdf_import_available: false,
  tax_allowance: 0,
  tax_allowance_enabled: false,
};

/** Stands in lists for all portfolios as one, which the API knows no entry for. */
export const AGGREGATED_DASHBOARD_OVERVIEW: DashboardOverview = {
  ...defaultDashboardOverview,
  uuid: AGGREGATED,
  name: 'Aggregated',
};
