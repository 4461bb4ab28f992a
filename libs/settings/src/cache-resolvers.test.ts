/** @jest-environment node */
import { GraphqlClient, QueryClient } from '@korvane/query';
import { settingsCacheResolvers } from './cache-resolvers';
import { GET_USER_FEED_SETTINGS, UPDATE_USER_FEED_SETTINGS } from './documents/feed';
import { GET_NOTIFICATION_SETTINGS, UPDATE_NOTIFICATION_SETTINGS } from './documents/notifications';

const push = {
  accepted_following: false,
  comments: false,
  mentions: false,
  reactions: false,
  dividends_ex_date: false,
  dividends_pay_date: false,
};
const notifications = { __typename: 'NotificationSettings', in_app_instruments: true, ...push };
const includePush = { includePush: true };

/**
 * Works without a server: `change` writes the mutation results straight to the root of mutations
 * in the cache, where the merge functions under test run.
 */
const setUp = () => {
  const client = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: settingsCacheResolvers }),
  );
  const cache = client.getCache();
  // Spreading a missing result adds no keys, so settings that were never loaded read as an empty
  // object.
  const read = () => ({
    ...cache.readQuery({ query: GET_NOTIFICATION_SETTINGS, variables: includePush }),
    ...cache.readQuery({ query: GET_USER_FEED_SETTINGS }),
  });
  const change = () => {
    // The payload has just one field, so the other cached settings must survive the merge.
    cache.write({
      dataId: 'ROOT_MUTATION',
      query: UPDATE_NOTIFICATION_SETTINGS,
      variables: { payload: { comments: true } },
      result: { updateNotificationSettings: { ...notifications, comments: true } } as never,
    });
    // The empty code stands in both the payload and the answer, yet the cached list must become
    // `['de']`, because the resolver filters it out.
    cache.write({
      dataId: 'ROOT_MUTATION',
      query: UPDATE_USER_FEED_SETTINGS,
      variables: { payload: { languages: ['de', ''] } },
      result: { feedSettings: { __typename: 'FeedSettings', languages: ['de', ''] } } as never,
    });
  };
  return { cache, change, read };
};

test('a mutation updates the cached settings', () => {
  const { cache, change, read } = setUp();
  cache.writeQuery({
    query: GET_NOTIFICATION_SETTINGS,
    variables: includePush,
    data: { settings: notifications as never },
  });
  cache.writeQuery({
    query: GET_USER_FEED_SETTINGS,
    data: { feedSettings: { __typename: 'FeedSettings', languages: ['en'] } as never },
  });
  change();
  expect(read()).toMatchObject({
    settings: { ...notifications, comments: true },
    feedSettings: { languages: ['de'] },
  });
});

test('a mutation doesn’t create settings that were never loaded', () => {
  const { change, read } = setUp();
  // The resolvers leave a missing value as it is. An object built from the payload alone would
  // look like loaded settings but lack the other fields.
  change();
  expect(read()).toEqual({});
});
