import { Auth, AuthProvider } from '@korvane/auth';
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useInitialRouting } from './use-initial-routing';

test.each([
  [false, 'token', 'DASHBOARD', { stack: 'EXPLANATORY' }],
  [true, null, undefined, { stack: 'AUTH' }],
  [true, 'token', undefined, { stack: 'MAIN', screen: 'MAIN_HOME' }],
  [true, 'token', 'FEED', { stack: 'MAIN', screen: 'MAIN_HOME' }],
  [true, 'token', 'DASHBOARD', { stack: 'MAIN', screen: 'MAIN_DASHBOARD' }],
  [true, 'token', 'WATCHLIST', { stack: 'MAIN', screen: 'MAIN_MARKETS' }],
  [true, 'token', 'SOMETHING_NEW', { stack: 'MAIN' }],
])('slides seen: %s, token: %s, landing: %s', (explanatoryCompleted, token, landing, expected) => {
  const auth = new Auth({ getToken: () => token, saveToken() {}, logout() {} });
  const state = { tracking: { explanatoryCompleted }, auth: { user: { landing } } };
  const store = configureStore({ reducer: (current = state) => current });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthProvider value={auth}>{children}</AuthProvider>
    </Provider>
  );
  expect(renderHook(useInitialRouting, { wrapper }).result.current).toEqual(expected);
});
