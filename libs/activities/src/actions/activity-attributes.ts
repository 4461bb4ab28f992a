import { getMentionsFromDelta } from '@korvane/delta';
import { Analytics, EVENTS, isObject } from '@korvane/utils';

export interface DescribedActivity {
  activity_type?: string;
  code?: string;
  data?: unknown;
  description_delta?: unknown;
  language?: string | null;
  media?: readonly object[] | null;
}

/** The attributes of a post for analytics events. */
export const getPostAnalyticAttributes = (activity: DescribedActivity) => {
  const { hashtags, securities, profiles } = getMentionsFromDelta(activity.description_delta);
  const dashboard = isObject(activity.data) ? activity.data.dashboard : undefined;
  return {
    type: activity.activity_type,
    code: activity.code,
    has_hashtags: hashtags.length > 0,
    has_media: (activity.media?.length ?? 0) > 0,
    has_mentions: hashtags.length + securities.length + profiles.length > 0,
    has_dashboard: isObject(dashboard) && Boolean(dashboard.uuid),
    language: activity.language,
  };
};

export type ViewedActivity = DescribedActivity & { pinned?: boolean; bookmarked?: boolean };

export const getPostViewedAttributes = (activity: ViewedActivity) => ({
  ...getPostAnalyticAttributes(activity),
  is_pinned: activity.pinned,
  is_bookmarked: activity.bookmarked,
});

export const trackHashtagUsed = (names: readonly string[], source: 'comment' | 'post') => {
  for (const name of names) Analytics.log(EVENTS.HASHTAG_USED, { name, source });
};
