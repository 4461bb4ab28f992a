import {
  cacheResolvers as activitiesCacheResolvers,
  findRootParentCommentId,
  initAdvertising,
  modifyCommentsCounter,
} from '@korvane/activities';
import { userCacheResolvers } from '@korvane/auth';
import { cacheResolvers as connectionsCacheResolvers } from '@korvane/connections';
import { instrumentsCacheResolvers } from '@korvane/instruments';
import { marketsCacheResolvers } from '@korvane/markets';
import { cacheResolvers as notificationsCacheResolvers } from '@korvane/notifications';
import { cacheResolvers as portfolioCacheResolvers } from '@korvane/portfolio';
import { createProfileCacheResolvers } from '@korvane/profile';
import {
  GraphqlClient,
  getAuthorizationHeaderValue,
  mergeCacheResolvers,
  QueryClient,
} from '@korvane/query';
import { settingsCacheResolvers } from '@korvane/settings';
import { advertising } from '../components/ads/advertising';
import { endLostSession } from '../features/auth/end-lost-session';
import { services } from '../store/services';
import { APP_VERSION } from '../utils/app-constants';
import { GRAPHQL_URL } from '../utils/config';

export const graphqlClient = new GraphqlClient(GRAPHQL_URL, {
  name: 'mobile',
  version: APP_VERSION,
  headers() {
    const { auth, settings } = services.store.getState();
    return {
      'accept-language': settings.locale,
      ...(auth.token && { Authorization: getAuthorizationHeaderValue(auth.token) }),
    };
  },
  onUnauthorized: endLostSession,
  // If two resolvers define the same field, the later one is used.
  cacheResolvers: mergeCacheResolvers(
    instrumentsCacheResolvers,
    settingsCacheResolvers,
    portfolioCacheResolvers,
    marketsCacheResolvers,
    activitiesCacheResolvers,
    createProfileCacheResolvers({ findRootParentCommentId, modifyCommentsCounter }),
    connectionsCacheResolvers,
    notificationsCacheResolvers,
    userCacheResolvers,
  ),
});

initAdvertising(advertising);

export const queryClient = new QueryClient(graphqlClient);

services.graphql = queryClient.getGraphqlClient();
