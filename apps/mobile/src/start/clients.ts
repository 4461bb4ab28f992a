import { ClientAuth } from '@korvane/auth';
import { GraphqlClient, getAuthorizationHeaderValue, QueryClient } from '@korvane/query';
import { APP_VERSION } from './app-constants';
import { GRAPHQL_URL } from './config';
import { store } from './store';

const graphqlClient = new GraphqlClient(GRAPHQL_URL, {
  name: 'mobile',
  version: APP_VERSION,
  headers() {
    const { auth, settings } = store.getState();
    return {
      'accept-language': settings.locale,
      ...(auth.token && { Authorization: getAuthorizationHeaderValue(auth.token) }),
    };
  },
  onUnauthorized() {
    // Two requests may be refused at once; a guest has nothing to end.
    if (ClientAuth.isLoggedIn()) ClientAuth.logout();
  },
});

export const queryClient = new QueryClient(graphqlClient);
