import { mergeCacheResolvers } from '@korvane/query';
import {
  type CommentCounting,
  createRelationCacheResolvers,
} from '../relations/relation-cache-resolvers';
import { reportCacheResolvers } from '../reports/content-cache';
import { profileCacheResolvers } from './profile-cache-resolvers';

/** How the cache keeps people, and what one has to do with them. */
export const createProfileCacheResolvers = (counting: CommentCounting) =>
  mergeCacheResolvers(
    profileCacheResolvers,
    createRelationCacheResolvers(counting),
    reportCacheResolvers,
  );
