/*
 * Runs the whole web form against the sandbox, from the start of an attempt to the address that
 * ends it. Each flow is opened with a real attempt, filled in by label and button name, and judged
 * from outside: by the messages to the parent window, the toasts and the number of stored
 * connections. The tests share the store, the query client and the mocked parent, so the hooks
 * below set a token and clear the messages before each test.
 */
import { GET_CONNECTIONS, useCreateWebForm } from '@korvane/connections';
import { ConnectionFlow } from '@korvane/gql';
import { Toast } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { readNavigation } from '../components/web-view/frame-messages';
import { setToken } from '../store/auth-slice';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  store,
} from '../testing/application';
import { readAddress } from './address';
import { WebForm } from './WebForm';

// Just the loading is replaced. The toast that it resolves to is the real component.
jest.mock('../controls/Toast/load-sliding-toast', () => ({
  loadSlidingToast: async () => jest.requireActual('../controls/Toast/SlidingToast'),
}));
connectSandbox();

/** Stands for the application, which receives the messages of the page. */
const application = { postMessage: jest.fn() };
// The helpers below read navigation and usage events from the messages that arrive here.
Object.defineProperty(window, 'parent', { value: application });

// The spy still calls the real Toast.error. The tests that expect one connection at the end rely
// on this user starting with none.
beforeEach(async () => {
  application.postMessage.mockClear();
  jest.spyOn(Toast, 'error');
  store.dispatch(setToken(await getToken('new@example.com')));
});
afterEach(() => jest.restoreAllMocks());

const ENDS = {
  redirectUrl: 'https://korvane-web-form/callback',
  abortUrl: 'https://korvane-web-form/abort',
};
/**
 * The operation whose answer the Trade Republic test loses on purpose.
 */
const CONFIRMATION = 'confirm2FAByWebformTradeRepublic';
/**
 * Ends with the question mark, so that a query can be appended directly.
 */
const PATH = '/portfolio-import/connection/webform/w?';

/**
 * A renewal also names the connection that it renews. Without a flow, the attempt creates a new
 * one.
 */
type Attempt = { slug: string; flow?: ConnectionFlow; connectionId?: number };

/** Opens the page as the application does. */
const open = async (
  { flow = ConnectionFlow.CREATE, ...attempt }: Attempt,
  broker = attempt.slug,
) => {
  const cb = jest.fn();
  const { result } = renderHook(() => useCreateWebForm({ ...attempt, flow, cb }), {
    wrapper: Providers,
  });
  await act(() => result.current.start());
  const { uuid } = cb.mock.calls[0][0];
  // WebForm takes no props, so the address must be in place before it renders. The broker usually
  // equals the slug, but a test can pass another to get a mismatch.
  history.replaceState(null, '', PATH + new URLSearchParams({ ...ENDS, broker, uuid }));
  return render(<WebForm />);
};

/**
 * Waits for each label, so a call can directly follow a press that leads to another step. The
 * change replaces the whole text of a field.
 */
const type = async (texts: Record<string, string>) => {
  for (const [label, value] of Object.entries(texts)) {
    fireEvent.change(await screen.findByLabelText(label), { target: { value } });
  }
};
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Compares just the latest toast, so those of earlier attempts don't matter.
 */
const expectToast = (text: string) =>
  waitFor(() => expect(Toast.error).toHaveBeenLastCalledWith({ text }));
/** The addresses that the page has opened. */
const readEnds = () =>
  application.postMessage.mock.calls.flatMap(([message]) => readNavigation(message) ?? []);
/**
 * The list must hold exactly this address, so a page that has already left twice fails. The long
 * timeout leaves room for logins that take more than the default second.
 */
const expectEnd = (address: string) =>
  waitFor(() => expect(readEnds()).toEqual([address]), { timeout: 15_000 });
/**
 * Gives undefined if the query has no data, which fails the comparison with 1.
 */
const countConnections = async () =>
  (await queryClient.query(GET_CONNECTIONS)).data?.connections?.length;
/** The usage events that the page has sent to the application. */
const readEvents = () =>
  application.postMessage.mock.calls.flatMap(([message]) =>
    typeof message === 'string' ? [JSON.parse(message).payload.event] : [],
  );

test('connects Bitpanda with a key that has access to the account', async () => {
  await open({ slug: 'bitpanda' });
  await type({ 'API key': 'somebody-elses-key' });
  await press('Import');
  await expectToast(expect.stringContaining('does not have access rights'));
  await type({ 'API key': 'sandbox-key' });
  await press('Import');
  await expectEnd(ENDS.redirectUrl);
  expect(await countConnections()).toBe(1);
  expect(readEvents()).toEqual([
    'connectivity_bitpanda_started',
    'connectivity_bitpanda_login_error',
    'connectivity_bitpanda_login_continue_clicked',
  ]);
  // Both keys typed above end in "-key", so this proves that neither has reached the application
  // in a message.
  expect(JSON.stringify(application.postMessage.mock.calls)).not.toMatch(/-key/);
});

test('connects Scalable after the login was confirmed on another device', async () => {
  await open({ slug: 'scalable' });
  await type({ Email: 'nobody', Password: 'sandbox' });
  await press('Next');
  await screen.findByText(/The email address you entered is invalid/);
  // The password is still in the form after this error, so the email alone is corrected.
  await type({ Email: 'deny@example.com' });
  await press('Next');
  await screen.findByRole('timer');
  await expectToast('The login attempt was not confirmed in time. Please try again.');
  // The step with the timer has replaced the form, so both fields are typed again.
  await type({ Email: 'broken@example.com', Password: 'sandbox' });
  await press('Next');
  // A call without arguments is the general error message, which useSubmit shows for codes such as
  // UNEXPECTED_ERROR.
  await waitFor(() => expect(Toast.error).toHaveBeenLastCalledWith());
  await type({ Email: 'confirm@example.com' });
  await press('Next');
  await expectEnd(ENDS.redirectUrl);
  expect(await countConnections()).toBe(1);
});

test('connects Trade Republic with a code, and later without typing the stored credentials', async () => {
  const typeCode = async (code: string) => {
    await screen.findByRole('heading', { name: 'Enter the confirmation code' });
    // Each digit has a field of its own: "2468" puts 2 into "TAN 1" and 8 into "TAN 4".
    for (const [index, digit] of [...code].entries()) await type({ [`TAN ${index + 1}`]: digit });
    await press('Submit');
  };
  const { unmount } = await open({ slug: 'trade-republic' });
  await type({ 'Phone number': '0151 23', PIN: '1234' });
  await press('Next');
  await screen.findByText(/The phone number must have the following format/);
  await type({ 'Phone number': '0151 23456789' });
  fireEvent.click(screen.getByRole('checkbox', { name: 'Save PIN' }));
  await press('Next');
  await typeCode('0000');
  await expectToast(expect.stringContaining('Your TAN consists of 4 numbers'));
  // A refused code must not end the flow.
  expect(readEnds()).toEqual([]);
  // The wrong code has ended the login, so the form starts again.
  await typeCode('1111');
  await type({ 'Phone number': '0151 23456789', PIN: '1234' });
  fireEvent.click(screen.getByRole('checkbox', { name: 'Save PIN' }));
  await press('Next');
  // The sandbox carries out the next confirmation, but its answer is lost once. The flow must
  // still reach the final address.
  await control('answers', { operation: CONFIRMATION, kind: 'network', done: true, times: 1 });
  await typeCode('2468');
  await expectEnd(ENDS.redirectUrl);
  unmount();
  // Without this, the address of the first flow would still be in the list, and expectEnd accepts
  // just one.
  application.postMessage.mockClear();

  const { data } = await queryClient.query(GET_CONNECTIONS);
  const connectionId = data?.connections?.[0]?.id;
  await open({ slug: 'trade-republic', connectionId, flow: ConnectionFlow.RENEW });
  // The code is asked for without any typing, so the stored credentials have been used.
  await screen.findByRole('heading', { name: 'Enter the confirmation code' });
  // Going back must show the form. Trying the stored credentials again would lead straight to the
  // code.
  await press('Back');
  await type({ 'Phone number': '0151 23456789', PIN: '1234' });
  await press('Next');
  await typeCode('2468');
  await expectEnd(ENDS.redirectUrl);
  // The renewal has updated the connection and not added a second.
  expect(await countConnections()).toBe(1);
});

test.each([
  ['bitpanda', { 'API key': 'sandbox-key' }, 'Import', 'loginBitpanda'],
  ['scalable', { Email: 'known@example.com', Password: 'sandbox' }, 'Next', 'loginScalable'],
])('connects %s only once if the answer is lost', async (slug, login, name, operation) => {
  // Must be set before the login is sent. The server connects the broker, but the page gets a
  // network error instead of the answer.
  await control('answers', { operation, kind: 'network', done: true, times: 1 });
  await open({ slug });
  await type(login);
  await press(name);
  await expectEnd(ENDS.redirectUrl);
  expect(await countConnections()).toBe(1);
});

// The credentials are wrong on purpose: each attempt fails, so the form stays open for the next
// one.
test.each([
  ['scalable', { Email: 'nobody@example.com', Password: 'wrong' }, 'Save password'],
  ['trade-republic', { 'Phone number': '0151 23456789', PIN: '0000' }, 'Save PIN'],
])('%s stores the credentials only while that is chosen', async (slug, login, name) => {
  await open({ slug });
  await type(login);
  // Installed after the page has loaded, so that the record starts with the login attempts.
  const sending = jest.spyOn(globalThis, 'fetch');
  // The checkbox is pressed after each attempt. It is off for the first, on for the second and off
  // again for the third.
  for (const count of [1, 2, 3]) {
    await press('Next');
    await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(count));
    fireEvent.click(screen.getByRole('checkbox', { name }));
  }
  const sent = sending.mock.calls.map(([, options]) => JSON.parse(String(options?.body)).variables);
  // Requests without a payload are dropped, which leaves one entry for each attempt.
  expect(sent.flatMap(({ payload }) => payload ?? [])).toMatchObject([
    { save: false },
    { save: true },
    { save: false },
  ]);
});

test('an unknown form shows an error, and cancelling returns to the application', async () => {
  // The attempt belongs to Bitpanda, but the address names Scalable, so no matching form is found.
  await open({ slug: 'bitpanda' }, 'scalable');
  await screen.findByText('The form could not be loaded. Please try again.');
  await press('Cancel');
  await expectEnd(ENDS.abortUrl);
});

// The refused rows differ from an accepted address in one respect each, such as the scheme, the
// path or an added query. The page's own origin is accepted as well.
test.each([
  ['javascript:alert(1)//callback', false],
  ['http://example.com/callback', false],
  ['https://example.com/elsewhere', false],
  ['https://example.com/callback?next=1', false],
  ['callback', false],
  [`${location.origin}/callback`, true],
  ['https://korvane-web-form/callback', true],
])('accepts %s as the final address: %s', (redirectUrl, isAccepted) => {
  // The redirectUrl of the row comes last and so replaces the one from ENDS. The other parameters
  // stay valid, so the result depends on this address alone.
  const query = new URLSearchParams({ ...ENDS, uuid: '1', broker: 'bitpanda', redirectUrl });
  expect(Boolean(readAddress(PATH + query))).toBe(isAccepted);
});
