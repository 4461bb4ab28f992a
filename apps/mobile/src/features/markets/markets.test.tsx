import { ClientAuth, GET_USER } from '@korvane/auth';
import { GET_TIMESERIES_QUERY } from '@korvane/instruments';
import { SHARE_WATCHLIST_MUTATION } from '@korvane/markets';
import { bindShareSheet } from '@korvane/sharing';
import { sleep } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import {
  connectSandbox,
  control,
  getToken,
  Providers,
  queryClient,
  Screens,
} from '../../testing/application';
import { MarketsStack } from './MarketsStack';
import { WatchlistItem } from './watchlist/WatchlistItem';

const { MARKETS } = ROUTE.MAIN;
type WatchlistItemProps = ComponentProps<typeof WatchlistItem>;
connectSandbox();

const Row = ({ route }: { route?: { params?: object } }) => (
  <WatchlistItem {...(route?.params as WatchlistItemProps)} />
);

const start = () =>
  render(<Screens screens={[{ name: MARKETS.stack, component: MarketsStack }]} />, {
    wrapper: Providers,
  });
const openShared = (code: string) => {
  start();
  act(() => navigate(MARKETS.stack, { screen: MARKETS.SHARED, params: { code }, initial: false }));
};
const findRows = () => screen.findAllByTestId('WATCHLIST_SCREEN_POSITION');

test("a guest sees an empty watchlist, and after a sign-in the user's own", async () => {
  start();
  await waitFor(() => expect(document.querySelector('[aria-busy]')).toBeNull());
  expect(screen.queryAllByTestId('WATCHLIST_SCREEN_POSITION')).toEqual([]);
  expect(screen.queryByTestId('ERROR_FALLBACK')).toBeNull();

  const token = await getToken('private@example.com');
  act(() => ClientAuth.saveToken(token));
  expect((await findRows()).map((row) => row.textContent)).toEqual([
    expect.stringContaining('Allianz'),
    expect.stringContaining('Apple'),
    expect.stringContaining('Bitcoin'),
    expect.stringContaining('Nestlé'),
  ]);
});

test('a shared watchlist shows its owner', async () => {
  const token = await getToken('private@example.com');
  const { data } = await queryClient.mutate(SHARE_WATCHLIST_MUTATION, {
    context: { headers: { Authorization: `Token ${token}` } },
  });
  openShared(data?.shared?.code ?? '');
  expect(await findRows()).toHaveLength(4);
  expect(screen.getByText('Henrik Lund')).toBeTruthy();
});

test('a shared link opens the watchlist', async () => {
  const open = jest.fn(async (_: { url: string; title: string }) => ({ success: true }));
  const unbind = bindShareSheet(open);
  const token = await getToken('private@example.com');
  act(() => ClientAuth.saveToken(token));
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
  await sleep(600);
  expect(open).toHaveBeenCalledTimes(1);
  unbind();
  const [{ url, title }] = open.mock.calls[0] ?? [{ url: '', title: '' }];
  expect(title).toMatch(/^Henrik's /);
  const response = await fetch(new URL(url).pathname);
  const code = /\/markets\/(\w+)/.exec(String(response.headers.get('location')))?.[1];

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
  const price = answer.data?.timeseries?.at(-1)?.value ?? 0;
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

test('an unknown code shows "not found", and a lost response shows a retry button', async () => {
  const operation = 'getSharedWatchlistItems';
  await control('answers', { operation, kind: 'network', times: 1 });
  openShared('unknown');
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  expect((await screen.findByTestId('NOT_FOUND_SCREEN')).textContent).toMatch('existing Watchlist');
});
