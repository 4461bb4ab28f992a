import { Analytics, EVENTS } from '@korvane/utils';
import { activityTrackers } from '../lists/activity-trackers';

/** The feed counts as viewed after this number of posts. */
export const VIEWED_FEED_THRESHOLD = 5;

export const isActivityTracked = (code: string) => activityTrackers.feed.has(code);
export const setActivityTracked = (code: string) => activityTrackers.feed.set(code);
export const isCurrentlyAtThreshold = () => activityTrackers.feed.size === VIEWED_FEED_THRESHOLD;
export const isThresholdReached = () => activityTrackers.feed.size >= VIEWED_FEED_THRESHOLD;

/** Reports once to analytics that the user has viewed the feed. */
export const trackFeedActivities = (activities: readonly { code: string }[]) => {
  for (const { code } of activities) {
    if (isThresholdReached()) return;
    if (isActivityTracked(code)) continue;
    setActivityTracked(code);
    if (isCurrentlyAtThreshold()) Analytics.log(EVENTS.VIEWED_FEED);
  }
};
