import { mergeCacheResolvers } from '@korvane/query';
import { activityCacheResolvers } from './cache/activities';
import { commentCacheResolvers } from './cache/comments';
import { feedCacheResolvers } from './cache/feed';
import { bookmarkCacheResolvers, pinCacheResolvers, voteCacheResolvers } from './cache/marks';
import { reactionsCacheResolvers } from './cache/reactions';

/** Cache rules for posts, comments and reactions. */
export const cacheResolvers = mergeCacheResolvers(
  pinCacheResolvers,
  bookmarkCacheResolvers,
  voteCacheResolvers,
  reactionsCacheResolvers,
  feedCacheResolvers,
  activityCacheResolvers,
  commentCacheResolvers,
);
