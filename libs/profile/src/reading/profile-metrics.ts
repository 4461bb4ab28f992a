import type {
  GetProfileDetailsQuery as Details,
  GetProfileDetailsAdditionalMetricsQuery as Metrics,
} from '../generated';

type Loaded<Data> = Data | null | undefined;

/** What there is to see of somebody. Until it is known, they may well have a portfolio and a watchlist. */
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
