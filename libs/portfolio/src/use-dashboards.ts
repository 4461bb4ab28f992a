/*
 * Loads the names and ids of portfolios, showing cached ones while the request runs; `dashboards`
 * is undefined until there is data.
 */
import { graphql } from '@korvane/gql';
import { useQuery } from '@korvane/query';

export const GET_DASHBOARDS = graphql(`
  query getDashboards {
    dashboards: getDashboards {
      uuid
      name
    }
  }
`);

/** The signed-in user's portfolios, in their own order. */
export const useDashboards = () => {
  const { data, ...result } = useQuery(GET_DASHBOARDS, { fetchPolicy: 'cache-and-network' });
  return { ...result, dashboards: data?.dashboards };
};
