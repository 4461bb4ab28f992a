import {
  AUTH_REDUCER_KEY,
  Auth,
  AuthProvider,
  createAuthSlice,
  initialAuthState,
} from '@korvane/auth';
import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { initI18n, resources } from '@korvane/translations';
import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type Answer, answerRequests, type Request } from './requests';

initI18n({ lng: 'en', resources });

type ClientOptions = NonNullable<ConstructorParameters<typeof GraphqlClient>[1]>;

interface Options<State> extends ClientOptions {
  /** Further reducers of the store, beside the one of the session. */
  reducers?: { [Key in keyof State]: Reducer<State[Key]> };
  /** An empty text for a guest. */
  token?: string;
}

/** Creates the API client and store of a signed-in member, and a wrapper with their providers. */
export const setUpClient = <State extends object = object>({
  reducers,
  token = 'token',
  ...options
}: Options<State> = {}) => {
  const queryClient = new QueryClient(new GraphqlClient('/', options));
  const { reducer } = createAuthSlice({ initialState: initialAuthState, reducers: {} });
  type Session = { [AUTH_REDUCER_KEY]: ReturnType<typeof reducer> };
  const store = configureStore({
    reducer: combineReducers({ [AUTH_REDUCER_KEY]: reducer, ...reducers }) as unknown as Reducer<
      Session & State
    >,
    middleware: (getDefault) =>
      getDefault({
        thunk: { extraArgument: { getQueryClient: () => queryClient } },
        immutableCheck: false,
        serializableCheck: false,
      }),
  });
  const auth = new Auth({ getToken: () => token, saveToken() {}, logout() {} });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthProvider value={auth}>
        <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
      </AuthProvider>
    </Provider>
  );
  return { queryClient, store, wrapper };
};

/**
 * Like `setUpClient`, with a function that answers all requests. If it throws, the request fails.
 */
export const setUpApi = <Asked = Request, State extends object = object>(
  answer: (request: Asked) => Answer | Promise<Answer>,
  options?: Options<State>,
) => ({ ...setUpClient(options), requests: answerRequests(answer) });
