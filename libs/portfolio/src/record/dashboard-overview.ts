import { DashboardKind, type DashboardOverviewFragment } from '@korvane/gql';
import { AGGREGATED } from './dashboard-key';

/** The fields of a portfolio that lists show. */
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

/** The entry for the aggregated portfolio, which the API doesn't send. */
export const AGGREGATED_DASHBOARD_OVERVIEW: DashboardOverview = {
  ...defaultDashboardOverview,
  uuid: AGGREGATED,
  name: 'Aggregated',
};
