import {
  ClientAuth,
  GET_USER,
  REGISTER_USER,
  SEND_RESET_PASSWORD_LINK,
  useIsLoggedIn,
  userIdSelector,
} from '@korvane/auth';
import { askSandbox } from '@korvane/testing/sandbox';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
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
import { SettingsStack } from '../settings/SettingsStack';
import { AuthStack } from './AuthStack';
import { useOnLogin } from './use-on-login';

const { AUTH, MAIN, ONBOARDING, SETTINGS } = ROUTE;
/** Long enough to do something else before the answer. */
const DELAY_MS = 1500;

let enter: ReturnType<typeof useOnLogin>;
const Empty = () => null;
const Application = () => {
  enter = useOnLogin();
  const forMembers = [
    { name: ONBOARDING.stack, component: Empty },
    { name: SETTINGS.stack, component: SettingsStack },
  ];
  const screens = [
    { name: AUTH.stack, component: AuthStack },
    { name: MAIN.stack, component: Empty },
    ...(useIsLoggedIn() ? forMembers : []),
  ];
  return <Screens screens={screens} />;
};

const signIn = async (email: string) => {
  const token = await getToken(email);
  await act(() => enter({ token }));
};
const press = async (testId: string) => {
  const button = await screen.findByTestId(testId);
  await act(async () => void fireEvent.click(button));
};
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });
const pause = (milliseconds: number) =>
  act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));

/** The parameters of the link in the last mail. */
const readMail = async () => {
  const mails = JSON.parse(await (await askSandbox('/sandbox/outbox')).text());
  return Object.fromEntries(new URL(mails.at(-1).link).searchParams);
};
const register = async () => {
  const payload = { email: 'mara@example.com', name: 'mara@example.com', password: PASSWORD };
  await queryClient.mutate(REGISTER_USER, { variables: { payload } });
  return readMail();
};

const { BOTTOM_SHEET_ACTION_BUTTON } = TEST_IDS.COMMON_BUTTONS;

/** What a person does before the late answer. */
const FLOWS = {
  async sendResetPasswordLink() {
    await signIn('demo@example.com');
    act(() => navigate(SETTINGS.stack, { screen: SETTINGS.FORGOT_PASSWORD_FLOW }));
    await press(TEST_IDS.FORGOT_PASSWORD_SCREEN.RESET_PASSWORD_BUTTON);
  },
  async deleteUser() {
    await signIn('demo@example.com');
    act(() => navigate(SETTINGS.stack, { screen: SETTINGS.PERSONAL_INFORMATION }));
    await press(TEST_IDS.PERSONAL_INFORMATION_SCREEN.DELETE_ACCOUNT_BUTTON);
    await type(TEST_IDS.BOTTOM_SHEET.FEEDBACK_INPUT, 'Moved');
    await press(TEST_IDS.BOTTOM_SHEET.FEEDBACK_ACTION_BUTTON);
    await waitFor(() => expect(screen.getAllByRole('dialog')).toHaveLength(1));
    await press(BOTTOM_SHEET_ACTION_BUTTON);
  },
  async verifyRegistration() {
    const params = await register();
    act(() => navigate(AUTH.stack, { screen: AUTH.VERIFICATION, params }));
  },
  async getToken() {
    act(() => navigate(AUTH.stack, { screen: AUTH.LOGIN }));
    await type(TEST_IDS.COMMON_INPUTS.EMAIL, 'demo@example.com');
    await type(TEST_IDS.COMMON_INPUTS.PASSWORD, PASSWORD);
    await press(TEST_IDS.LOGIN_SCREEN.LOGIN_BUTTON);
  },
  getUser: () => FLOWS.getToken(),
  async socialLogin() {
    const page = { closed: false, location: { href: 'about:blank' }, close() {} };
    jest.spyOn(window, 'open').mockImplementation((address) => {
      const headers = { host: location.host };
      fetch(`${address}&choice=social@example.com`, { method: 'POST', headers }).then((answer) => {
        page.location.href = answer.headers.get('location') ?? '';
      });
      return page as never;
    });
    act(() => navigate(AUTH.stack, { screen: AUTH.WELCOME }));
    fireEvent.click(await screen.findByText(/Google/));
  },
};

const toasts = { success: jest.spyOn(Toast, 'success'), error: jest.spyOn(Toast, 'error') };
const getRoute = () => navigationRef.current?.getCurrentRoute()?.name;

connectSandbox();
initConfirmation();
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Logger, 'error').mockImplementation();
  render(<Application />, { wrapper: Providers });
});

test.each(Object.keys(FLOWS) as (keyof typeof FLOWS)[])(
  'a late answer to %s changes nothing for a member who has signed in since',
  async (operation) => {
    const token = await getToken('private@example.com');
    const delay = { operation, kind: 'delay', ms: DELAY_MS, done: true };
    // The flows of members begin with a sign-in.
    await control('answers', delay);
    await FLOWS[operation]();
    await pause(300);
    await act(() => enter({ token }));
    const read = () => ({
      token: ClientAuth.getToken(),
      email: store.getState().auth.user?.email,
      id: userIdSelector(queryClient),
      route: getRoute(),
    });
    const before = read();
    expect(before).toMatchObject({ token, email: 'private@example.com', route: MAIN.stack });
    await pause(DELAY_MS + 500);
    expect(read()).toEqual(before);
    expect([toasts.success.mock.calls, toasts.error.mock.calls]).toEqual([[], []]);
  },
);

describe('in the same session', () => {
  const delay = (operation: string) =>
    control('answers', { operation, kind: 'delay', ms: DELAY_MS, done: true });

  test('a member who has left the request for a new password stays signed in', async () => {
    await delay('sendResetPasswordLink');
    await FLOWS.sendResetPasswordLink();
    act(() => navigate(MAIN.stack));
    await pause(DELAY_MS + 500);
    expect([ClientAuth.isLoggedIn(), getRoute()]).toEqual([true, MAIN.stack]);
  });

  test('a member who has left the link of another account stays signed in', async () => {
    const params = await register();
    await signIn('demo@example.com');
    await delay('verifyRegistration');
    act(() => navigate(AUTH.stack, { screen: AUTH.VERIFICATION, params }));
    await press(BOTTOM_SHEET_ACTION_BUTTON);
    await pause(300);
    act(() => navigate(MAIN.stack));
    await pause(DELAY_MS);
    expect([store.getState().auth.user?.email, getRoute()]).toEqual([
      'demo@example.com',
      MAIN.stack,
    ]);
  });

  const setPassword = async () => {
    const payload = { email: 'demo@example.com' };
    await queryClient.mutate(SEND_RESET_PASSWORD_LINK, { variables: { payload } });
    const params = await readMail();
    await delay('resetPassword');
    act(() => navigate(AUTH.stack, { screen: AUTH.RESET_PASSWORD, params }));
    for (const label of ['Enter your new password', 'Repeat your new password'])
      fireEvent.change(await screen.findByLabelText(label), { target: { value: 'Spring2027!' } });
    fireEvent.click(screen.getByRole('button', { name: 'Set password' }));
    await pause(300);
  };

  test('a guest who has left the form for a new password isn’t sent to the login', async () => {
    await setPassword();
    act(() => navigate(AUTH.stack, { screen: AUTH.WELCOME }));
    await pause(DELAY_MS);
    expect(getRoute()).toBe(AUTH.WELCOME);
  });

  test('a new password opens the login, although it has ended the member’s session', async () => {
    await signIn('demo@example.com');
    await setPassword();
    await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
    expect([ClientAuth.isLoggedIn(), getRoute()]).toEqual([false, AUTH.RESET_PASSWORD]);
    await waitFor(() => expect(getRoute()).toBe(AUTH.LOGIN), { timeout: 3000 });
  });

  test.each([
    ['when the member has left the settings', false],
    ['when another request was refused first', true],
  ])('a deleted account ends its session %s', async (_, isRefused) => {
    await delay('deleteUser');
    await FLOWS.deleteUser();
    await pause(300);
    act(() => navigate(MAIN.stack));
    if (isRefused) await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
    expect(ClientAuth.isLoggedIn()).toBe(!isRefused);
    await waitFor(() => expect(toasts.success).toHaveBeenCalledTimes(1), { timeout: 3000 });
    await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false), { timeout: 3000 });
    expect(getRoute()).toBe(AUTH.LOGIN);
    expect(store.getState().helpers.interruption).toBeUndefined();
  });
});
