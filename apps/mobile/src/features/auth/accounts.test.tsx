import {
  ClientAuth,
  GET_USER,
  useEndServerSession,
  useLogOut,
  userIdSelector,
} from '@korvane/auth';
import { gql } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { setFeedFilter } from '../../store/settings-slice';
import {
  connectSandbox,
  control,
  getToken,
  queryClient,
  signIn,
  store,
  Providers as wrapper,
} from '../../testing/application';
import { useFetchUser } from './use-fetch-user';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

test('a sign-in while another account is active replaces its cache and user', async () => {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  const tokens = [await getToken('demo@example.com'), await getToken('new@example.com')];
  const query = gql`{ getSocialConnections { count } }`;
  for (const token of tokens) {
    queryClient.getCache().writeQuery({ query, data: { getSocialConnections: { count: 7 } } });
    await act(() => result.current({ token }));
    expect(queryClient.readQuery({ query })).toBeNull();
  }

  const { token, user } = store.getState().auth;
  expect([token, user?.email]).toEqual([tokens[1], 'new@example.com']);
  expect(user).not.toHaveProperty('currency');
  expect(userIdSelector(queryClient)).toBe(user?.id);
});

test('currency and languages belong to the account, and apply on every device', async () => {
  await signIn('demo@example.com');
  await queryClient.mutate(gql`
    mutation {
      updateUser(payload: { currency: "CHF", language: "de" }) { id }
      updateFeedSettings(payload: { languages: ["it"] }) { languages }
    }
  `);
  await signIn('new@example.com');
  expect(store.getState().settings).toMatchObject({ currency: 'EUR', locale: 'en' });
  await signIn('demo@example.com');
  const expected = { currency: 'CHF', locale: 'de', feedLanguages: ['it'] };
  expect(store.getState().settings).toMatchObject(expected);
});

test('two sign-ins at the same time end with one account', async () => {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  const emails = ['demo@example.com', 'new@example.com'];
  const tokens = await Promise.all(emails.map(getToken));
  // The slower one stays unanswered, so that its screen doesn't go on.
  await act(() => Promise.race(tokens.map((token) => result.current({ token }))));

  const { token, user } = store.getState().auth;
  expect(user?.email).toBe(emails[tokens.indexOf(token ?? '')]);
  expect(userIdSelector(queryClient)).toBe(user?.id);
});

test('a late answer for the previous user does not sign out the next one', async () => {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  const [token, next] = [await getToken('demo@example.com'), await getToken('new@example.com')];
  await act(() => result.current({ token }));
  await control('answers', { operation: 'getUser', kind: 'delay', ms: 300, done: true });
  const late = result.current({ token });
  await act(() => Promise.allSettled([late, result.current({ token: next })]));
  expect(store.getState().auth).toMatchObject({ token: next, user: { email: 'new@example.com' } });
});

test('a session that the server has ended is closed once, even if several requests are refused', async () => {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  await act(async () => result.current({ token: await getToken('demo@example.com') }));
  const announcements: boolean[] = [];
  ClientAuth.on('state-changed', (isLoggedIn) => announcements.push(isLoggedIn));

  await control('sessions/end', { email: 'demo@example.com' });
  const ask = () => queryClient.query(GET_USER, { errorPolicy: 'all' });
  const answers = await Promise.all([ask(), ask()]);
  expect(answers.map(({ data }) => data?.me)).toEqual([null, null]);
  expect(announcements).toEqual([false]);
  const { auth, helpers } = store.getState();
  expect(auth).toMatchObject({ token: null, user: null });
  expect(helpers.interruption).toMatchObject({ accountId: 1 });
});

test('a session that ended in another window is closed here as well, but a newer one isn’t', async () => {
  await signIn('demo@example.com');
  const hear = (newValue: string | null) =>
    dispatchEvent(new StorageEvent('storage', { key: 'korvane.lost-session', newValue }));
  act(() => void hear('former'));
  expect(ClientAuth.isLoggedIn()).toBe(true);
  act(() => void hear(ClientAuth.getToken()));
  expect(ClientAuth.isLoggedIn()).toBe(false);
});

describe('signing out', () => {
  const signInAs = async (email: string) => {
    const { result } = renderHook(() => ({ fetchUser: useFetchUser(), logOut: useLogOut() }), {
      wrapper,
    });
    const signIn = (token: string) => act(() => result.current.fetchUser({ token }));
    await signIn(await getToken(email));
    return { signIn, logOut: () => act(() => result.current.logOut()) };
  };

  test.each(['error', 'network'])(
    'ends the session here when the server answers with an %s',
    async (kind) => {
      jest.spyOn(Logger, 'error').mockImplementation();
      const { logOut } = await signInAs('demo@example.com');
      store.dispatch(setFeedFilter('recent'));
      await control('answers', { operation: 'logout', kind });
      await logOut();
      expect(store.getState().auth).toMatchObject({ token: null, user: null });
      expect(store.getState().settings.feedFilter).toBeUndefined();
      expect(userIdSelector(queryClient)).toBe(-1);
    },
  );

  test('ends two sessions at once', async () => {
    jest.spyOn(Logger, 'error').mockImplementation();
    const { result } = renderHook(
      () => ({ end: useEndServerSession(), fetchUser: useFetchUser() }),
      { wrapper },
    );
    const tokens = [await getToken('demo@example.com'), await getToken('demo@example.com')];
    await Promise.all(tokens.map(result.current.end));
    for (const token of tokens) await expect(result.current.fetchUser({ token })).rejects.toThrow();
  });

  test('does not sign out an account that signs in while the server is slow', async () => {
    jest.spyOn(Logger, 'error').mockImplementation();
    const { signIn, logOut } = await signInAs('demo@example.com');
    const token = await getToken('new@example.com');
    await control('answers', { operation: 'logout', kind: 'delay', ms: 300 });
    await Promise.all([logOut(), signIn(token)]);
    // The server must know the new session, too.
    await queryClient.query(GET_USER, { errorPolicy: 'all' });
    expect(store.getState().auth.user?.email).toBe('new@example.com');
  });
});
