import {
  ClientAuth,
  GET_USER,
  REGISTER_USER,
  SEND_RESET_PASSWORD_LINK,
  useIsLoggedIn,
  userIdSelector,
} from '@korvane/auth';
import { askSandbox } from '@korvane/testing/sandbox';
import { Logger, sleep, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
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
  const find = () => screen.getByTestId(testId);
  await waitFor(() => expect(find().getAttribute('aria-disabled')).toBeNull());
  await act(async () => void fireEvent.click(find()));
};
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });

/**
 * Calls a function that sends an operation, and waits until the sandbox has executed it. Its answer
 * arrives when the returned function is called, which then gives the application time to react.
 */
const delayAnswer = async (operation: string, send: () => Promise<void>) => {
  const arrival = Promise.withResolvers<void>();
  let isExecuted = false;
  const sending = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await askSandbox(String(address), options);
    if (String(options?.body).includes(`"operationName":"${operation}"`)) {
      isExecuted = true;
      await arrival.promise;
    }
    return answer as never;
  });
  await send();
  await waitFor(() => expect(isExecuted).toBe(true));
  sending.mockRestore();
  return () => {
    arrival.resolve();
    return act(() => sleep(500));
  };
};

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
  jest.spyOn(Logger, 'error').mockImplementation();
  render(<Application />, { wrapper: Providers });
});

test.each(Object.keys(FLOWS) as (keyof typeof FLOWS)[])(
  'a late answer to %s changes nothing for a member who has signed in since',
  async (operation) => {
    const token = await getToken('private@example.com');
    const answer = await delayAnswer(operation, FLOWS[operation]);
    await act(() => enter({ token }));
    const read = () => ({
      token: ClientAuth.getToken(),
      email: store.getState().auth.user?.email,
      id: userIdSelector(queryClient),
      route: getRoute(),
    });
    const before = read();
    expect(before).toMatchObject({ token, email: 'private@example.com', route: MAIN.stack });
    await answer();
    expect(read()).toEqual(before);
    expect([toasts.success.mock.calls, toasts.error.mock.calls]).toEqual([[], []]);
  },
);

describe('in the same session', () => {
  test('a member who has left the request for a new password stays signed in', async () => {
    const answer = await delayAnswer('sendResetPasswordLink', FLOWS.sendResetPasswordLink);
    act(() => navigate(MAIN.stack));
    await answer();
    expect([ClientAuth.isLoggedIn(), getRoute()]).toEqual([true, MAIN.stack]);
  });

  test('a member who has left the link of another account stays signed in', async () => {
    const params = await register();
    await signIn('demo@example.com');
    const answer = await delayAnswer('verifyRegistration', () => {
      act(() => navigate(AUTH.stack, { screen: AUTH.VERIFICATION, params }));
      return press(BOTTOM_SHEET_ACTION_BUTTON);
    });
    act(() => navigate(MAIN.stack));
    await answer();
    expect([store.getState().auth.user?.email, getRoute()]).toEqual([
      'demo@example.com',
      MAIN.stack,
    ]);
  });

  const setPassword = async () => {
    const payload = { email: 'demo@example.com' };
    await queryClient.mutate(SEND_RESET_PASSWORD_LINK, { variables: { payload } });
    const params = await readMail();
    act(() => navigate(AUTH.stack, { screen: AUTH.RESET_PASSWORD, params }));
    for (const label of ['Enter your new password', 'Repeat your new password'])
      fireEvent.change(await screen.findByLabelText(label), { target: { value: 'Spring2027!' } });
    return delayAnswer('resetPassword', async () => {
      fireEvent.click(screen.getByRole('button', { name: 'Set password' }));
    });
  };

  test('a guest who has left the form for a new password isn’t sent to the login', async () => {
    const answer = await setPassword();
    act(() => navigate(AUTH.stack, { screen: AUTH.WELCOME }));
    await answer();
    expect(getRoute()).toBe(AUTH.WELCOME);
  });

  test('a new password opens the login, although it has ended the member’s session', async () => {
    await signIn('demo@example.com');
    const answer = await setPassword();
    await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
    expect([ClientAuth.isLoggedIn(), getRoute()]).toEqual([false, AUTH.RESET_PASSWORD]);
    await answer();
    await waitFor(() => expect(getRoute()).toBe(AUTH.LOGIN));
  });

  test.each([
    ['when the member has left the settings', false],
    ['when another request was refused first', true],
  ])('a deleted account ends its session %s', async (_, isRefused) => {
    const answer = await delayAnswer('deleteUser', FLOWS.deleteUser);
    act(() => navigate(MAIN.stack));
    if (isRefused) await act(() => queryClient.query(GET_USER, { errorPolicy: 'all' }));
    expect(ClientAuth.isLoggedIn()).toBe(!isRefused);
    await answer();
    await waitFor(() => expect(toasts.success).toHaveBeenCalledTimes(1));
    await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
    expect(getRoute()).toBe(AUTH.LOGIN);
    expect(store.getState().helpers.interruption).toBeUndefined();
  });
});
