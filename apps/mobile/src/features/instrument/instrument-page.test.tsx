/*
 * Tests the instrument page, its dividends screen and its list of transactions against a sandbox
 * whose clock and answers are set through `control`. A test sets these up before it renders, then
 * acts through test ids and roles and waits for the result. The query client and the store are
 * shared with the application under test, which lets tests fill the cache, send mutations and read
 * the state directly.
 */
import {
  type InstrumentDetails,
  PricingContext,
  prefetchInstrumentDetails,
} from '@korvane/instruments';
import { CREATE_TRANSACTION, getDashboards, refreshPortfolios } from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { Analytics } from '@korvane/utils';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { delay } from 'es-toolkit';
import type { ReactNode } from 'react';
import { EmptyComponent } from '../../components/EmptyComponent';
import { GlobalBottomSheetProvider } from '../../components/sheets/GlobalBottomSheetProvider';
import { openList, openPortfolio } from '../../components/transactions/testing';
import { TransactionsContext } from '../../components/transactions/transactions-context';
import { NativeStack } from '../../navigation/NativeStack';
import { navigationRef } from '../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { InstrumentDividendsScreen } from './dividends/InstrumentDividendsScreen';
import { InstrumentDetailsScreen } from './InstrumentDetailsScreen';
import { useInstrumentTransactions } from './position/use-instrument-transactions';

connectSandbox();
// Puts `Analytics.log`, `queryClient.mutate` and `fetch` back, which would otherwise stay spied on
// in the tests that follow.
afterEach(() => jest.restoreAllMocks());

const APPLE = 'US0378331005';
/** On a Saturday, the page shows the last trading day. */
const NOW = '2026-03-07T14:30:00Z';
/**
 * Prefix of the test ids of the fields; what follows it is the name of the field.
 */
const FIELD = 'SECURITY_DIVIDEND_KPI_';

const CREATE_POST = gql`
  mutation ($payload: ActivityCreateInput!) {
    createActivity(payload: $payload) {
      code
    }
  }
`;

/**
 * Renders the page as the single screen of a stack, with the symbol as its route parameter.
 */
const openPage = (symbol: string) => {
  const screens = [
    { name: 'SECURITY_DETAILS', component: InstrumentDetailsScreen, initialParams: { symbol } },
  ];
  render(
    <NavigationContainer>
      <GlobalBottomSheetProvider>
        <NativeStack screens={screens} />
      </GlobalBottomSheetProvider>
    </NavigationContainer>,
    { wrapper: Providers },
  );
};

/**
 * Names of fields in the order in which the page shows them, since the arrays are compared with
 * their order.
 */
const SHARE = 'market_cap beta eps free_float p_e_ratio revenue ebitda free_cashflow';
const FUND = 'costs fund_volume asset_class distributing replication_method region country_based';
const BOND = 'coupon_rate maturity issue_date base_currency issuer duration';
const PARTS = ['Sectors', 'Regions', 'Biggest Positions'];

test.each([
  [
    'a share',
    APPLE,
    `symbol ticker open close ${SHARE}`,
    ['Information', 'Financials', 'Analyst ratings'],
  ],
  [
    'an ETF',
    'IE00B4L5Y983',
    `symbol ticker open close ${FUND}`,
    ['Information', 'Financials', ...PARTS],
  ],
  [
    'a fund with one price a day',
    'DE0009848119',
    'symbol',
    ['Information', 'Financials', ...PARTS],
  ],
  ['a bond', 'DE0001102606', `symbol open close ${BOND}`, ['Information', 'Financials']],
  [
    'a crypto currency',
    'BTC',
    'symbol rank market_cap dominance supply_max open close',
    ['Information', 'Financials'],
  ],
  ['an index', 'US78378X1072', 'symbol ticker open close', ['Financials']],
])('the page of %s shows the available fields only', async (_, symbol, fields, titles) => {
  // The clock has to be set before the page renders and asks for prices.
  await control('clock', { now: NOW });
  openPage(symbol);
  // Returns the names of the fields that have a text: `SECURITY_DIVIDEND_KPI_beta` becomes `beta`,
  // while a field with blank text gives an empty list, which `flatMap` drops.
  const read = () =>
    screen
      .queryAllByTestId(new RegExp(`^${FIELD}`))
      .flatMap(({ dataset, textContent }) =>
        textContent?.trim() ? (dataset.testid?.slice(FIELD.length) ?? []) : [],
      );
  await waitFor(() => expect(read()).toEqual(fields.split(' ')));
  const sections = screen.getAllByRole('heading', { level: 2 });
  // Compares the last headings only, so others further up the page don't matter. For an index that
  // is one heading, for a share three.
  expect(sections.map(({ textContent }) => textContent).slice(-titles.length)).toEqual(titles);
});

test('a bond in another currency shows its price range in percent, and its view is logged with a chart', async () => {
  const log = jest.spyOn(Analytics, 'log');
  openPage('US91282CJZ59');
  const span = await screen.findByText('52W span');
  // Both ends of the range must be percentages, as in `52W span91.2%99.8%`; a currency sign would
  // break the match.
  expect(span.parentElement?.textContent).toMatch(/^52W span[\d.]+%[\d.]+%$/);
  await waitFor(() =>
    expect(log).toHaveBeenCalledWith(
      Analytics.EVENTS.INSTRUMENT_VIEWED,
      expect.objectContaining({ category: 'bond', has_chart: true }),
    ),
  );
  // The wait above is satisfied by one matching call; this makes sure that the view wasn't logged
  // a second time, for instance with other data.
  expect(
    log.mock.calls.filter(([name]) => name === Analytics.EVENTS.INSTRUMENT_VIEWED),
  ).toHaveLength(1);
});

test('a guest who presses a button for members is asked to sign in, and no request is sent', async () => {
  const mutate = jest.spyOn(queryClient, 'mutate');
  openPage(APPLE);
  const bell = await screen.findByTestId('NOTIFICATION_BELL');
  const controls = [
    bell,
    await screen.findByTestId('INSTRUMENT_DETAILS_ADD_TRANSACTION'),
    await screen.findByTestId('BENCHMARKING_COMPARE_BUTTON'),
  ];
  // False without a dialog, as `undefined` isn't `false`, and also for a closed one that is still
  // in the document but inert.
  const isAsked = () => (screen.queryByRole('dialog') as HTMLElement | null)?.inert === false;
  // Views of guests are logged, too.
  await waitFor(() => expect(mutate).toHaveBeenCalled());
  // Forgets the logged view, so that the last check sees only the requests caused by the buttons.
  mutate.mockClear();
  // The sheet is closed after each press, otherwise the next button would find it open and pass
  // without having asked.
  for (const pressed of controls) {
    fireEvent.click(pressed);
    await waitFor(() => expect(isAsked()).toBe(true));
    expect(store.getState().helpers.redirect).toMatchObject({ name: 'SECURITY_DETAILS' });
    fireEvent.click(screen.getByTestId('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE'));
    expect(isAsked()).toBe(false);
  }
  expect(mutate).not.toHaveBeenCalled();
});

test('the cached name and price are shown at once, even if the details fail to load', async () => {
  const listed = { symbol: APPLE, currency: 'EUR', lang: 'de' };
  // Fills the cache before the failure is set up, so that the page has a name and a price to show.
  await prefetchInstrumentDetails({ client: queryClient, ...listed });
  await control('answers', { operation: 'getInstrumentDetails', kind: 'network' });
  openPage(APPLE);
  // Read without waiting, so the name and the price must be there in the first render.
  expect(screen.getByTestId('SECURITY_TITLE').textContent).toBe('Apple');
  expect(screen.getByTestId('SECURITY_PRICE').textContent).toMatch(/^€[1-9]/);
  // The failure applies to one answer: the second attempt brings the details.
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByTestId('fundamentals');
});

test("after a sign-in, the page shows the user's position", async () => {
  openPage(APPLE);
  await screen.findByTestId('fundamentals');
  // A guest has no portfolio tab, so finding it later proves that the open page reacted to the
  // sign-in.
  expect(screen.queryByTestId('SECURITY_PORTFOLIOTAB_SWITCHER')).toBeNull();
  await signIn('demo@example.com');
  await screen.findByTestId('SECURITY_PORTFOLIOTAB_SWITCHER');
  await screen.findByTestId('SHARE_ICON');
});

test('the selected tab stays selected when the portfolio tab is added before it', async () => {
  await openPortfolio();
  // Holds back the answer with the position until `resolve` is called, which fixes the order:
  // first the click, then the new tab.
  const { promise: isClicked, resolve } = Promise.withResolvers<void>();
  // Must be taken before the spy is set, or the mock would call itself.
  const ask = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    // Requests are told apart by the name of the operation in their body; all others pass at once.
    if (String(options?.body).includes('getDashboardPositionByInstrument')) await isClicked;
    return ask(url, options);
  });
  openPage('IE00B4L5Y983');
  const tab = await screen.findByTestId('SECURITY_DISCUSSIONTAB_SWITCHER');
  // Pages without a layout report their first position once.
  await act(() => delay(100));
  fireEvent.click(tab);
  // Makes sure that the portfolio tab wasn't there yet when the other one was selected.
  expect(screen.queryByTestId('SECURITY_PORTFOLIOTAB_SWITCHER')).toBeNull();
  resolve();
  await screen.findByTestId('SECURITY_PORTFOLIOTAB_SWITCHER');
  expect(tab.getAttribute('aria-selected')).toBe('true');
});

test('the discussion shows the member’s new post', async () => {
  await signIn('demo@example.com');
  openPage(APPLE);
  fireEvent.click(await screen.findByTestId('SECURITY_DISCUSSIONTAB_SWITCHER'));
  await screen.findAllByTestId('postItem');
  const payload = {
    activity_type: 'OPINION',
    description_delta: { ops: [{ insert: 'Worth its price\n' }] },
    isins: [APPLE],
  };
  await act(() => queryClient.mutate(CREATE_POST, { variables: { payload } }));
  // The new post has to be the first item, not just somewhere in the list.
  await waitFor(() =>
    expect(screen.getAllByTestId('postItem')[0]?.textContent).toContain('Worth its price'),
  );
});

test('below another screen, an instrument receives no prices', async () => {
  await openPortfolio();
  // Holds the listeners that are subscribed at the moment, so its size tells how many would
  // receive prices.
  const listeners = new Set();
  const pricing = {
    subscribe: (_: unknown, listener: unknown) => listeners.add(listener),
    unsubscribe: (listener: unknown) => listeners.delete(listener),
  };
  // `ABOVE` is pushed on top later, while the instrument stays in the stack below it.
  const screens = [
    {
      name: 'SECURITY_DETAILS',
      component: InstrumentDetailsScreen,
      initialParams: { symbol: APPLE },
    },
    { name: 'ABOVE', component: EmptyComponent },
  ];
  render(
    <PricingContext value={pricing as never}>
      <Screens screens={screens} />
    </PricingContext>,
    { wrapper: Providers },
  );
  fireEvent.click(await screen.findByTestId('SECURITY_DIVIDENDSTAB_SWITCHER'));
  // The chart, the position and the yield of the dividends.
  await waitFor(() => expect(listeners.size).toBeGreaterThanOrEqual(3));
  // Remembered to check that coming back restores as many listeners as there were, none lost and
  // none doubled.
  const { size } = listeners;
  act(() => navigationRef.current?.dispatch(StackActions.push('ABOVE')));
  await waitFor(() => expect(listeners.size).toBe(0));
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(listeners.size).toBe(size));
});

test('a position appears after a lost response, and stays visible while its first dividend is loaded', async () => {
  const isin = 'IE00B4L5Y983';
  const uuid = await openPortfolio();
  // The first answer with the position gets lost, so the tab can only come from another attempt.
  await control('answers', { operation: 'getDashboardPositionByInstrument', kind: 'network' });
  openPage(isin);
  const tab = await screen.findByTestId('SECURITY_PORTFOLIOTAB_SWITCHER');
  fireEvent.click(tab);
  const payload = {
    dashboard: getDashboards(queryClient).find((own) => own.uuid === uuid)?.id ?? 0,
    isin,
    price: 1,
    price_currency: 'EUR',
    timestamp: new Date().toISOString(),
    transaction_type: 'DIVIDEND',
    units: 5,
  };
  await queryClient.mutate(CREATE_TRANSACTION, { variables: { payload } });
  const context = { queryClient, dispatch: store.dispatch, getState: store.getState };
  // The mutation goes past the page, so the portfolio is refreshed explicitly.
  await act(() => refreshPortfolios([uuid], context));
  await screen.findByText('Received dividends');
  // The same element must still be in the document. A tab that was removed and added again would
  // be a new element, and this one detached.
  expect(tab.isConnected).toBe(true);
});

test('dividends have the day that entitles to them and the later one of the payment; the header of their year has its yield and growth', async () => {
  await control('clock', { now: NOW });
  const initialParams = { symbol: APPLE };
  const screens = [{ name: 'DIVIDENDS', component: InstrumentDividendsScreen, initialParams }];
  render(
    <NavigationContainer>
      <NativeStack screens={screens} />
    </NavigationContainer>,
    { wrapper: Providers },
  );
  // `getAllByTestId` throws while there are no headers, which makes `waitFor` try again.
  const [header, earlier] = await waitFor(() =>
    ['2025', '2024'].map(
      (year) =>
        screen
          .getAllByTestId('DIVIDENDS_YEAR_LIST_HEADER')
          .map(({ textContent }) => textContent)
          .find((text) => text.startsWith(year)) ?? '',
    ),
  );
  // Reads the numbers before a percent sign or after a euro sign: `0.4%4%€1.04` gives 0.4, 4 and
  // 1.04.
  const read = (text = '') => text.match(/[\d.]+(?=%)|(?<=€)[\d.]+/g)?.map(Number) ?? [];
  // The year is cut off first, as its digits would run into the number that follows.
  const [dividendYield, growth = 0, total = 0] = read(header?.slice(4));
  const payments = screen.getAllByTestId(/^DIVIDENDS_YEAR_LIST_ITEM_2025/);
  // Each payment shows two days without a year, so 2025 is added to make them comparable.
  const days = payments.map(({ textContent }) =>
    (textContent.match(/\d+\.? [A-Z][a-z]{2}/g) ?? []).map((day) => Date.parse(`${day} 2025`)),
  );
  // A missing day counts as 0 and fails the comparison, so every payment needs both days in this
  // order.
  expect(days.filter(([exDay = 0, payDay = 0]) => exDay < payDay)).toHaveLength(payments.length);
  const yields = payments.map(({ textContent }) => Number(/(\d\.\d+)%/.exec(textContent)?.[1]));
  // One digit allows a difference below 0.05, which leaves room for the rounding of the single
  // yields.
  expect(dividendYield).toBeCloseTo(
    yields.reduce((sum, part) => sum + part, 0),
    1,
  );
  // Takes the growth back out of the total: 1.04 after a growth of 4 percent gives 1, which must
  // be the total of 2024. `at(-1)` reads that total as the last number, whatever precedes it.
  expect(total / (1 + growth / 100)).toBeCloseTo(read(earlier?.slice(4)).at(-1) ?? 0, 2);
});

/**
 * The cast lets the test pass the symbol alone.
 */
const WORLD = { symbol: 'IE00B4L5Y983' } as InstrumentDetails;

/**
 * Calls the hook inside a component, as the list reads its transactions from the context.
 */
const WorldTransactions = ({ children }: { children: ReactNode }) => (
  <TransactionsContext value={useInstrumentTransactions({ instrument: WORLD, splits: [] })}>
    {children}
  </TransactionsContext>
);

test('all transactions of an instrument are listed once, and stay in place', async () => {
  const { comeBack, list, readToEnd } = await openList(await openPortfolio(), WorldTransactions);
  const ids = (await readToEnd()).map(({ id }) => id);
  const { count } = list.current;
  expect(count).toBeGreaterThan(45);
  // The first number shows that no transaction is missing, the second that none is repeated: 50
  // rows with one duplicate would give 50 and 49.
  expect([ids.length, new Set(ids).size]).toEqual([count, count]);
  // The list stays the same after one of its transactions was opened.
  await comeBack();
  expect(list.current.rows.map(({ id }) => id)).toEqual(ids);

  // The answer to the first choice arrives after that to the second one.
  await control('answers', { operation: 'getInstrumentTransactions', kind: 'delay', ms: 500 });
  act(() => list.current.choose('BUYING'));
  act(() => list.current.choose('SELLING'));
  // Longer than the delay of 500 ms, so the late answer has arrived before the check.
  await act(() => delay(1000));
  expect(list.current).toMatchObject({ loading: false, selectedFilter: 'SELLING' });
});
