/*
 * Tests the markets tab against a sandbox whose clock, quotes and answers are steered through
 * `control`. Some tests start the whole stack and navigate as a user would; others mount a single
 * row or the instrument page with route params. Several expected figures are computed from the
 * sandbox's own answers, so that the views are checked against the data and against each other.
 * The tests share one store and one query client.
 */
import { ClientAuth, GET_USER } from '@korvane/auth';
import { GET_TIMESERIES_QUERY } from '@korvane/instruments';
import { ADD_WATCHLIST_ITEM_MUTATION, SHARE_WATCHLIST_MUTATION } from '@korvane/markets';
import { ReturnType } from '@korvane/settings';
import { bindShareSheet } from '@korvane/sharing';
import { sleep } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ROUTE } from '../../navigation/route';
import { goBack, navigate } from '../../navigation/service';
import { setSettings } from '../../store/settings-slice';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { InstrumentDetailsScreen } from '../instrument/InstrumentDetailsScreen';
import { SecurityEod } from '../profile/tabs/SecurityEod';
import { MarketsStack } from './MarketsStack';
import { WatchlistItem } from './watchlist/WatchlistItem';

const { MARKETS } = ROUTE.MAIN;
type WatchlistItemProps = ComponentProps<typeof WatchlistItem>;
connectSandbox();
// One test switches to relative returns, which would break later ones that expect amounts such as
// `€20.00`. `void` drops the dispatched action, because Jest accepts only a promise or nothing
// from a hook.
afterEach(() => void store.dispatch(setSettings({ returnType: ReturnType.ABSOLUTE })));

/**
 * Takes the row's props from the route, so that a test describes a row by `initialParams` alone.
 */
const Row = ({ route }: { route?: { params?: object } }) => (
  <WatchlistItem {...(route?.params as WatchlistItemProps)} />
);

const ProfileRow = ({ route }: { route?: { params?: object } }) => (
  <SecurityEod instrument={route?.params as ComponentProps<typeof SecurityEod>['instrument']} />
);

const start = () =>
  render(<Screens screens={[{ name: MARKETS.stack, component: MarketsStack }]} />, {
    wrapper: Providers,
  });
const openShared = (code: string) => {
  start();
  // `initial: false` keeps the stack's first screen below the shared one, as if the user had come
  // from there.
  act(() => navigate(MARKETS.stack, { screen: MARKETS.SHARED, params: { code }, initial: false }));
};
const findRows = () => screen.findAllByTestId('WATCHLIST_SCREEN_POSITION');

test("a guest sees an empty watchlist, and after a sign-in the user's own", async () => {
  start();
  await screen.findByText(/^You currently have no securities/);
  expect(screen.queryAllByTestId('WATCHLIST_SCREEN_POSITION')).toEqual([]);

  const token = await getToken('private@example.com');
  // The screen stays mounted during the sign-in, so the rows must arrive without a new start.
  act(() => ClientAuth.saveToken(token));
  expect((await findRows()).map((row) => row.textContent)).toEqual([
    expect.stringContaining('Allianz'),
    expect.stringContaining('Apple'),
    expect.stringContaining('Bitcoin'),
    expect.stringContaining('Nestlé'),
  ]);
});

/** Returns the code of a member's watchlist. */
const shareListOf = async (email: string) => {
  // The token is sent with this one request only, so the app itself isn't signed in as the member.
  const token = await getToken(email);
  const { data } = await queryClient.mutate(SHARE_WATCHLIST_MUTATION, {
    context: { headers: { Authorization: `Token ${token}` } },
  });
  return data?.shared?.code ?? '';
};

test('each shared watchlist shows its own owner, also while another one is open', async () => {
  const other = await shareListOf('demo@example.com');
  openShared(await shareListOf('private@example.com'));
  expect(await findRows()).toHaveLength(4);
  expect(screen.getByText('Henrik Lund')).toBeTruthy();

  // The second list fails at first. If it wrongly reused the rows of the first one, there would be
  // no retry button, since that appears only for an empty list.
  await control('answers', { operation: 'getSharedWatchlistItems', kind: 'network' });
  act(() => navigate(MARKETS.SHARED, { code: other }));
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Clara Brandt')).toBeTruthy();
  act(() => goBack());
  // The first screen stayed below the second, so its owner must be there at once, without waiting.
  expect(screen.queryByText('Clara Brandt')).toBeNull();
  expect(screen.getByText('Henrik Lund')).toBeTruthy();
});

test('a shared link opens the watchlist', async () => {
  const open = jest.fn(async (_: { url: string; title: string }) => ({ success: true }));
  const unbind = bindShareSheet(open);
  const token = await getToken('private@example.com');
  act(() => ClientAuth.saveToken(token));
  // Sharing reads the profile at the moment of the press without requesting it, so the user has to
  // be loaded before. The title needs the name.
  await queryClient.query(GET_USER, { fetchPolicy: 'network-only' });
  start();
  await findRows();
  const share = () => fireEvent.click(screen.getByRole('button', { name: 'Share watchlist' }));
  share();
  await waitFor(() => expect(open).toHaveBeenCalled());

  // If the user leaves the screen before the link is created, nothing is shared.
  await control('answers', { operation: 'createShortLink', kind: 'delay', ms: 300 });
  share();
  act(() => navigate(MARKETS.SHARED, { code: 'unknown' }));
  // The link is held back for 300 ms. After 600 ms a second share would have opened the sheet, so
  // a count of 1 shows that it was dropped.
  await sleep(600);
  expect(open).toHaveBeenCalledTimes(1);
  unbind();
  const [{ url, title }] = open.mock.calls[0] ?? [{ url: '', title: '' }];
  expect(title).toMatch(/^Henrik's /);
  const response = await fetch(new URL(url).pathname);
  // The short link redirects, and the code is the word after `/markets/` in the target:
  // `/markets/abc1` gives `abc1`.
  const code = /\/markets\/(\w+)/.exec(String(response.headers.get('location')))?.[1];

  // The shared list must open for a guest as well.
  act(() => ClientAuth.logout());
  act(() => navigate(MARKETS.SHARED, { code: code ?? '' }));
  expect(await screen.findByText('Henrik Lund')).toBeTruthy();
});

test("a bond is quoted in percent, whatever the user's currency is", async () => {
  // On a weekend, prices don't change.
  await control('clock', { now: '2026-05-09T10:00:00Z' });
  const symbol = 'DE0001102606';
  const answer = await queryClient.query(GET_TIMESERIES_QUERY, {
    variables: { currency: 'EUR', isin: symbol, period: 'intraday' },
  });
  // Without a series this is 0, for which a row shows no price, so the test can't pass on missing
  // data.
  const price = answer.data?.timeseries?.at(-1)?.value ?? 0;
  // Differs from the expected figure in both unit and amount: for a price of 100, the row is given
  // 110 dollars.
  const inDollars = { value: 1.1 * price, timestamp: '', currency: 'USD' };
  const initialParams = {
    ...{ category: 'bond', currency: 'USD', symbol },
    ...{ eodValue: inDollars, lastValue: inDollars },
  };
  render(<Screens screens={[{ name: 'ROW', component: Row, initialParams }]} />, {
    wrapper: Providers,
  });
  expect(await screen.findByText(`${price.toFixed(2)}%`)).toBeTruthy();
  expect(screen.queryByText(/\$/)).toBeNull();
});

/** The published price is 10 % above the last close. Bonds show the last price of their session. */
const PRICES = [
  ['IE00B4L5Y983', 'EUR', '€#'],
  ['ETH', 'EUR', '€#'],
  ['US78378X1072', 'EUR', '#'],
  ['DE0001102606', 'EUR', '#%'],
  ['US91282CJZ59', 'USD', '#%'],
] as const;

test('a price has the same unit and the same return of the day in the watchlist and on its page', async () => {
  await control('clock', { now: '2026-03-04T12:00:00Z' });
  await signIn('private@example.com');
  act(() => void store.dispatch(setSettings({ returnType: ReturnType.RELATIVE })));
  const expected: object[] = [];
  const closes: string[] = [];
  // One after the other, because the order of the additions decides the order of the rows, and
  // `expected` is compared by position.
  for (const [isin, currency, unit] of PRICES) {
    const variables = { currency, isin, period: 'intraday' };
    const { data } = await queryClient.query(GET_TIMESERIES_QUERY, { variables });
    const close = data?.eod?.value ?? 0;
    // A bond is expected at the last price of its series, the others at 1.1 times the close: a
    // close of 200 gives 220 and a change of `10.00%`.
    const price = unit === '#%' ? (data?.timeseries?.at(-1)?.value ?? 0) : 1.1 * close;
    // Quotes are published in euros here. For the bond in dollars the quote is just 50, while its
    // expected price comes from the series.
    await control('quotes', { isin, currency: 'EUR', value: currency === 'EUR' ? price : 50 });
    await queryClient.mutate(ADD_WATCHLIST_ITEM_MUTATION, { variables: { isin } });
    // The compared texts have no sign, so 95 after a close of 100 is expected as `5.00%`.
    const change = Math.abs((price / close - 1) * 100);
    closes.push(close.toFixed(2));
    expected.push({ unit, price: price.toFixed(2), change: `${change.toFixed(2)}%` });
  }
  // Splits a price into unit and digits: `€1,234.50` gives `€#` and `1234.50`, and `98.20%` gives
  // `#%` and `98.20`. Without the commas, the digits can be compared with the result of `toFixed`.
  const toFigures = (price: string | null | undefined, change: string | null | undefined) => ({
    unit: price?.replace(/[\d,.]+/, '#'),
    price: price?.replaceAll(/[^\d.]/g, ''),
    change,
  });

  const list = start();
  await waitFor(async () => {
    // The user already has other items, and the added ones come last.
    const rows = (await findRows()).slice(-PRICES.length);
    // The return lies beside the pressable part of the row, not in it, so it is looked up from the
    // parent.
    const figures = rows.map((row) =>
      toFigures(
        within(row).getByText(/^€?[\d,]+\.\d+%?$/).textContent,
        within(row.parentElement as HTMLElement).getByTestId('TOGGLEABLE_RETURN').textContent,
      ),
    );
    expect(figures).toEqual(expected);
  });
  list.unmount();

  for (const [place, [symbol]] of PRICES.entries()) {
    const initialParams = { symbol };
    const screens = [{ name: 'PAGE', component: InstrumentDetailsScreen, initialParams }];
    const page = render(<Screens screens={screens} />, { wrapper: Providers });
    const price = await screen.findByTestId('SECURITY_PRICE');
    await waitFor(() => {
      // The sign is only in the accessibility label, such as `+10.00%`; the text has the bare
      // figure, as in the list.
      const change = screen.getAllByLabelText(/^[+−][\d.]+%$/)[0]?.textContent;
      expect(toFigures(price.textContent, change)).toEqual(expected[place]);
      const lastClose = screen.getByTestId('SECURITY_DIVIDEND_KPI_close').textContent;
      expect(lastClose.replaceAll(/[^\d.]/g, '')).toBe(closes[place]);
    });
    page.unmount();
  }
});

// The last price is 110. A close of 90 gives €20.00; without a close, the first price of 100 is
// used and gives €10.00.
test.each([
  ['in the watchlist is compared with its last close', Row, 90, '€20.00'],
  ['on a profile is compared with its last close', ProfileRow, 90, '€20.00'],
  ['is compared with its first price on its first trading day', Row, undefined, '€10.00'],
])('a share %s', async (_, component, close, change) => {
  const toPrice = (value: number) => ({ value, timestamp: '', currency: 'EUR' });
  const [first, last] = [100, 110].map(toPrice);
  const initialParams = {
    ...{ category: 'stock', currency: 'EUR', symbol: 'NEW' },
    ...{ eodValue: close && toPrice(close), lastValue: last, timeSeries: [first, last] },
  };
  render(<Screens screens={[{ name: 'ROW', component, initialParams }]} />, {
    wrapper: Providers,
  });
  expect((await screen.findByTestId('TOGGLEABLE_RETURN')).textContent).toBe(change);
});

test.each([
  ['a lost response', 'network'],
  ['an error of the server', 'error'],
])('an unknown code shows "not found", and %s shows a retry button', async (_, kind) => {
  // The fault hits the first request. The retry then gets the server's own answer, a refusal,
  // which the screen shows as "not found".
  await control('answers', { operation: 'getSharedWatchlistItems', kind });
  openShared('unknown');
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  expect((await screen.findByTestId('NOT_FOUND_SCREEN')).textContent).toMatch('existing Watchlist');
});
