import { gql, type QueryClient, useFragment } from '@korvane/query';
import { DASHBOARD_OVERVIEW } from '../documents/dashboards';
import { type DashboardOverview, defaultDashboardOverview } from '../record/dashboard-overview';

const __typename = 'Dashboard';
const OVERVIEW = { fragment: DASHBOARD_OVERVIEW, fragmentName: 'DashboardOverview' };

/** What lists say of one's own portfolio, as the cache has it. */
export const getDashboardOverview = (queryClient: QueryClient, uuid: string): DashboardOverview => {
  const cache = queryClient.getCache();
  const id = cache.identify({ __typename, uuid });
  return (
    cache.readFragment<DashboardOverview>({ ...OVERVIEW, id }, true) ?? defaultDashboardOverview
  );
};

export const getDashboardKindById = (queryClient: QueryClient, id: number) =>
  queryClient.getCache().readFragmentWhere<DashboardOverview>({ ...OVERVIEW, filter: { id } })[0]
    ?.kind;

/** One field of it, and every change. */
export const useDashboardOverviewField = <
  Field extends Exclude<keyof DashboardOverview, 'connection'>,
>(
  uuid: string,
  field: Field,
): DashboardOverview[Field] => {
  // The same text is always the same document.
  const text = `fragment ${field} on ${__typename} { ${field} }`;
  const { data } = useFragment<Pick<DashboardOverview, Field>>({
    fragment: gql(text),
    from: { __typename, uuid },
  });
  return data?.[field] || defaultDashboardOverview[field];
};
