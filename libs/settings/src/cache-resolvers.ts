import type { FeedSettingsInput, NotificationSettingsUpdateInput } from '@korvane/gql';
import type { CacheResolvers, QueryClientCache } from '@korvane/query';

type Payload<Input> = { payload?: Input } | null;

/**
 * Lets the cached settings follow what was sent to change them. An optimistic change goes again
 * when the request fails.
 */
export const settingsCacheResolvers: CacheResolvers = {
  mutations: {
    updateNotificationSettings: {
      merge(_, incoming, { args, cache }) {
        const changes = (args as Payload<NotificationSettingsUpdateInput>)?.payload;
        (cache as QueryClientCache).safeQueryModify({
          // Whichever of the settings were asked for, they are one object.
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
