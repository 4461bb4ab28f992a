import { act, renderHook, waitFor } from '@testing-library/react';
import { addLastSearched } from '../../store/tracking-slice';
import { connectSandbox, Providers, store } from '../../testing/application';
import { mixTopMovers } from './top-movers/mix-top-movers';
import { useRecommendations } from './use-recommendations';

connectSandbox();

test('what was looked for lately is recommended first, and nothing twice', async () => {
  const { result } = renderHook(() => useRecommendations(), { wrapper: Providers });
  await waitFor(() => expect(result.current.length).toBeGreaterThan(2));
  const popular = result.current.map(({ symbol }) => symbol);
  const [first, second, ...others] = popular;
  act(() => {
    store.dispatch(addLastSearched({ __typename: 'Profile', id: 1 }));
    store.dispatch(addLastSearched({ __typename: 'Instrument', symbol: second }));
  });
  expect(result.current.map(({ symbol }) => symbol)).toEqual([second, first, ...others]);
  expect(result.current[0]).toMatchObject({ lastSearched: true });
});

test.each([
  ['ABC', 'abc', 'AaBbCc'],
  ['AB', 'abc', 'AaBb'],
  ['ABC', 'a', 'AaBC'],
])('the gainers %s and the losers %s are shown as %s', (gainers, losers, expected) => {
  expect(mixTopMovers([...gainers], [...losers]).join('')).toBe(expected);
});
