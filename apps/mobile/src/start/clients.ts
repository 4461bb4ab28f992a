import { userCacheResolvers } from '@korvane/auth';
import { instrumentsCacheResolvers } from '@korvane/instruments';
import { marketsCacheResolvers } from '@korvane/markets';
import { cacheResolvers as portfolioCacheResolvers } from '@korvane/portfolio';
import {
  GraphqlClient,
  getAuthorizationHeaderValue,
  mergeCacheResolvers,
  QueryClient,
} from '@korvane/query';
import { settingsCacheResolvers } from '@korvane/settings';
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
  // Where two say something about the same field, the later one counts.
  cacheResolvers: mergeCacheResolvers(
    instrumentsCacheResolvers,
    settingsCacheResolvers,
    portfolioCacheResolvers,
    marketsCacheResolvers,
    userCacheResolvers,
  ),
});

export const queryClient = new QueryClient(graphqlClient);

services.graphql = queryClient.getGraphqlClient();
