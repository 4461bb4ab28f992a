import type { QueryClient, Reference } from '@korvane/query';
import type { ActivityFilterType } from '../vocabulary/activity-filters';

/** Adds a post to the top of a feed. The whole post must be cached, and the feed loaded. */
export const addActivityToFeed = (
  client: QueryClient,
  code: string,
  filter: ActivityFilterType,
): void => {
  const cache = client.getCache();
  const id = cache.identify({ __typename: 'Activity', code });
  const ordering = JSON.stringify(filter.toLowerCase());
  cache.safeQueryModify({
    fields: {
      getActivityFeed(feed, { storeFieldName, toReference }) {
        const post = id && toReference(id);
        const results: readonly Reference[] | undefined = feed?.results;
        if (!post || !results || !storeFieldName.includes(`"ordering":${ordering}`)) return feed;
        const others = results.filter(({ __ref }) => __ref !== post.__ref);
        return { ...feed, results: [post, ...others] };
      },
    },
  });
};
