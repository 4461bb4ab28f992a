import type { CacheResolvers, QueryClientCache } from '@korvane/query';
import { handleGetSafeDefault, Logger } from '@korvane/utils';
import { CommunityEntity } from '../vocabulary';

/** The code of a post, or the id of a comment or profile. */
export type ContentKey = number | string | undefined;

interface CacheId {
  __typename: string;
  keyFields: Record<string, ContentKey>;
}

/** The cache id of a post, comment or profile. */
export const getCacheIdByContentType = (contentType: CommunityEntity, key: ContentKey): CacheId => {
  switch (contentType) {
    case CommunityEntity.ACTIVITY:
      return { __typename: 'Activity', keyFields: { code: key } };
    case CommunityEntity.COMMENT:
      return { __typename: 'ActivityComment', keyFields: { id: key } };
    case CommunityEntity.PROFILE:
      return { __typename: 'Profile', keyFields: { id: key } };
    default:
      return handleGetSafeDefault({
        switchValue: contentType,
        safeDefault: { __typename: 'Activity', keyFields: {} },
        logger: Logger,
        contextDescription: 'trying to switch reaction type on entity',
      });
  }
};

export const reportCacheResolvers = {
  mutations: {
    /** Marks reported content. The mark disappears when the server refuses the report. */
    reportContent: {
      merge(_, incoming, { args, cache }) {
        const { content_id: key, content_type: type } = args?.payload ?? {};
        if (key) {
          (cache as QueryClientCache).safeModify({
            ...getCacheIdByContentType(type, key),
            fields: { reported: () => true },
          });
        }
        return incoming;
      },
    },
  },
} satisfies CacheResolvers;
