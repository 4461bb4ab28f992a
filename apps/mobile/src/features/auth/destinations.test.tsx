import { ClientAuth, GET_USER, useIsLoggedIn } from '@korvane/auth';
import { act, render, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useLogOut } from '../../components/account/use-log-out';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import { keepTransactionForm } from '../../store/drafts-slice';
import {
  connectSandbox,
  control,
  PASSWORD,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../testing/application';
import { useAuthRedirect } from './use-auth-redirect';
import { useLogin } from './use-login';

const { MAIN, AUTH, ONBOARDING, SHARED_ROUTES } = ROUTE;
const { POST_DETAILS } = SHARED_ROUTES.ACTIVITY;

const reaction = jest.fn();
/** What the screens below offer their user. */
const screen = {} as {
  login: ReturnType<typeof useLogin>[0];
  logOut(): void;
  react(emoji: string): void;
};

const Post = () => {
  screen.react = useAuthPermission(reaction);
  return null;
};
const Login = () => {
  [screen.login] = useLogin();
  return null;
};
const Other = () => {
  screen.logOut = useLogOut();
  return null;
};

const stack = (...screens: [name: string, component: () => ReactNode][]) => {
  const list = screens.map(([name, component]) => ({ name, component }));
  return () => <NativeStack options={{ headerShown: false }} screens={list} />;
};
const Main = stack(
  [MAIN.HOME.stack, stack([MAIN.HOME.FEED, Other], [POST_DETAILS, Post])],
  [MAIN.DASHBOARD.stack, stack([MAIN.DASHBOARD.DASHBOARD, Other], [POST_DETAILS, Post])],
  [MAIN.MARKETS.stack, stack([MAIN.MARKETS.MARKETS, Other], [POST_DETAILS, Post])],
);
const Auth = stack([AUTH.LOGIN, Login]);

const Application = () => {
  useAuthRedirect();
  const isLoggedIn = useIsLoggedIn();
  const screens = [
    { name: AUTH.stack, component: Auth },
    { name: MAIN.stack, component: Main },
    ...(isLoggedIn ? [{ name: ONBOARDING.stack, component: Other }] : []),
  ];
  return <Screens screens={screens} />;
};

const currentRoute = () => navigationRef.current?.getCurrentRoute();
const signIn = (email: string) =>
  act(() => screen.login({ payload: { email, password: PASSWORD } }));

connectSandbox();
beforeEach(() => {
  render(<Application />, { wrapper: Providers });
});

test.each([
  ['new@example.com', MAIN.HOME.FEED],
  ['demo@example.com', MAIN.DASHBOARD.DASHBOARD],
  ['private@example.com', MAIN.MARKETS.MARKETS],
  ['fresh@example.com', ONBOARDING.stack],
])('%s begins at %s', async (email, name) => {
  await signIn(email);
  expect(currentRoute()?.name).toBe(name);
});

const post = { screen: POST_DETAILS, params: { code: 'abc' } };

test('a guest comes back to what they wanted to do, and may do it now', async () => {
  act(() => navigate(MAIN.stack, { screen: MAIN.MARKETS.stack, params: post }));
  act(() => screen.react('+1'));
  expect(reaction).not.toHaveBeenCalled();

  act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
  await signIn('demo@example.com');
  expect(currentRoute()).toMatchObject({ name: POST_DETAILS, params: post.params });
  expect(store.getState().helpers.redirect).toBeUndefined();
  // No way back leads to the sign-in.
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject([{ name: MAIN.stack }]);
  screen.react('+1');
  expect(reaction).toHaveBeenCalledWith('+1');
});

test('an onboarding that isn’t finished comes before the way back', async () => {
  act(() => navigate(MAIN.stack, { screen: MAIN.HOME.stack, params: post }));
  act(() => screen.react('+1'));
  act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
  await signIn('fresh@example.com');
  expect(currentRoute()?.name).toBe(ONBOARDING.stack);
});

test.each([
  ['the same person goes on where they were', 'demo@example.com', POST_DETAILS],
  ['somebody else begins at their own place', 'new@example.com', MAIN.HOME.FEED],
])('after a session that the server ended, %s', async (_, email, name) => {
  await signIn('demo@example.com');
  const post = { screen: POST_DETAILS, params: { code: 'abc' } };
  act(() => navigate(MAIN.stack, { screen: MAIN.MARKETS.stack, params: post }));
  await control('sessions/end', { email: 'demo@example.com' });
  await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
  expect(currentRoute()?.name).toBe(AUTH.LOGIN);

  await signIn(email);
  expect(currentRoute()?.name).toBe(name);
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject([{ name: MAIN.stack }]);
});

test('signing out shows the sign-in at once, and ends the session behind it', async () => {
  await signIn('demo@example.com');
  store.dispatch(keepTransactionForm({ accountId: 1, values: {} }));
  const token = ClientAuth.getToken() ?? '';
  act(() => screen.logOut());
  expect(currentRoute()?.name).toBe(AUTH.LOGIN);
  expect(store.getState().drafts.transactionForm).toBeUndefined();
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));

  // Some servers hand out the same token again.
  act(() => ClientAuth.saveToken(token));
  act(() => void dispatchEvent(new Event('pagehide')));
  expect(ClientAuth.isLoggedIn()).toBe(true);
});

test('whoever closes the page right after signing out has signed out', async () => {
  await signIn('demo@example.com');
  act(() => screen.logOut());
  expect(ClientAuth.isLoggedIn()).toBe(true);
  act(() => void dispatchEvent(new Event('pagehide')));
  expect(ClientAuth.isLoggedIn()).toBe(false);
});
