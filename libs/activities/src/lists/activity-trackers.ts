import { ListTracker } from '@korvane/utils';

interface ActivityTrackers {
  /** Codes of the posts whose view was reported. */
  viewed: ListTracker;
  /** Codes of the posts that count towards viewing the feed. */
  feed: ListTracker;
}

/** The posts that the signed-in user has viewed since the application was started. */
export const activityTrackers: ActivityTrackers = {
  viewed: new ListTracker(),
  feed: new ListTracker(),
};

export const initActivityTrackers = ({ viewed, feed }: ActivityTrackers) => {
  Object.assign(activityTrackers, { viewed, feed });
};

/** Called when the session ends, because the next user hasn't viewed these posts. */
export const clearActivityTrackers = () => {
  activityTrackers.viewed.clear();
  activityTrackers.feed.clear();
};
