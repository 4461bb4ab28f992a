import { FlanksConnectionFlow } from '@korvane/connections';
import { ConnectionFlow } from '@korvane/gql';
import {
  AGGREGATED,
  GET_DASHBOARDS,
  getDashboard,
  getDashboards,
  select,
} from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { askSandbox } from '@korvane/testing/sandbox';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigate, navigationRef, reset } from '../../navigation/service';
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
import { PortfolioImportStack } from './navigation/PortfolioImportStack';

const { MAIN, PORTFOLIO_IMPORT } = ROUTE;

jest.mock('../portfolio/connection/load-connection-prompt', () => ({
  loadConnectionPrompt: async () => require('../portfolio/connection/ConnectionPrompt'),
}));

/** Tries again without a pause. */
jest.mock('es-toolkit/function', () => {
  const tools = jest.requireActual('es-toolkit/function');
  return { ...tools, retry: (ask: () => unknown) => tools.retry(ask, 3) };
});

connectSandbox();
beforeEach(async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
  jest.spyOn(Toast, 'success');
  await signIn('new@example.com');
  // The test environment loads no scripts by their address.
  const script = document.createElement('script');
  script.text = await (await askSandbox('/plaid/link-initialize.js')).text();
  document.head.append(script);
  render(
    <Screens
      screens={[
        { name: MAIN.stack, component: PortfolioScreen },
        { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
      ]}
    />,
    { wrapper: Providers },
  );
});
afterEach(() => jest.restoreAllMocks());

const findFrame = () => screen.findByTitle<HTMLIFrameElement>(/^(Automatic Connection|Plaid)$/);

/**
 * Signs in to the page in the frame and presses its buttons. Returns the address it redirects to.
 */
const visitPage = async (user: string, ...presses: string[]) => {
  const { contentWindow, src } = await findFrame();
  const { pathname, search } = new URL(src);
  let next = '';
  for (const press of ['sign-in', ...presses]) {
    const body = JSON.stringify({ pin: '1234', press, user });
    // The page redirects to the host that it was opened from.
    const headers = { host: location.host };
    const answer = await askSandbox(pathname + search, { method: 'POST', headers, body });
    next = JSON.parse(await answer.text()).next;
  }
  return { source: contentWindow, url: new URL(next, src).href };
};

/** The same, and then follows the redirect. */
const visit = async (...steps: Parameters<typeof visitPage>) => {
  const { source, url } = await visitPage(...steps);
  const data = { type: 'navigate', url };
  await act(async () => {
    window.dispatchEvent(new MessageEvent('message', { data, source }));
  });
};

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

const choose = async (slug: string, way: string) => {
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.REVIEW, params: { slug } }),
  );
  fireEvent.click(await screen.findByTestId(`IMPORT_TYPE_${way}`));
};

const openBank = async () => {
  await choose('comdirect', 'OPENBANKING');
  await press('Continue');
};

/** How long a provider may take to prepare its data. */
const LONG = { timeout: 30_000 };
jest.setTimeout(2 * LONG.timeout);

const expectNames = (names: string[]) =>
  waitFor(() => expect(getDashboards(queryClient).map(({ name }) => name)).toEqual(names), LONG);

const expectPortfolios = async (names: string[]) => {
  await screen.findByText('Synchronization in progress');
  expect(getDashboards(queryClient).map(({ name }) => name)).toEqual(names);
  await waitFor(() => expect(Toast.success).toHaveBeenCalled(), LONG);
  expect(Toast.error).not.toHaveBeenCalled();
};

const connections: [way: string, slug: string, open: () => Promise<void>, name: string][] = [
  ['a bank', 'comdirect', openBank, 'Comdirect'],
  ['Flanks', 'degiro', () => choose('degiro', 'FLANKS'), 'DEGIRO'],
  ['Plaid', 'robinhood', () => choose('robinhood', 'PLAID'), 'Robinhood'],
];

test.each(connections)('an account at %s creates a portfolio', async (_, __, open, name) => {
  await open();
  await visit('investor', 'allow');
  await expectPortfolios([name]);
});

test('a portfolio appears when its data are ready, even if an older list is still on its way', async () => {
  await choose('robinhood', 'PLAID');
  await visit('investor', 'allow');
  const title = await screen.findByText('Synchronization in progress');
  await control('answers', { operation: 'getDashboards', kind: 'delay', done: true, ms: 5000 });
  const older = queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  await waitFor(() => expect(title.isConnected).toBe(false), LONG);
  await act(() => older);
});

test.each(connections)(
  'an account at %s is listed late, and its owner stays in the form that was opened since',
  async (_, __, open, name) => {
    await open();
    await findFrame();
    await control('answers', { operation: 'getDashboards', kind: 'delay', ms: 1000 });
    await visit('investor', 'allow');
    const form = PORTFOLIO_IMPORT.WALLET_CONNECTION_FORM;
    act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: form, params: { slug: 'metamask' } }));
    await expectNames([name]);
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe(form);
  },
);

test.each([
  ['FLANKS', 'degiro'],
  ['PLAID', 'robinhood'],
])('connecting through %s completes the onboarding, without a way back', async (way, slug) => {
  const params = { isOnboarding: true, screen: PORTFOLIO_IMPORT.REVIEW, params: { slug } };
  act(() => reset({ routes: [{ name: PORTFOLIO_IMPORT.stack, params }] }));
  fireEvent.click(await screen.findByTestId(`IMPORT_TYPE_${way}`));
  await visit('investor', 'allow');
  await screen.findByText('Synchronization in progress');
  await waitFor(() => expect(navigationRef.current?.canGoBack()).toBe(false));
});

test('the page of Plaid doesn’t cover the screen that the user has opened since', async () => {
  await control('answers', { operation: 'createLinkToken', kind: 'delay', ms: 300 });
  await choose('robinhood', 'PLAID');
  act(() => navigate(MAIN.stack));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.queryByTitle('Plaid')).toBeNull();
});

const lost: [operation: string, way: string, slug: string, name: string][] = [
  ['createFlanksConnection', 'FLANKS', 'degiro', 'DEGIRO'],
  ['createPlaidConnection', 'PLAID', 'robinhood', 'Robinhood'],
];

test.each(lost)(
  'the portfolio appears although the response of %s is lost',
  async (operation, way, slug, name) => {
    await choose(slug, way);
    await control('answers', { operation, kind: 'network', done: true, times: 1 });
    await control('answers', { operation: 'getDashboards', kind: 'network', times: 1 });
    await visit('investor', 'allow');
    await waitFor(() => expect(Toast.error).toHaveBeenCalled());
    await expectNames([name]);
  },
);

test("the portfolio appears if the user leaves the bank's page right after its last step", async () => {
  await openBank();
  await visitPage('investor', 'allow');
  act(() => navigate(MAIN.stack));
  await expectNames(['Comdirect']);
});

const refusals: [user: string, text: string][] = [
  ['locked', 'Your portfolio is updating. Please come back in a couple of minutes.'],
  [
    'broken',
    'Your bank is experiencing technical issues. Please try again in a couple of minutes.',
  ],
  ['blocked', 'Your online access is blocked. Please call your branch.'],
  ['lost', expect.stringContaining('manual upload')],
];

test.each(refusals)(
  'the user "%s" sees the error of the bank and returns to the import',
  async (user, text) => {
    await openBank();
    await visit(user);
    await screen.findByRole('button', { name: 'Continue' });
    await waitFor(() => expect(screen.queryByTitle('Automatic Connection')).toBeNull());
    expect(jest.mocked(Toast.error).mock.calls).toEqual([[{ text }]]);
  },
);

test('an account that Flanks has to check first shows a message and closes the import', async () => {
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      screen: PORTFOLIO_IMPORT.FLANKS_OAUTH_WEBVIEW,
      params: { payload: { slug: 'degiro', flow: FlanksConnectionFlow.CREATE } },
    }),
  );
  await visit('checked');
  await waitFor(() => expect(navigationRef.current?.canGoBack()).toBe(false));
  expect(Toast.error).toHaveBeenCalledWith({ text: expect.stringContaining('72') });
});

const CREATE = gql('mutation { dashboard: createDashboard(payload: { name: "Mine" }) { uuid } }');

test('if a bank has two accounts, the user chooses one for the existing portfolio', async () => {
  const { data } = await queryClient.mutate<{ dashboard: { uuid: string } }, never>(CREATE);
  const portfolioUUID = data?.dashboard.uuid;
  const params = { flow: ConnectionFlow.REATTACH, portfolioUUID };
  act(() =>
    navigate(PORTFOLIO_IMPORT.stack, {
      ...params,
      screen: PORTFOLIO_IMPORT.BROKER_SELECTION,
      params,
    }),
  );
  fireEvent.click(await screen.findByText('Sparkasse'));
  fireEvent.click(await screen.findByText('SPKXDEHH002'));
  await press('Confirm');
  await press('Continue');
  await visit('family', 'allow');

  const [first, second] = await screen.findAllByRole('radio');
  const isDisabled = () => screen.getByRole('button', { name: 'Import' }).ariaDisabled;
  expect(isDisabled()).toBe('true');
  fireEvent.click(second as HTMLElement);
  await press('Import');
  await waitFor(() => expect(store.getState().dashboard.selected).toBe(portfolioUUID));
  await screen.findByText('Synchronization in progress');
  const connected = getDashboards(queryClient).filter(({ connection }) => connection);
  expect(connected.map(({ uuid }) => uuid)).toEqual([portfolioUUID, expect.anything()]);
  expect(connected[0]?.connection?.extra).toMatchObject({ bic: 'SPKXDEHH002' });
  // The account that wasn't chosen gets a portfolio of its own.
  expect(connected[1]?.name).toBe(`Sparkasse ${first?.textContent}`);
  expect(Toast.error).not.toHaveBeenCalled();
});

test('two accounts are both part of the aggregated portfolio, and one sign-in renews both, also after a lost answer', async () => {
  await choose('robinhood', 'PLAID');
  await visit('family', 'allow');
  await screen.findByText('Synchronization in progress');
  act(() => void store.dispatch(select(AGGREGATED)));
  await screen.findByText(/^We are collecting your data from Robinhood .+, Robinhood /);
  await waitFor(() => expect(screen.queryByText(/^We are collecting/)).toBeNull(), LONG);
  const accounts = getDashboards(queryClient).filter(({ connection }) => connection);
  const getHeld = (uuid: string) =>
    getDashboard(store.getState(), uuid).positions.map(({ isin }) => isin);
  await waitFor(() => {
    const held = accounts.map(({ uuid }) => getHeld(uuid));
    expect(held).not.toContainEqual([]);
    expect(getHeld(AGGREGATED).toSorted()).toEqual([...new Set(held.flat())].toSorted());
  }, LONG);

  await control('connections/outdate', {});
  await act(() => queryClient.refetchQueries([GET_DASHBOARDS]));
  jest.mocked(Toast.success).mockClear();
  fireEvent.click(await screen.findByRole('button', { name: /^Re-authorization required/ }));
  await control('answers', { operation: 'getDashboards', kind: 'network' });
  await visit('family', 'allow');
  const toast = expect.objectContaining({ text: 'Connection successfully updated.' });
  await waitFor(
    () => expect(jest.mocked(Toast.success).mock.calls).toEqual(accounts.map(() => [toast])),
    LONG,
  );
  expect(screen.queryByText('Re-authorization required')).toBeNull();
  expect(Toast.error).not.toHaveBeenCalled();
}, 60_000);
