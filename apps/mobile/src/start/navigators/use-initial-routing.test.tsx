import { Auth, AuthProvider } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useInitialRouting } from './use-initial-routing';

test.each([
  [false, 'token', 'DASHBOARD', { stack: 'EXPLANATORY' }],
  [true, 'token', 'DASHBOARD', { stack: 'ONBOARDING' }, 'PICK_INTERESTS'],
  [true, null, undefined, { stack: 'AUTH' }],
  [true, 'token', undefined, { stack: 'MAIN', screen: 'MAIN_HOME' }],
  [true, 'token', 'FEED', { stack: 'MAIN', screen: 'MAIN_HOME' }],
  [true, 'token', 'DASHBOARD', { stack: 'MAIN', screen: 'MAIN_DASHBOARD' }],
  [true, 'token', 'WATCHLIST', { stack: 'MAIN', screen: 'MAIN_MARKETS' }],
  [true, 'token', 'SOMETHING_NEW', { stack: 'MAIN' }],
])('slides seen: %s, token: %s, landing: %s', (...row) => {
  const [explanatoryCompleted, token, landing, expected, status = 'COMPLETED'] = row;
  const auth = new Auth({ getToken: () => token, saveToken() {}, logout() {} });
  const state = { tracking: { explanatoryCompleted }, auth: { user: { landing } } };
  const store = configureStore({ reducer: (current = state) => current });
  const queryClient = new QueryClient(new GraphqlClient(''));
  queryClient.getCache().writeQuery({
    query: GetOnboardingDocument,
    data: { onboarding: { __typename: 'Onboarding', status } } as never,
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthProvider value={auth}>
        <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
      </AuthProvider>
    </Provider>
  );
  expect(renderHook(useInitialRouting, { wrapper }).result.current).toEqual(expected);
});
