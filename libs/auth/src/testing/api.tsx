import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { answerRequests } from '@korvane/query/testing';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AUTH_REDUCER_KEY, createAuthSlice, initialAuthState } from '../auth-slice';
import { userCacheResolvers } from '../user-cache-resolvers';

type Request = { variables: { payload: object } };

/** A refusal as the API words it: what is wrong, by field of the input. */
export const refusal = (body: object, status = 400) => ({
  errors: [{ message: 'refused', extensions: { response: { status, body } } }],
});

/** An API that gives these answers in turn, and what surrounds a component that asks it. */
export const createApi = (...answers: object[]) => {
  const requests = answerRequests<Request>(() => {
    const answer = answers.shift();
    if (!answer) throw new Error('no network');
    return answer;
  });

  const queryClient = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: userCacheResolvers }),
  );
  const { reducer } = createAuthSlice({ initialState: initialAuthState, reducers: {} });
  const store = configureStore({ reducer: { [AUTH_REDUCER_KEY]: reducer } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
    </Provider>
  );
  return { queryClient, requests, store, wrapper };
};
