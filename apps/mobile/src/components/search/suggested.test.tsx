/*
 * Checks what is offered before the user types: recommended instruments, recent searches and top
 * movers. Recent searches are dispatched to the shared `store`, while hooks and screens are
 * rendered inside `Providers`. Only the mixing of gainers and losers is tested as a plain
 * function.
 */
import { TopMoversOrdering } from '@korvane/gql';
import { SearchSection, useTopMovers } from '@korvane/search';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useRecommendations } from '../../features/composer/pickers/instruments/use-recommendations';
import { addLastSearched } from '../../store/tracking-slice';
import { connectSandbox, control, Providers, Screens, store } from '../../testing/application';
import { GlobalSearch } from './GlobalSearch';
import { mixTopMovers } from './top-movers/mix-top-movers';
import { TopMovers } from './top-movers/TopMovers';

connectSandbox();

test('recommends the last searches first, without duplicates', async () => {
  const { result } = renderHook(() => useRecommendations(), { wrapper: Providers });
  // At least three are needed, so that `others` isn't empty and the order behind the first two is
  // checked as well.
  await waitFor(() => expect(result.current.length).toBeGreaterThan(2));
  const popular = result.current.map(({ symbol }) => symbol);
  const [first, second, ...others] = popular;
  act(() => {
    // Must not turn up in the result, which consists of instruments only.
    store.dispatch(addLastSearched({ __typename: 'Profile', id: 1 }));
    store.dispatch(addLastSearched({ __typename: 'Instrument', symbol: second }));
  });
  // If A, B, C were popular, B now leads and A, C follow. A second B further down would fail the
  // comparison.
  expect(result.current.map(({ symbol }) => symbol)).toEqual([second, first, ...others]);
  expect(result.current[0]).toMatchObject({ lastSearched: true });
});

/**
 * Defined outside the component, so each render passes the same array.
 */
const SECTIONS = [SearchSection.INSTRUMENTS];
const Picker = () => <GlobalSearch sections={SECTIONS} topCategories={[]} />;

test('shows recently searched profiles also where instruments are selected', async () => {
  const person = { __typename: 'Profile', id: 1, username: 'anna', first_name: 'Anna' };
  store.dispatch(addLastSearched(person));
  render(<Screens screens={[{ name: 'PICKER', component: Picker }]} />, { wrapper: Providers });
  await screen.findByText('@anna');
});

test.each([
  ['ABC', 'abc', 'AaBbCc'],
  ['AB', 'abc', 'AaBb'],
  ['ABC', 'a', 'AaBC'],
])('the gainers %s and the losers %s are shown as %s', (gainers, losers, expected) => {
  // Each letter stands for one instrument. With two gainers the loser `c` is dropped, while with a
  // single loser the gainers B and C follow without a partner.
  expect(mixTopMovers([...gainers], [...losers]).join('')).toBe(expected);
});

test('top movers show how much they have changed since the last close', async () => {
  // Set before the first request, so that the hook and the screen below work with the same time.
  await control('clock', { now: '2026-03-04T12:00:00Z' });
  const ordering = TopMoversOrdering.TOP_GAINERS;
  const { result } = renderHook(() => useTopMovers({ currency: 'EUR', limit: 3, ordering }), {
    wrapper: Providers,
  });
  await waitFor(() => expect(result.current.data).toHaveLength(3));
  const changes = result.current.data.map(({ instrument }) => {
    // A missing close becomes 0, and the division then gives `Infinity%` or `NaN%` instead of a
    // believable figure. With 110 now and 100 at the close, the text is `10.00%`.
    const [now = 0, close = 0] = [instrument?.lastValue?.value, instrument?.eodValue?.value];
    return `${((now / close - 1) * 100).toFixed(2)}%`;
  });
  render(<Screens screens={[{ name: 'MOVERS', component: TopMovers }]} />, { wrapper: Providers });
  const shown = await screen.findAllByTestId('TOGGLEABLE_RETURN');
  // The screen also shows losers, so the three gainers only have to be among the returns, in
  // whatever order.
  expect(shown.map(({ textContent }) => textContent)).toEqual(expect.arrayContaining(changes));
});
