import type {
  GetProfileDetailsQuery as Details,
  GetProfileDetailsAdditionalMetricsQuery as Metrics,
} from '../generated';

type Loaded<Data> = Data | null | undefined;

/**
 * Whether a profile has posts, a portfolio and a watchlist. Until the answer arrives, the last two
 * count as present.
 */
export const getProfileMeta = (metrics: Loaded<Metrics>) => {
  const { activities, profile } = metrics ?? {};
  const { aggregatedDashboard, watchlist } = profile ?? {};
  return {
    hasPosts: Boolean(activities?.count),
    hasPortfolio: !aggregatedDashboard?.is_sample,
    hasWatchlist: !watchlist || watchlist.some(({ is_default }) => !is_default),
  };
};

export type ProfileMeta = ReturnType<typeof getProfileMeta>;

export const getProfileDetails = (details: Loaded<Details>, metrics: Loaded<Metrics>) => ({
  profile: details?.profile ?? undefined,
  dashboard: metrics?.profile?.aggregatedDashboard,
  watchlist: metrics?.profile?.watchlist,
  meta: getProfileMeta(metrics),
});
