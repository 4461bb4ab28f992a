/*
 * Runs the import as a user would: it fills in forms, makes the sandbox fail or delay chosen
 * operations through `control`, and checks the messages, the current route and the cached list of
 * portfolios. Some tests prepare a connection with direct requests through `connectBroker` and
 * open the screens afterwards. The last test calls the completion functions alone, without a form.
 * Spies are renewed for each test, while the store and the query client are shared objects of the
 * testing module.
 */
import { ConnectionFlow, ConnectionType } from '@korvane/gql';
import { GET_DASHBOARDS, getDashboards } from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { delay } from 'es-toolkit';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { PortfolioScreen } from '../portfolio/PortfolioScreen';
import { PortfolioSettingsScreen } from '../portfolio-settings/one/PortfolioSettingsScreen';
import { TransactionCreationStack } from '../transactions/form/TransactionCreationStack';
import {
  useCreationFlowCompletion,
  useReattachingFlowCompletion,
} from './completion/use-flow-completion';
import { PortfolioImportStack } from './navigation/PortfolioImportStack';

const { DASHBOARD_SETTINGS, MAIN, PORTFOLIO_IMPORT, TRANSACTION_CREATION } = ROUTE;
const IDS = TEST_IDS.DASHBOARD_SETTINGS;
const { BINANCE, WALLETS } = TEST_IDS.PORTFOLIO_IMPORT;

// Jest lifts this call above the imports, so the factory uses no imported name and requires the
// prompt only when it is asked for.
jest.mock('../portfolio/connection/load-connection-prompt', () => ({
  loadConnectionPrompt: async () => require('../portfolio/connection/ConnectionPrompt'),
}));

connectSandbox();
initConfirmation();
// `Logger.error` is silenced, but the spied toasts still run, because a spy without an
// implementation calls the original.
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
  jest.spyOn(Toast, 'success');
});
// This also takes back the clock and the visibility that `comeBackAfter` replaces, which would
// otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Tests that connect a broker first have signed in with the same address already. Signing in again
 * here keeps that connection, so the list contains it once the screens are shown.
 */
const open = async () => {
  await signIn('new@example.com');
  render(
    <Screens
      screens={[
        { name: MAIN.stack, component: PortfolioScreen },
        { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
        { name: DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, component: PortfolioSettingsScreen },
        { name: TRANSACTION_CREATION.stack, component: TransactionCreationStack },
      ]}
    />,
    { wrapper: Providers },
  );
};

/**
 * A change event replaces the whole value, so typing into a field again needs no clearing.
 */
const type = (id: string, value: string) =>
  fireEvent.change(screen.getByTestId(id), { target: { value } });

/** Waits for the only portfolio, and checks its name and positions. */
const expectPortfolio = async (name: string, holdings: string[]) => {
  await screen.findByText('Synchronization in progress');
  // The message appears only when the synchronization has ended, which can take longer than the
  // default limit of one second.
  await waitFor(() => expect(Toast.success).toHaveBeenCalled(), { timeout: 15_000 });
  for (const holding of holdings) await screen.findAllByText(holding);
  // Comparing the whole list of names also proves that no second portfolio was created.
  expect(getDashboards(queryClient).map((dashboard) => dashboard.name)).toEqual([name]);
};

test("a wallet's address creates a portfolio with the wallet's coins", async () => {
  await open();
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      screen: PORTFOLIO_IMPORT.WALLET_CONNECTION_FORM,
      params: { slug: 'metamask', name: 'MetaMask' },
    }),
  );
  await screen.findByTestId(WALLETS.CONNECTION_ADDRESS);
  // The button is looked up at each use, so a check never reads an element from an earlier render.
  const button = () => screen.getByTestId<HTMLButtonElement>(WALLETS.CONNECT_BUTTON);

  // An address that is too short must show the explanation and keep the button disabled.
  type(WALLETS.CONNECTION_ADDRESS, '0x0000');
  await screen.findByText(/couldn't verify the validity/);
  expect(button().ariaDisabled).toBe('true');

  // The spaces around the address must not prevent its recognition, as pasted text often has them.
  type(WALLETS.CONNECTION_ADDRESS, ' 0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52 ');
  expect((await screen.findByTestId(WALLETS.PREVIEW_WALLET)).textContent).toContain('Ethereum');
  fireEvent.click(button());
  await expectPortfolio('Metamask - ETH', ['Ethereum', 'Chainlink', 'Shiba Inu']);
  expect(Toast.error).not.toHaveBeenCalled();
});

test('invalid API keys can be corrected', async () => {
  await open();
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BINANCE_CONNECTION_FORM }));
  await screen.findByTestId(BINANCE.API_KEY_INPUT);
  type(BINANCE.API_KEY_INPUT, ' sandbox-key ');
  type(BINANCE.API_SECRET_INPUT, 'wrong');
  fireEvent.click(screen.getByTestId(BINANCE.CONTINUE_BUTTON));
  await waitFor(() =>
    expect(Toast.error).toHaveBeenCalledWith({ text: 'Your API-key or API-Secret is invalid.' }),
  );
  // Only the secret is typed again, so this also checks that the form keeps the key after a
  // refusal.
  type(BINANCE.API_SECRET_INPUT, 'sandbox-secret');
  fireEvent.click(screen.getByTestId(BINANCE.CONTINUE_BUTTON));
  await expectPortfolio('Binance', ['BNB', 'Solana', 'Cardano']);
  // The store and the cache are turned into one text, so the secret is found at whatever depth it
  // might have been kept.
  expect(JSON.stringify([store.getState(), queryClient.getCache().extract()])).not.toContain(
    'sandbox-secret',
  );
});

test('short failures of the server neither stop the import nor are reported as invalid keys', async () => {
  await open();
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BINANCE_CONNECTION_FORM }));
  await screen.findByTestId(BINANCE.API_KEY_INPUT);
  type(BINANCE.API_KEY_INPUT, 'sandbox-key');
  type(BINANCE.API_SECRET_INPUT, 'sandbox-secret');
  // With `done`, the operation is carried out although its answer gets lost. That is why the
  // portfolio exists after the first attempt, and why the second one is told that the connection
  // exists already.
  await control('answers', { operation: 'createBinanceConnection', kind: 'network', done: true });
  // This failure hits the question whether the connection is ready, which must be asked again
  // instead of ending the import.
  await control('answers', { operation: 'getAdapterConnection', kind: 'error' });
  const connect = async () => {
    // The button stays disabled for a moment after the message.
    const isBusy = () => screen.getByTestId(BINANCE.CONTINUE_BUTTON).getAttribute('aria-busy');
    await waitFor(() => expect(isBusy()).toBe('false'));
    fireEvent.click(screen.getByTestId(BINANCE.CONTINUE_BUTTON));
  };
  await connect();
  // No arguments means the general message. The one about invalid keys would have a `text`, and
  // would send users looking for a mistake they didn't make.
  await waitFor(() => expect(Toast.error).toHaveBeenCalledWith());
  await waitFor(() => expect(getDashboards(queryClient)).toMatchObject([{ is_sample: false }]));
  await connect();
  await waitFor(() =>
    expect(Toast.error).toHaveBeenLastCalledWith({ text: 'Such connection already exists.' }),
  );
  act(() => navigate(MAIN.stack));
  await screen.findByText('Synchronization in progress');
  // The next request for the list fails once, and the import still has to reach its message of
  // success.
  await control('answers', { operation: 'getDashboards', kind: 'error' });
  await expectPortfolio('Binance', ['BNB']);
  // Both messages belong to the two presses of the button, so the failures of
  // `getAdapterConnection` and `getDashboards` have shown none.
  expect(Toast.error).toHaveBeenCalledTimes(2);
});

test('the message about a finished import closes no form with typed values without a question', async () => {
  await open();
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BINANCE_CONNECTION_FORM }));
  await screen.findByTestId(BINANCE.API_KEY_INPUT);
  type(BINANCE.API_KEY_INPUT, 'sandbox-key');
  type(BINANCE.API_SECRET_INPUT, 'sandbox-secret');
  fireEvent.click(screen.getByTestId(BINANCE.CONTINUE_BUTTON));
  await screen.findByText('Synchronization in progress');
  // The form is opened while the import is still running, so the message arrives on top of a form
  // with a typed value.
  act(() => openTransactionForm(null, { category: 'stock' }));
  await screen.findByTestId(TEST_IDS.TRANSACTIONS_FORM.UNITS_FIELD);
  type(TEST_IDS.TRANSACTIONS_FORM.UNITS_FIELD, '7');

  await waitFor(() => expect(Toast.success).toHaveBeenCalled(), { timeout: 15_000 });
  // Calls the handler of the last message, as a press on it would. Without a handler nothing
  // happens here, and the next line fails because the question is missing.
  act(() => jest.mocked(Toast.success).mock.lastCall?.[0]?.onPress?.());
  // The main screen may open only after this answer, since the typed 7 would be lost.
  fireEvent.click(await screen.findByRole('button', { name: 'Discard input' }));
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe(MAIN.stack));
});

/** Sends the requests of a broker's web form, and of the application that waits for it. */
const connectBroker = async (flow_type: ConnectionFlow, connection_id?: number) => {
  const connection_type = ConnectionType.BITPANDA;
  const { data: form } = await queryClient.mutate<{ form: { uuid: string } }, object>(
    gql`mutation ($payload: CreateWebformInput!) { form: createAdapterWebform(payload: $payload) { uuid } }`,
    { variables: { payload: { connection_id, connection_type, flow_type } } },
  );
  // The login names the form by its `uuid`, so the form has to be created first.
  const { data: login } = await queryClient.mutate<{ connection: { id: number } }, object>(
    gql`mutation ($payload: LoginBitpandaInput!) { connection: loginBitpanda(payload: $payload) { id } }`,
    { variables: { payload: { api_key: 'sandbox-key', uuid: form?.form.uuid } } },
  );
  const id = login?.connection.id;
  // Asks without a pause until the connection is ready. An answer without data counts as ready,
  // which ends the loop instead of repeating it forever.
  for (let isReady = false; !isReady; ) {
    const { data } = await queryClient.query<{ connection: { is_ready: boolean } }, object>(
      gql`query ($id: Int!, $type: ConnectionType!) { connection: getAdapterConnection(id: $id, connection_type: $type) { id type is_ready } }`,
      { variables: { id, type: connection_type } },
    );
    isReady = data?.connection.is_ready ?? true;
  }
  // The number is needed to renew this connection, and to compare it with one of another type.
  return id;
};

/** Hides the page, and shows it again after the given milliseconds. */
const comeBackAfter = (absence: number) => {
  // The real clock is bound before `Date.now` is replaced. Otherwise the replacement would call
  // itself without end.
  const now = Date.now.bind(Date);
  const state = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const tell = () => act(() => void document.dispatchEvent(new Event('visibilitychange')));
  // The page is hidden at the real time and the clock is moved only afterwards, so the application
  // sees the whole absence between the two events.
  tell();
  state.mockReturnValue('visible');
  // The clock keeps running, only shifted: with 360,000 ms, each reading is six minutes ahead
  // until the mocks are restored.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + absence);
  tell();
};

test('an expired connection asks the user to renew it until that is done', async () => {
  await signIn('new@example.com');
  const id = await connectBroker(ConnectionFlow.CREATE);
  await open();
  await waitFor(() => expect(getDashboards(queryClient)).toMatchObject([{ is_sample: false }]));
  await control('connections/outdate');
  // Coming back after six minutes must be enough for the application to notice the outdated
  // connection, without any action by the user.
  comeBackAfter(6 * 60_000);
  await screen.findByText('Re-authorization required');
  // The default only satisfies the type for an empty list, as the wait above has made sure of an
  // entry.
  const [{ uuid } = { uuid: '' }] = getDashboards(queryClient);
  act(() => navigate(DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid }));
  await screen.findByTestId(IDS.DELETE_CONNECTION);
  expect(screen.queryByText('Active connection')).toBeNull();

  await connectBroker(ConnectionFlow.RENEW, id);
  // The renewal was made by direct requests, so the list must come from the server and not from
  // the cache.
  await act(() => queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' }));
  await screen.findByText('Active connection');
  await waitFor(() => expect(screen.queryByText('Re-authorization required')).toBeNull());
  // A renewal has to reuse the portfolio instead of adding another.
  expect(getDashboards(queryClient)).toHaveLength(1);
});

/**
 * The first press opens a question, and the second confirms it.
 */
const disconnect = async () => {
  fireEvent.click(await screen.findByTestId(IDS.DELETE_CONNECTION));
  fireEvent.click(await screen.findByText('Delete'));
};

test('a portfolio keeps its transactions when its connection is deleted', async () => {
  await signIn('new@example.com');
  await connectBroker(ConnectionFlow.CREATE);
  await open();
  await waitFor(() => expect(getDashboards(queryClient)).toHaveLength(1));
  const [{ uuid } = { uuid: '' }] = getDashboards(queryClient);
  act(() => navigate(DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid }));
  // This deletion really fails, so the message is expected and the connection remains for the
  // second attempt.
  await control('answers', { operation: 'deleteAdapterConnection', kind: 'error' });
  await disconnect();
  await waitFor(() => expect(Toast.error).toHaveBeenCalled());
  // Here the deletion is done and just the answer is lost. It has to end like a success, which is
  // why the count of messages below stays at one.
  await control('answers', { operation: 'deleteAdapterConnection', kind: 'network', done: true });
  await disconnect();
  await screen.findByText('No active connection');
  // The same `uuid` shows that the portfolio itself was kept, not replaced by a new one.
  expect(getDashboards(queryClient)).toMatchObject([{ uuid, is_sample: false }]);
  expect(Toast.error).toHaveBeenCalledTimes(1);
});

test('connections of different types with the same number aren’t confused', async () => {
  await signIn('new@example.com');
  const id = await connectBroker(ConnectionFlow.CREATE);
  const { data } = await queryClient.mutate<{ connection: { id: number } }, object>(
    gql`mutation ($payload: createBinanceConnectionInput!) { connection: createBinanceConnection(payload: $payload) { id } }`,
    { variables: { payload: { api_key: 'sandbox-key', api_secret: 'sandbox-secret' } } },
  );
  // The test depends on this: with different numbers, it couldn't show that the type is compared
  // too.
  expect(data?.connection.id).toBe(id);
  await open();
  const find = (name: string) => getDashboards(queryClient).find((one) => one.name === name);
  const expectTypes = (expected: unknown[]) =>
    waitFor(() =>
      expect(['Bitpanda', 'Binance'].map((name) => find(name)?.connection?.type)).toEqual(expected),
    );
  await expectTypes([ConnectionType.BITPANDA, ConnectionType.BINANCE]);
  const { uuid = '' } = find('Bitpanda') ?? {};
  act(() => navigate(DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid }));
  await disconnect();
  // `undefined` means that Bitpanda's portfolio is still listed but has no connection, while the
  // one with the same number keeps its own.
  await expectTypes([undefined, ConnectionType.BINANCE]);
});

// Each row gives the end of the title, whether the user leaves during the request, and the route
// expected at the end.
test.each([
  ['opens the portfolios', false, MAIN.stack],
  ['opens nothing once another screen is open', true, PORTFOLIO_IMPORT.BINANCE_CONNECTION_FORM],
])('a slow update of a connection %s', async (_, isLeft, expected) => {
  await signIn('new@example.com');
  await connectBroker(ConnectionFlow.CREATE);
  await open();
  await waitFor(() => expect(getDashboards(queryClient)).toMatchObject([{ is_sample: false }]));
  const [{ uuid } = { uuid: '' }] = getDashboards(queryClient);
  act(() => navigate(DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid }));
  // The delay of 300 ms leaves time to open another screen before the answer arrives.
  await control('answers', { operation: 'updateAdapterConnection', kind: 'delay', ms: 300 });
  fireEvent.click(await screen.findByRole('button', { name: 'Update connection' }));
  const { stack, BINANCE_CONNECTION_FORM } = PORTFOLIO_IMPORT;
  if (isLeft) act(() => navigate(stack, { screen: BINANCE_CONNECTION_FORM }));
  // The list is loaded again in both cases.
  const isSyncing = () => getDashboards(queryClient)[0]?.connection?.is_ready === false;
  await waitFor(() => expect(isSyncing()).toBe(true));
  // Gives an unwanted navigation time to happen. Without the pause, the second row could pass
  // before it.
  await act(() => delay(100));
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe(expected);
});

/**
 * The component reads this while rendering, so the test fills it in before `render`.
 */
const connected = { portfolioUUID: '' };
/**
 * Hooks run only inside a component, so `Connecting` hands their functions to the test through
 * this object.
 */
const flows = {} as Record<'create' | 'reattach', (uuid: string) => Promise<void>>;
const Connecting = () => {
  flows.create = useCreationFlowCompletion();
  flows.reattach = useReattachingFlowCompletion(connected);
  return null;
};
const Portfolios = () => null;

test('of several portfolios, the connected one is selected, unless the user has left', async () => {
  await signIn('private@example.com');
  const add = gql`mutation { dashboard: createDashboard(payload: { name: "Mine" }) { uuid } }`;
  const create = async () => {
    const { data } = await queryClient.mutate<{ dashboard: { uuid: string } }, object>(add);
    return data?.dashboard.uuid ?? '';
  };
  // The portfolios are created one after the other, so `created` is the last of the list. It has
  // no connection, so the creation flow finds it by its fallback to the last entry.
  const [filled, created] = [await create(), await create()];
  connected.portfolioUUID = filled;
  const screens = [
    { name: 'CONNECTING', component: Connecting },
    { name: MAIN.stack, component: Portfolios },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const getSelected = () => store.getState().dashboard.selected;
  await act(() => flows.reattach(filled));
  expect(getSelected()).toBe(filled);
  // The first flow has opened the main screen. Going back makes the connecting screen current
  // again, as the second flow selects nothing otherwise.
  act(() => navigationRef.current?.goBack());
  await act(() => flows.create(created));
  expect(getSelected()).toBe(created);

  // The second flow has left the connecting screen too, so the third must finish without changing
  // the selection.
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe(MAIN.stack);
  await act(() => flows.reattach(filled));
  expect(getSelected()).toBe(created);
});
