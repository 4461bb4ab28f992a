import type { FeedSettingsInput, NotificationSettingsUpdateInput } from '@korvane/gql';
import type { CacheResolvers, QueryClientCache } from '@korvane/query';

type Payload<Input> = { payload?: Input } | null;

/**
 * Updates the cached settings with the variables of a mutation. An optimistic update is reverted
 * when the request fails.
 */
export const settingsCacheResolvers: CacheResolvers = {
  mutations: {
    updateNotificationSettings: {
      merge(_, incoming, { args, cache }) {
        const changes = (args as Payload<NotificationSettingsUpdateInput>)?.payload;
        (cache as QueryClientCache).safeQueryModify({
          // All queries for these settings share one object.
          fields: {
            getNotificationSettings: (settings) => settings && { ...settings, ...changes },
          },
        });
        return incoming;
      },
    },
    updateFeedSettings: {
      merge(_, incoming, { args, cache }) {
        const languages = (args as Payload<FeedSettingsInput>)?.payload?.languages;
        (cache as QueryClientCache).safeQueryModify({
          fields: {
            getFeedSettings: languages
              ? (settings) => settings && { ...settings, languages: languages.filter(Boolean) }
              : undefined,
          },
        });
        return incoming;
      },
    },
  },
  types: {
    User: { merge: true },
    NotificationSettings: { merge: true },
  },
};
