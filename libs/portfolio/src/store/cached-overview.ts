import { gql, type QueryClient, useFragment } from '@korvane/query';
import { DASHBOARD_OVERVIEW } from '../documents/dashboards';
import { type DashboardOverview, defaultDashboardOverview } from '../record/dashboard-overview';

const __typename = 'Dashboard';
const OVERVIEW = { fragment: DASHBOARD_OVERVIEW, fragmentName: 'DashboardOverview' };

/** One of the user's portfolios as lists show it, read from the cache. */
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

/** One field of that overview. The component is rendered again when the field changes. */
export const useDashboardOverviewField = <
  Field extends Exclude<keyof DashboardOverview, 'connection'>,
>(
  uuid: string,
  field: Field,
): DashboardOverview[Field] => {
  // `gql` returns the same document for the same text.
  const text = `fragment ${field} on ${__typename} { ${field} }`;
  const { data } = useFragment<Pick<DashboardOverview, Field>>({
    fragment: gql(text),
    from: { __typename, uuid },
  });
  return data?.[field] || defaultDashboardOverview[field];
};
