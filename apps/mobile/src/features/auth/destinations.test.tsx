import { ClientAuth, GET_USER, useIsLoggedIn } from '@korvane/auth';
import { pushMessaging } from '@korvane/platform';
import { getAuthorizationHeaderValue, TIED_TO_TOKEN } from '@korvane/query';
import { useUpdateReturnTypes } from '@korvane/settings';
import { askSandbox } from '@korvane/testing/sandbox';
import { getUserTimezone, Logger } from '@korvane/utils';
import { CommonActions } from '@react-navigation/native';
import {
  act,
  fireEvent,
  screen as page,
  render,
  renderHook,
  waitFor,
} from '@testing-library/react';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { Bell } from '../../components/notifications/Bell';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { navigate, navigationRef } from '../../navigation/service';
import { setFirebaseToken } from '../../store/auth-slice';
import { keepTransactionForm } from '../../store/drafts-slice';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  PASSWORD,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../testing/application';
import { useLogOut } from '../settings/use-log-out';
import { RegistrationScreen } from './screens/RegistrationScreen';
import { VerificationScreen } from './screens/VerificationScreen';
import { useAuthRedirect } from './use-auth-redirect';
import { useLogin } from './use-login';
import { useOnLogin } from './use-on-login';

const { MAIN, AUTH, ONBOARDING, SHARED_ROUTES } = ROUTE;
const { POST_DETAILS } = SHARED_ROUTES.ACTIVITY;
const NOTICES = SHARED_ROUTES.NOTIFICATIONS.LIST;

const reaction = jest.fn();
/** The functions of the screens below. */
const screen = {} as {
  login: ReturnType<typeof useLogin>[0];
  enter: ReturnType<typeof useOnLogin>;
  logOut(): void;
  react(emoji: string): void;
};

const Post = () => {
  screen.react = useAuthPermission(reaction);
  return <Bell testID="bell" />;
};
const Login = () => {
  [screen.login] = useLogin();
  screen.enter = useOnLogin();
  return null;
};
const Other = () => {
  screen.logOut = useLogOut();
  return null;
};

const stack = (
  ...screens: [name: string, component: NonNullable<ScreenDescription['component']>][]
) => {
  const list = screens.map(([name, component]) => ({ name, component }));
  return () => <NativeStack options={{ headerShown: false }} screens={list} />;
};
const Main = stack(
  [MAIN.HOME.stack, stack([MAIN.HOME.FEED, Other], [POST_DETAILS, Post])],
  [MAIN.DASHBOARD.stack, stack([MAIN.DASHBOARD.DASHBOARD, Other], [POST_DETAILS, Post])],
  [
    MAIN.MARKETS.stack,
    stack([MAIN.MARKETS.MARKETS, Other], [POST_DETAILS, Post], [NOTICES, Other]),
  ],
);
const Auth = stack(
  [AUTH.LOGIN, Login],
  [AUTH.REGISTRATION, RegistrationScreen],
  [AUTH.VERIFICATION, VerificationScreen],
);

const Application = () => {
  useAuthRedirect();
  const isLoggedIn = useIsLoggedIn();
  const screens = [
    { name: AUTH.stack, component: Auth },
    // As in the application. The parameters of a route with initial ones are copied.
    { name: MAIN.stack, component: Main, initialParams: {} },
    ...(isLoggedIn ? [{ name: ONBOARDING.stack, component: Other }] : []),
  ];
  return <Screens screens={screens} />;
};

const findRequest = (operation: string) =>
  jest.mocked(fetch).mock.calls.find(([, { body } = {}]) => `${body}`.includes(operation))?.[1];
/** The time zone in the headers of an operation's request. */
const findTimeZone = (operation: string) =>
  new Headers(findRequest(operation)?.headers).get('timezone');

const currentRoute = () => navigationRef.current?.getCurrentRoute();
const signIn = (email: string) =>
  act(() => screen.login({ payload: { email, password: PASSWORD } }));

connectSandbox();
afterEach(() => jest.restoreAllMocks());
beforeEach(() => {
  jest.replaceProperty(pushMessaging, 'isSupported', true);
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValue('push address');
  store.dispatch(setFirebaseToken(''));
  jest.spyOn(globalThis, 'fetch');
  render(<Application />, { wrapper: Providers });
});

test.each([
  ['new@example.com', MAIN.HOME.FEED],
  ['demo@example.com', MAIN.DASHBOARD.DASHBOARD],
  ['private@example.com', MAIN.MARKETS.MARKETS],
  ['fresh@example.com', ONBOARDING.stack],
])('%s starts at %s, and gets push messages', async (email, name) => {
  await signIn(email);
  expect(currentRoute()?.name).toBe(name);
  expect(store.getState().auth.firebaseToken).toBe('push address');
  expect(findTimeZone('getToken')).toBe(getUserTimezone());
});

const register = async (email: string) => {
  act(() => navigate(AUTH.stack, { screen: AUTH.REGISTRATION }));
  const { COMMON_INPUTS, AUTHORIZATION_SCREEN } = TEST_IDS;
  for (const [field, value] of [
    [COMMON_INPUTS.EMAIL, email],
    [COMMON_INPUTS.PASSWORD, PASSWORD],
  ] as const) {
    fireEvent.change(page.getByTestId(field), { target: { value } });
  }
  fireEvent.click(page.getByTestId(AUTHORIZATION_SCREEN.REGISTER_BUTTON));
  await waitFor(() => expect(currentRoute()?.name).toBe(AUTH.VERIFICATION));
};

const openMailedLink = async () => {
  const [mail] = JSON.parse(await (await askSandbox('/sandbox/outbox')).text());
  const params = Object.fromEntries(new URL(mail.link).searchParams);
  act(() => navigate(AUTH.stack, { screen: AUTH.VERIFICATION, params }));
};

test('a new member gets from the registration and the link in the mail to the onboarding', async () => {
  await register('mara@example.com');
  expect(findTimeZone('registerUser')).toBe(getUserTimezone());
  await openMailedLink();
  await waitFor(() => expect(currentRoute()?.name).toBe(ONBOARDING.stack));
  expect(store.getState().auth.firebaseToken).toBe('push address');
});

test('a new member whose sign-in fails after the confirmation gets to the login', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  await register('nora@example.com');
  await control('answers', { operation: 'getUserEmail', kind: 'error', times: 1 });
  await openMailedLink();
  await waitFor(() => expect(currentRoute()?.name).toBe(AUTH.LOGIN));
});

const post = { screen: POST_DETAILS, params: { code: 'abc' } };

test('a guest returns after the sign-in to the post, and can react to it', async () => {
  act(() => navigate(MAIN.stack, { screen: MAIN.MARKETS.stack, params: post }));
  act(() => screen.react('+1'));
  expect(reaction).not.toHaveBeenCalled();

  act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
  await signIn('demo@example.com');
  expect(currentRoute()).toMatchObject({ name: POST_DETAILS, params: post.params });
  expect(store.getState().helpers.redirect).toBeUndefined();
  // The sign-in screens aren't in the history any more.
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject([{ name: MAIN.stack }]);
  screen.react('+1');
  expect(reaction).toHaveBeenCalledWith('+1');
});

test('a guest who presses the bell gets after the sign-in to the notifications', async () => {
  act(() => navigate(MAIN.stack, { screen: MAIN.MARKETS.stack, params: post }));
  fireEvent.click(page.getByTestId('bell'));
  act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
  await signIn('demo@example.com');
  expect(currentRoute()?.name).toBe(NOTICES);
});

test('an unfinished onboarding comes before the return to an earlier screen', async () => {
  act(() => navigate(MAIN.stack, { screen: MAIN.HOME.stack, params: post }));
  act(() => screen.react('+1'));
  act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
  await signIn('fresh@example.com');
  expect(currentRoute()?.name).toBe(ONBOARDING.stack);
});

test.each([
  ['the same member returns to the same screen', 'demo@example.com', POST_DETAILS],
  ['another member starts at their own first screen', 'new@example.com', MAIN.HOME.FEED],
])('after a session that the server ended, %s', async (_, email, name) => {
  await signIn('demo@example.com');
  // As a press on a tab does: the parameters of the outer route still name the first tab.
  const target = navigationRef.current?.getRootState()?.routes[0]?.state?.key;
  const action = CommonActions.navigate(MAIN.MARKETS.stack, post);
  act(() => navigationRef.current?.dispatch({ ...action, target }));
  expect(currentRoute()?.name).toBe(POST_DETAILS);
  await control('sessions/end', { email: 'demo@example.com' });
  await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
  expect(currentRoute()?.name).toBe(AUTH.LOGIN);

  await signIn(email);
  expect(currentRoute()?.name).toBe(name);
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject([{ name: MAIN.stack }]);
  expect(store.getState().helpers.interruption).toBeUndefined();
});

describe('signing out', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
  afterEach(() => jest.useRealTimers());
  const wait = async () => {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // The requests that follow need real timers.
    jest.useRealTimers();
  };

  /** Whether the session still exists on the server. */
  const isOpen = async (token: string) => {
    const headers = { Authorization: getAuthorizationHeaderValue(token) };
    const context = { ...TIED_TO_TOKEN, headers };
    return Boolean((await queryClient.query(GET_USER, { context, errorPolicy: 'all' })).data?.me);
  };
  const expectEnd = (token: string) => waitFor(async () => expect(await isOpen(token)).toBe(false));

  const signInWithToken = async (email: string) => {
    await signIn(email);
    return ClientAuth.getToken() ?? '';
  };

  test('shows the login screen at once, and ends the session in the background', async () => {
    const token = await signInWithToken('demo@example.com');
    store.dispatch(keepTransactionForm({ accountId: 1, values: {} }));
    act(() => screen.logOut());
    expect(currentRoute()?.name).toBe(AUTH.LOGIN);
    expect(store.getState().drafts.transactionForm).toBeUndefined();
    // A request for the user may still be running, and save the token again.
    act(() => ClientAuth.saveToken(token));
    await wait();
    await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
    await expectEnd(token);
  });

  test('without a network ends the session on the server later', async () => {
    jest.spyOn(Logger, 'error').mockImplementation();
    const token = await signInWithToken('demo@example.com');
    const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    await control('answers', { operation: 'logout', kind: 'network' });
    act(() => screen.logOut());
    await wait();
    await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
    expect(await isOpen(token)).toBe(true);
    isOnline.mockReturnValue(true);
    dispatchEvent(new Event('online'));
    await expectEnd(token);
  });

  test('and signing in again at once ends only the previous session', async () => {
    const former = await signInWithToken('demo@example.com');
    act(() => screen.logOut());
    const token = await signInWithToken('new@example.com');
    // Some servers issue the same token again.
    act(() => screen.logOut());
    await act(() => screen.enter({ token }));
    await wait();
    act(() => void dispatchEvent(new Event('pagehide')));
    expect(ClientAuth.getToken()).toBe(token);
    expect(await isOpen(token)).toBe(true);
    await expectEnd(former);
  });

  test('needs no timer on the device, and sends waiting changes', async () => {
    await signIn('demo@example.com');
    const { result } = renderHook(() => useUpdateReturnTypes(), { wrapper: Providers });
    const operation = 'updateUserSettings';
    await control('answers', { operation, kind: 'delay', ms: 300, done: true });
    act(() => void result.current.updateReturnType('relative'));
    // This change waits for the answer to the first one.
    act(() => void result.current.updateChartType('relative'));
    await waitFor(() => expect(findRequest(operation)).toBeDefined());
    const readStorage = () => JSON.stringify({ ...localStorage });
    await waitFor(() => expect(readStorage()).toContain('demo@example.com'));
    jest.useFakeTimers();
    screen.logOut();
    // The browser may close the page after this task.
    for (let count = 0; count < 100; count += 1) await Promise.resolve();
    expect(ClientAuth.isLoggedIn()).toBe(false);
    expect(localStorage.getItem('korvane.token')).toBeNull();
    expect(readStorage()).not.toContain('demo@example.com');
    jest.useRealTimers();
    await signIn('demo@example.com');
    const expected = { return_active: 'relative', portfolio_chart_type: 'relative' };
    const settings = async () =>
      (await queryClient.query(GET_USER, { fetchPolicy: 'no-cache' })).data?.me?.settings;
    await waitFor(async () => expect(await settings()).toMatchObject(expected));
  });
});
