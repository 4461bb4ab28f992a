import type { QueryClient, Reference } from '@korvane/query';
import type { ActivityFilterType } from '../vocabulary/activity-filters';

/** Puts a post that is cached whole on top of a feed, if that was loaded already. */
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
