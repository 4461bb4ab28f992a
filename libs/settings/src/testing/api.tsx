import {
  AUTH_REDUCER_KEY,
  Auth,
  AuthProvider,
  createAuthSlice,
  initialAuthState,
} from '@korvane/auth';
import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { answerRequests } from '@korvane/query/testing';
import { initI18n, resources } from '@korvane/translations';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { settingsCacheResolvers } from '../cache-resolvers';

initI18n({ lng: 'en', resources });

export type Request = { variables: { payload: Record<string, unknown> } };

/** An API that answers with this function, for somebody who is signed in unless there is no token. */
export const setUpApi = (
  answer: (request: Request) => object | Promise<object>,
  token = 'token',
) => {
  const requests = answerRequests(answer);
  const client = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: settingsCacheResolvers }),
  );
  const auth = new Auth({ getToken: () => token, saveToken() {}, logout() {} });
  const { reducer } = createAuthSlice({ initialState: initialAuthState, reducers: {} });
  const store = configureStore({ reducer: { [AUTH_REDUCER_KEY]: reducer } });

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthProvider value={auth}>
        <QueryProvider queryClient={client}>{children}</QueryProvider>
      </AuthProvider>
    </Provider>
  );
  return { client, requests, store, wrapper };
};
