/*
 * Queries a member's dashboard and turns it into a list of positions, largest share first. Missing
 * data and a sample portfolio both end as an empty array, so callers need to test nothing but the
 * length.
 */
import { getPositionsByRatio } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { orderBy } from 'es-toolkit/array';
import { GET_PROFILE_DASHBOARD } from '../documents';

type Options = { skip: boolean; variables: { username: string } };

/** A member's positions, by their share of the portfolio. A sample portfolio counts as empty. */
export const useProfilePortfolio = (options: Options) => {
  // Cached positions can be shown at once while the network request updates them.
  const { data, error, queryStatus, refetch } = useQuery(GET_PROFILE_DASHBOARD, {
    fetchPolicy: 'cache-and-network',
    ...options,
  });
  const dashboard = data?.profile?.aggregatedDashboard;
  const isSampleDashboard = dashboard?.is_sample ?? false;
  const positions = isSampleDashboard ? [] : (dashboard?.positions ?? []);
  return {
    error,
    loading: queryStatus.initialLoading,
    isSampleDashboard,
    positions: orderBy(getPositionsByRatio({ positions }), [getRatio], ['desc']),
    refetch,
  };
};

/**
 * Sort key for the descending order: ratios of 0.2, 0.5 and 0.3 come out as 0.5, 0.3, 0.2.
 */
const getRatio = ({ breakdown }: { breakdown: { ratio: number } }) => breakdown.ratio;

export type ProfilePosition = ReturnType<typeof useProfilePortfolio>['positions'][number];
