/*
 * Query and mutation both use the alias `feedSettings`, so their results have the same shape for
 * the cache.
 */
import { graphql } from '@korvane/gql';

export const GET_USER_FEED_SETTINGS = graphql(`
  query getFeedSettings {
    feedSettings: getFeedSettings {
      languages
    }
  }
`);

export const UPDATE_USER_FEED_SETTINGS = graphql(`
  mutation updateFeedSettings($payload: FeedSettingsInput!) {
    feedSettings: updateFeedSettings(payload: $payload) {
      languages
    }
  }
`);
