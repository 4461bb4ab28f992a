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

/** Presses a person's button on the provider's page, or closes its window. */
const openWindow = (person?: string) => {
  const page = { closed: !person, location: { href: 'about:blank' }, close() {} };
  jest.spyOn(window, 'open').mockImplementation((address) => {
    const choice = `${address}&${new URLSearchParams({ choice: person ?? '' })}`;
    // The page leads back to where it was opened from.
    const headers = { host: location.host };
    if (person)
      fetch(choice, { method: 'POST', headers }).then(({ headers }) => {
        page.location.href = headers.get('location') ?? '';
      });
    return page as never;
  });
};

connectSandbox();
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

const labels = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

test('each screen leads with its own way in', () => {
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
])('%s comes in with Google, which counts as %s', async (email, event) => {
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

test('whoever closes the provider’s window hears nothing of it', async () => {
  openWindow();
  open(AUTH.WELCOME);
  fireEvent.click(screen.getByText(/Google/));
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(window.open).toHaveBeenCalled();
  expect([toast.error.mock.calls, store.getState().auth.token]).toEqual([[], null]);
});
