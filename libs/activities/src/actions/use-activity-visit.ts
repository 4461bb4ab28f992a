import { userIdSelector, useUser } from '@korvane/auth';
import { useMyBaseProfile } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { Analytics, EVENTS, runAfterInteractions } from '@korvane/utils';
import { getAdvertising } from '../advertising';
import { graphql } from '../generated';
import { activityTrackers } from '../lists/activity-trackers';
import { isActivityAnAdCampaign } from '../vocabulary/activity-kind';
import { getPostViewedAttributes, type ViewedActivity } from './activity-attributes';

const TRACK_EVENT = graphql(`
  mutation analyticsEventTrack($payload: AnalyticsEventInput) {
    analyticsEventTrack(payload: $payload)
  }
`);
const ACTIVITY_VISITED = 'activity_visited';

export type VisitedActivity = ViewedActivity & {
  id: number;
  code: string;
  profile?: { id?: number } | null;
};

interface VisitOptions<Activity> {
  /** Called for every post, also when the visit isn't counted. */
  onVisited?: (activity: Activity) => void;
}

/** Returns a function that reports a viewed post of another member, once for each session. */
export const useActivityVisit = <Activity extends VisitedActivity>({
  onVisited,
}: VisitOptions<Activity> = {}) => {
  const client = useQueryClient();
  const user = useUser();
  const myId = useMyBaseProfile()?.id;

  const sendEvent = (activity: Activity) => {
    const payload = {
      event_name: ACTIVITY_VISITED,
      user_id: user?.id ?? userIdSelector(client),
      data: {
        owner_id: activity.profile?.id,
        activity_code: activity.code,
        session: getAdvertising().getAdsSession(),
      },
    };
    // A failure is ignored. The answer isn't cached, because a cache update would make all
    // components of the screen check for changes.
    const options = { fetchPolicy: 'no-cache', variables: { payload } } as const;
    runAfterInteractions(() => void client.mutate(TRACK_EVENT, options).catch(() => {}));
  };

  const visitAd = (activity: Activity) => {
    const { adTrackers, readAdByActivity } = getAdvertising();
    if (adTrackers.viewed.has(activity.code)) return;
    sendEvent(activity);
    adTrackers.list.set(activity.code);
    adTrackers.viewed.set(activity.code);
    Analytics.log(EVENTS.AD_VIEWED, {
      ad_location: 'feed',
      campaign_name: readAdByActivity(client.getCache(), activity.id)?.campaign_name,
    });
  };

  const visitPost = (activity: Activity) => {
    if (activityTrackers.viewed.has(activity.code)) return;
    sendEvent(activity);
    activityTrackers.feed.set(activity.code);
    activityTrackers.viewed.set(activity.code);
    Analytics.log(EVENTS.POST_VIEWED, getPostViewedAttributes(activity));
  };

  return (activity: Activity) => {
    onVisited?.(activity);
    const authorId = activity.profile?.id;
    if (!activity.code || !authorId || authorId === myId) return;
    if (isActivityAnAdCampaign(activity)) visitAd(activity);
    else visitPost(activity);
  };
};
