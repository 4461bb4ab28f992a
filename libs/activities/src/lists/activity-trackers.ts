import { ListTracker } from '@korvane/utils';

interface ActivityTrackers {
  /** Codes of the posts whose visit was counted. */
  viewed: ListTracker;
  /** Codes of the posts that count towards having seen the feed. */
  feed: ListTracker;
}

/** What the signed-in person has seen since the application was started. */
export const activityTrackers: ActivityTrackers = {
  viewed: new ListTracker(),
  feed: new ListTracker(),
};

export const initActivityTrackers = ({ viewed, feed }: ActivityTrackers) => {
  Object.assign(activityTrackers, { viewed, feed });
};

/** Nobody takes over what the one before has seen. */
export const clearActivityTrackers = () => {
  activityTrackers.viewed.clear();
  activityTrackers.feed.clear();
};
