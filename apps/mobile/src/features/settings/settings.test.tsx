import { ClientAuth, GET_USER, useIsLoggedIn } from '@korvane/auth';
import {
  GET_MY_PROFILE,
  GET_PROFILE_DETAILS,
  readMyBaseProfileFromCache,
  UPDATE_PROFILE,
} from '@korvane/profile';
import {
  GET_NOTIFICATION_SETTINGS,
  prefetchNotificationSettings,
  userLandingSelector,
} from '@korvane/settings';
import { Toast } from '@korvane/utils';
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import { updateUser } from '../../store/auth-slice';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  getToken,
  PASSWORD,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../testing/application';
import { useFetchUser } from '../auth/use-fetch-user';
import { SettingsStack } from './SettingsStack';

const { SETTINGS } = ROUTE;
const EMAIL = 'demo@example.com';

const Login = () => null;
const Application = () => (
  <Screens
    screens={[
      { name: ROUTE.AUTH.stack, component: Login },
      ...(useIsLoggedIn() ? [{ name: SETTINGS.stack, component: SettingsStack }] : []),
    ]}
  />
);

/** Loads the user like the application does at each start. */
const fetchUser = async () => {
  const { result } = renderHook(() => useFetchUser(), { wrapper: Providers });
  const token = ClientAuth.getToken() ?? (await getToken(EMAIL));
  await act(() => result.current({ token }));
};

type Screen = (typeof SETTINGS)[Exclude<keyof typeof SETTINGS, 'EMAIL_VERIFICATION' | 'stack'>];
const open = async (name: Screen) => {
  await fetchUser();
  render(<Application />, { wrapper: Providers });
  act(() => navigate(SETTINGS.stack, { screen: name }));
};

/** The DOM of a switch contains an input with the role. */
const find = (testId: string) => {
  const element = screen.getByTestId(testId);
  return within(element).queryByRole('switch') ?? element;
};
const press = (testId: string) => fireEvent.click(find(testId));
const pick = async (field: string, option: string) => {
  press(field);
  const sheet = () => screen.getByRole<HTMLElement>('dialog');
  await waitFor(() => expect(sheet().inert).toBe(false));
  fireEvent.click(screen.getByRole('menuitem', { name: option }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};
const fail = (operation: string) => act(() => control('answers', { operation, kind: 'error' }));
const delay = (operation: string, ms = 500) =>
  act(() => control('answers', { operation, kind: 'delay', ms }));

connectSandbox();
initConfirmation();
const error = jest.spyOn(Toast, 'error');
beforeEach(() => error.mockClear());

const { LANGUAGE_FIELD, LOCATION_FIELD, MAIN_FEED_LANGUAGE_FIELD, ENGLISH_INCLUDE_SWITCH } =
  TEST_IDS.PERSONAL_INFORMATION_SCREEN;

test('account settings change at once and persist; a refused change is undone', async () => {
  await open(SETTINGS.PERSONAL_INFORMATION);
  const variables = { username: 'clara.brandt' };
  await queryClient.query(GET_PROFILE_DETAILS, { fetchPolicy: 'network-only', variables });
  const read = () => {
    const { auth, settings } = store.getState();
    return [settings.locale, settings.feedLanguages, auth.user?.country?.code];
  };
  expect(read()).toEqual(['en', ['en'], 'DE']);

  await delay('updateUserLanguage');
  await pick(LANGUAGE_FIELD, '🇩🇪 German');
  await pick(LOCATION_FIELD, '🇦🇹 Austria');
  await pick(MAIN_FEED_LANGUAGE_FIELD, '🇫🇷 French');
  expect(read()).toEqual(['de', ['fr', 'en'], 'AT']);
  const { profile } = queryClient.readQuery({ query: GET_PROFILE_DETAILS, variables }) ?? {};
  expect(profile?.country?.code).toBe('AT');
  press(ENGLISH_INCLUDE_SWITCH);
  expect(read()).toEqual(['de', ['fr'], 'AT']);

  await fail('updateUserLanguage');
  await pick(LANGUAGE_FIELD, '🇮🇹 Italian');
  await waitFor(() => expect(error).toHaveBeenCalledTimes(1));
  expect(read()).toEqual(['de', ['fr'], 'AT']);
  await fetchUser();
  expect(read()).toEqual(['de', ['fr'], 'AT']);
});

test('the first tab is the last choice that the server has accepted', async () => {
  await open(SETTINGS.HOME_INDIVIDUALIZE);
  const { FEED, PORTFOLIO, WATCHLIST } = TEST_IDS.SUBSCRIPTION;
  const read = () => store.getState().auth.user?.landing;
  expect(read()).toBe('DASHBOARD');
  press(WATCHLIST);
  expect(read()).toBe('WATCHLIST');
  await waitFor(() => expect(userLandingSelector(queryClient)).toBe('WATCHLIST'));
  await fail('updaterUser');
  press(FEED);
  expect(read()).toBe('FEED');
  await waitFor(() => expect(error).toHaveBeenCalledTimes(1));
  expect(read()).toBe('WATCHLIST');
  await fetchUser();
  expect(read()).toBe('WATCHLIST');

  // The refusal of a choice doesn't undo the next one.
  await fail('updaterUser');
  press(FEED);
  press(PORTFOLIO);
  await waitFor(() => expect(userLandingSelector(queryClient)).toBe('DASHBOARD'));
  await act(async () => {});
  expect(read()).toBe('DASHBOARD');
});

test.each([
  [
    SETTINGS.NOTIFICATIONS,
    TEST_IDS.NOTIFICATION_SCREEN.MENTIONS_BUTTON,
    'updateNotificationSettings',
  ],
  [SETTINGS.SOCIAL_INDEX, TEST_IDS.SOCIAL_SCREEN.PRIVATE_CHECKBOX, 'updateProfile'],
] as const)('on %s a refused change is undone with an error', async (name, testId, operation) => {
  await open(name);
  await act(() => prefetchNotificationSettings({ client: queryClient, includePush: true }));
  const isChecked = () => {
    const element = find(testId);
    return element instanceof HTMLInputElement ? element.checked : element.ariaChecked === 'true';
  };
  const before = isChecked();
  await fail(operation);
  press(testId);
  await waitFor(() => expect(isChecked()).toBe(!before));
  await waitFor(() => expect(error).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(isChecked()).toBe(before));
});

test('notification settings that couldn’t be loaded aren’t shown as switched off', async () => {
  await fail('getNotificationSettings');
  await open(SETTINGS.NOTIFICATIONS);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryAllByRole('switch')).toEqual([]);
  fireEvent.click(retry);
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(7));
});

test('others see as much of the profile as the member has chosen', async () => {
  const { PRIVATE_CHECKBOX, PUBLIC_CHECKBOX } = TEST_IDS.SOCIAL_SCREEN;
  await open(SETTINGS.SOCIAL_INDEX);
  for (const choice of [PRIVATE_CHECKBOX, PUBLIC_CHECKBOX]) {
    press(choice);
    await waitFor(async () => {
      const { data } = await queryClient.query(GET_MY_PROFILE, { fetchPolicy: 'no-cache' });
      expect(data?.profile?.is_public).toBe(choice === PUBLIC_CHECKBOX);
    });
  }
});

test('a setting that is changed right before the sign-out is saved, even if it has to wait', async () => {
  const readSettings = async () => {
    const variables = { includePush: true };
    const options = { fetchPolicy: 'no-cache', variables } as const;
    return (await queryClient.query(GET_NOTIFICATION_SETTINGS, options)).data?.settings;
  };
  const { COMMENTS_BUTTON, MENTIONS_BUTTON } = TEST_IDS.NOTIFICATION_SCREEN;
  await open(SETTINGS.NOTIFICATIONS);
  const before = await readSettings();
  const late = { operation: 'updateNotificationSettings', kind: 'delay', ms: 2000, done: true };
  await control('answers', late);
  press(COMMENTS_BUTTON);
  press(MENTIONS_BUTTON);
  act(() => navigate(SETTINGS.stack, { screen: SETTINGS.INDEX }));
  press(TEST_IDS.SETTINGS_SCREEN.LOGOUT_BUTTON);
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
  await fetchUser();
  expect(await readSettings()).toMatchObject({
    comments: !before?.comments,
    mentions: !before?.mentions,
  });
});

test('a late answer doesn’t undo a new choice of the profile’s visibility', async () => {
  await open(SETTINGS.SOCIAL_INDEX);
  const isLate = { operation: 'getMyProfile', kind: 'delay', done: true, ms: 1000 };
  await control('answers', isLate);
  const older = queryClient.query(GET_MY_PROFILE, { fetchPolicy: 'network-only' });
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  press(TEST_IDS.SOCIAL_SCREEN.PRIVATE_CHECKBOX);
  await act(() => older);
  expect(readMyBaseProfileFromCache(queryClient)?.is_public).toBe(false);
});

test('the profile’s visibility can still be changed after another device has renamed the profile', async () => {
  await open(SETTINGS.SOCIAL_INDEX);
  const change = { username: 'clara.brandt', profile: { username: 'clara.new' } };
  await queryClient.mutate(UPDATE_PROFILE, { fetchPolicy: 'no-cache', variables: change });
  const tryAndExpect = async (profile: object) => {
    press(TEST_IDS.SOCIAL_SCREEN.PRIVATE_CHECKBOX);
    await waitFor(() => expect(readMyBaseProfileFromCache(queryClient)).toMatchObject(profile));
  };
  await tryAndExpect({ username: 'clara.new', is_public: true });
  await tryAndExpect({ is_public: false });
  expect(error).toHaveBeenCalledTimes(1);
});

test('a blocked member appears in the list, and can be unblocked', async () => {
  const { BLOCK_BUTTON, BLOCKING_USERS_SEARCH } = TEST_IDS.BLOCKED_USERS_SCREEN;
  const answer = async (name: string) => {
    fireEvent.click(await screen.findByRole('button', { name }));
    await waitFor(() => expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(false));
    press(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON);
  };
  await open(SETTINGS.SOCIAL_BLOCKED_USERS);
  await screen.findByText('@brunofalk');
  press(TEST_IDS.SETTINGS_SCREEN.BLOCKED_USERS.ADD_USER_CTA);
  const field = await screen.findByTestId(BLOCKING_USERS_SEARCH);
  fireEvent.change(field, { target: { value: 'clara.brandt' } });
  await screen.findByText('@clara.brandt');
  // Members can't block themselves.
  await waitFor(() => expect(screen.queryByTestId(BLOCK_BUTTON)).toBeNull());
  await screen.findByText('@clara.brandt');
  fireEvent.change(field, { target: { value: 'amelie.roux' } });
  await answer('Block @amelie.roux');
  await screen.findByRole('button', { name: 'unblock @amelie.roux' });

  act(() => navigate(SETTINGS.stack, { screen: SETTINGS.SOCIAL_BLOCKED_USERS }));
  await waitFor(() => expect(screen.queryByTestId(BLOCKING_USERS_SEARCH)).toBeNull());
  await answer('unblock @amelie.roux');
  await screen.findByRole('button', { name: 'Block @amelie.roux' });
});

test('a password that couldn’t be changed is reported, a wrong one beside its field', async () => {
  await open(SETTINGS.CHANGE_PASSWORD);
  const save = (current: string) => {
    const entries = { CURRENT: current, NEW: 'Spring2027!', REPEAT: 'Spring2027!' };
    for (const [field, value] of Object.entries(entries)) {
      const id = `SETTINGS_SCREEN_CHANGE_PASSWORD_${field}_PASSWORD_INPUT`;
      fireEvent.change(screen.getByTestId(id), { target: { value } });
    }
    press('SETTINGS_SCREEN_CHANGE_PASSWORD_CONFIRM_CTA');
  };
  save('wrong');
  await screen.findByText('Wrong password');
  expect(error).not.toHaveBeenCalled();
  await fail('changePassword');
  save(PASSWORD);
  await waitFor(() => expect(error).toHaveBeenCalledTimes(1));
});

test('a link for a new password goes to the present address, and ends the session', async () => {
  await open(SETTINGS.FORGOT_PASSWORD_FLOW);
  // Another device has changed it since this one has loaded the user.
  act(() => void store.dispatch(updateUser({ email: 'old@example.com' })));
  const button = 'FORGOT_PASSWORD_SCREEN_RESET_PASSWORD_BUTTON';
  await waitFor(() => expect(find(button).getAttribute('aria-disabled')).toBeNull());
  press(button);
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
  expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
    name: ROUTE.AUTH.stack,
    params: { screen: ROUTE.AUTH.INSTRUCTION, params: { email: EMAIL } },
  });
});

test('a late answer to the previous feedback doesn’t close the form of the next one', async () => {
  await open(SETTINGS.INDEX);
  const { FEEDBACK_INPUT, FEEDBACK_ACTION_BUTTON } = TEST_IDS.BOTTOM_SHEET;
  const write = async (value: string) => {
    press(TEST_IDS.SETTINGS_SCREEN.FEEDBACK_BUTTON);
    const input = await screen.findByTestId(FEEDBACK_INPUT);
    fireEvent.change(input, { target: { value } });
  };
  const success = jest.spyOn(Toast, 'success');
  await delay('createFeedback', 1500);
  await write('Lovely');
  press(FEEDBACK_ACTION_BUTTON);
  press(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_CLOSE);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await write('But slow');
  await waitFor(() => expect(success).toHaveBeenCalled(), { timeout: 3000 });
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByTestId<HTMLInputElement>(FEEDBACK_INPUT).value).toBe('But slow');
});

test('deleting the account requires a reason and a confirmation, and ends all sessions', async () => {
  await open(SETTINGS.PERSONAL_INFORMATION);
  const elsewhere = await getToken(EMAIL);
  const { FEEDBACK_INPUT, FEEDBACK_ACTION_BUTTON } = TEST_IDS.BOTTOM_SHEET;
  press(TEST_IDS.PERSONAL_INFORMATION_SCREEN.DELETE_ACCOUNT_BUTTON);
  press(FEEDBACK_ACTION_BUTTON);
  expect(screen.queryByText('This action can not be reverted')).toBeNull();
  fireEvent.change(screen.getByTestId(FEEDBACK_INPUT), { target: { value: 'Moved' } });
  press(FEEDBACK_ACTION_BUTTON);
  await waitFor(() => expect(screen.getAllByRole('dialog')).toHaveLength(1));
  press(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON);

  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('AUTH'));
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));

  act(() => ClientAuth.saveToken(elsewhere));
  await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
  expect(ClientAuth.isLoggedIn()).toBe(false);
});
