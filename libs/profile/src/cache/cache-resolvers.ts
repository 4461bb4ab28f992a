import { mergeCacheResolvers } from '@korvane/query';
import {
  type CommentCounting,
  createRelationCacheResolvers,
} from '../relations/relation-cache-resolvers';
import { reportCacheResolvers } from '../reports/content-cache';
import { peopleLists } from './people-lists';
import { profileCacheResolvers } from './profile-cache-resolvers';

/** Cache rules for profiles and for the signed-in member's relations to them. */
export const createProfileCacheResolvers = (counting: CommentCounting) =>
  mergeCacheResolvers(
    profileCacheResolvers,
    createRelationCacheResolvers(counting),
    reportCacheResolvers,
    { people: peopleLists },
  );
