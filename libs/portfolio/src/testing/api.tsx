/*
 * Sets up what tests of components and thunks need: a Redux store, an API client and a React
 * wrapper that provides both. `setUpClient` builds them for a server at a given address,
 * `setUpApi` lets a function answer the requests instead, and `setUpSlowApi` passes it a function
 * whose promises stay open until the test settles them. Each call creates its own store and
 * client, while the translations are set up once for the module.
 */
import {
  AUTH_REDUCER_KEY,
  Auth,
  AuthProvider,
  createAuthSlice,
  initialAuthState,
} from '@korvane/auth';
import { instrumentsCacheResolvers } from '@korvane/instruments';
import { GraphqlClient, mergeCacheResolvers, QueryClient, QueryProvider } from '@korvane/query';
import { answerRequests, type Request } from '@korvane/query/testing';
import { initI18n, resources } from '@korvane/translations';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { cacheResolvers } from '../cache-resolvers';
import { createDashboardSlice } from '../store/dashboard-slice';
import { initialDashboardState } from '../store/dashboard-state';

initI18n({ lng: 'en', resources });

/** The store and the API client of somebody who is signed in, as the application sets them up. */
export const setUpClient = (url: string, headers?: () => Record<string, string>) => {
  const resolvers = mergeCacheResolvers(instrumentsCacheResolvers, cacheResolvers);
  const queryClient = new QueryClient(
    new GraphqlClient(url, { cacheResolvers: resolvers, headers }),
  );
  const settings = createSlice({
    name: 'settings',
    initialState: { currency: 'EUR' },
    reducers: { setCurrency: (_, { payload }: { payload: string }) => ({ currency: payload }) },
  });
  // The keys `dashboard` and `settings` have to match `PortfolioRootState`, because the selectors
  // read the state through them.
  const store = configureStore({
    reducer: {
      [AUTH_REDUCER_KEY]: createAuthSlice({ initialState: initialAuthState, reducers: {} }).reducer,
      dashboard: createDashboardSlice(initialDashboardState).reducer,
      settings: settings.reducer,
    },
    // Thunks get the client through `getQueryClient`, as `Extra` demands. The two checks that are
    // turned off would walk through the state on each action.
    middleware: (getDefault) =>
      getDefault({
        thunk: { extraArgument: { getQueryClient: () => queryClient } },
        immutableCheck: false,
        serializableCheck: false,
      }),
  });
  const auth = new Auth({ getToken: () => 'token', saveToken() {}, logout() {} });
  // The provider gets the same `queryClient` as the thunks, so components and thunks share one
  // client.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthProvider value={auth}>
        <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
      </AuthProvider>
    </Provider>
  );
  return { queryClient, store, wrapper, setCurrency: settings.actions.setCurrency };
};

type Answer = { data?: object | null; errors?: object[] };

/** The same with an API that answers with this function. Throwing cuts the line. */
export const setUpApi = (answer: (request: Request) => Answer | Promise<Answer>) => {
  const requests = answerRequests(answer);
  return { ...setUpClient('/'), requests };
};

/** An API whose answers the test gives when it wants to, in any order. */
export const setUpSlowApi = () => {
  const waiting: { request: Request; answer(answer: Answer | Error): void }[] = [];
  const api = setUpApi(
    (request) =>
      new Promise((resolve, reject) => {
        // An `Error` rejects the promise, which has the same effect as throwing in the function
        // given to `setUpApi`. Only the first call for a request counts.
        const settle = (given: Answer | Error) =>
          given instanceof Error ? reject(given) : resolve(given);
        // Entries appear in the order of the requests and are never removed, so a test has to wait
        // until its request is listed before it can answer.
        waiting.push({ request, answer: settle });
      }),
  );
  return { ...api, waiting };
};
