import { Analytics, getUserTimezone, Toast } from '@korvane/utils';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { navigationRef } from '../../../navigation/service';
import { connectSandbox, Providers, Screens, store } from '../../../testing/application';
import { SocialButtons } from './SocialButtons';

const { AUTH, MAIN, ONBOARDING } = ROUTE;

const log = jest.fn();
Analytics.use({ log, identify: async () => {} } as never);
const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);

const Buttons = () => <SocialButtons text="or" />;
const Empty = () => null;
const screens = [
  { name: AUTH.WELCOME, component: Buttons },
  { name: AUTH.LOGIN, component: Buttons },
  { name: AUTH.REGISTRATION, component: Empty },
  { name: MAIN.stack, component: Empty },
  { name: ONBOARDING.stack, component: Empty },
];

const open = (name: string) =>
  render(<Screens initialRouteName={name} screens={screens} />, { wrapper: Providers });

/** Presses the button of a test account on the provider's page, or closes the window. */
const openWindow = (person?: string) => {
  const page = { closed: !person, location: { href: 'about:blank' }, close() {} };
  jest.spyOn(window, 'open').mockImplementation((address) => {
    const choice = `${address}&${new URLSearchParams({ choice: person ?? '' })}`;
    // The provider redirects to the page that has opened it.
    const headers = { host: location.host };
    if (person)
      fetch(choice, { method: 'POST', headers }).then(({ headers }) => {
        page.location.href = headers.get('location') ?? '';
      });
    return page as never;
  });
};

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const labels = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

test('each screen shows its own main button first', () => {
  const { unmount } = open(AUTH.WELCOME);
  expect(labels()).toEqual([
    'Continue with Google',
    'Continue with Facebook',
    'Continue with email ',
  ]);
  fireEvent.click(screen.getByText(/email/));
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe(AUTH.REGISTRATION);
  unmount();
  open(AUTH.LOGIN);
  expect(labels()).toEqual(['Continue with Facebook', 'Continue with Google']);
});

test.each([
  ['newcomer@example.com', 'sign_up'],
  ['social@example.com', 'login'],
])('%s signs in with Google, which is logged as %s', async (email, event) => {
  const send = jest.spyOn(globalThis, 'fetch');
  openWindow(email);
  open(AUTH.WELCOME);
  fireEvent.click(screen.getByText(/Google/));
  await waitFor(() => expect(log).toHaveBeenCalled());
  const request = {
    body: expect.stringContaining('socialLogin'),
    headers: expect.objectContaining({ timezone: getUserTimezone(), referralcode: '' }),
  };
  expect(send).toHaveBeenCalledWith(expect.anything(), expect.objectContaining(request));
  expect(log).toHaveBeenCalledWith(event, { method: 'google', email, referral: '' });
  expect(store.getState().auth.user?.email).toBe(email);
});

test('closing the provider’s window shows no error', async () => {
  openWindow();
  open(AUTH.WELCOME);
  fireEvent.click(screen.getByText(/Google/));
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(window.open).toHaveBeenCalled();
  expect([toast.error.mock.calls, store.getState().auth.token]).toEqual([[], null]);
});
