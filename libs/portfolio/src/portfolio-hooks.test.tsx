import { act, renderHook, waitFor } from '@testing-library/react';
import { updatePositionsValue } from './calculation/live-prices';
import { useIsConnectionSyncing } from './connection';
import { GET_DASHBOARDS } from './documents/dashboards';
import { PortfolioContextProvider, usePortfolioContext } from './portfolio-context';
import { defaultDashboardOverview } from './record/dashboard-overview';
import { defaultPosition } from './record/position';
import { getPartiallySoldPercent, getSoldPositionDaysHold } from './sold-positions';
import { setPortfolio } from './store/actions';
import {
  getDashboardKindById,
  getDashboardOverview,
  useDashboardOverviewField,
} from './store/cached-overview';
import { getDashboard } from './store/dashboard-state';
import { usePosition, usePositionOrder } from './store/selectors';
import { setUpPortfolioApi } from './testing/api';
import { SortingFilters } from './vocabulary/sorting';

const uuid = 'P';

test('hidden amounts leave only percentages, and viewers can’t show what the owner hides', () => {
  const { store, wrapper: Store } = setUpPortfolioApi(() => ({}));
  const { result } = renderHook(usePortfolioContext, {
    wrapper: ({ children }) => (
      <Store>
        <PortfolioContextProvider uuid={uuid}>{children}</PortfolioContextProvider>
      </Store>
    ),
  });
  const read = () => [result.current.covered, result.current.returnType];
  expect(read()).toEqual([false, 'absolute']);
  act(() => result.current.setCovered(true));
  expect(read()).toEqual([true, 'relative']);
  act(() => result.current.setCovered(false));
  expect(read()).toEqual([false, 'absolute']);

  act(() => void store.dispatch(setPortfolio({ uuid, is_covered: true })));
  act(() => result.current.setCovered(false));
  expect(read()).toEqual([true, 'relative']);
});

test('a live price renders its own row, and the list only if the order changes', () => {
  const { store, wrapper } = setUpPortfolioApi(() => ({}));
  const positions = ['A', 'B', 'C'].map((isin) => ({ ...defaultPosition, isin, units: 1 }));
  store.dispatch(setPortfolio({ uuid, positions }));
  const drawn: string[] = [];
  const { result } = renderHook(
    () => {
      drawn.push('list');
      return usePositionOrder(uuid, SortingFilters.total, 'all');
    },
    { wrapper },
  );
  for (const { isin } of positions) {
    renderHook(
      () => {
        drawn.push(isin);
        return usePosition(uuid, isin);
      },
      { wrapper },
    );
  }
  const quote = (isin: string, value: number) => {
    drawn.length = 0;
    const known = getDashboard(store.getState(), uuid).positions;
    const moved = updatePositionsValue(known, { isin, value }, 'EUR');
    act(() => void store.dispatch(setPortfolio({ uuid, positions: moved })));
    return [drawn.join(), result.current.join('')];
  };
  expect(quote('C', 30)).toEqual(['list,C', 'CAB']);
  expect(quote('C', 40)).toEqual(['C', 'CAB']);
  expect(quote('B', 35)).toEqual(['list,B', 'CBA']);
});

test('the overview of a portfolio follows the cache', async () => {
  const { queryClient, wrapper } = setUpPortfolioApi(() => ({}));
  const write = (name: string) =>
    queryClient.getCache().writeQuery({
      query: GET_DASHBOARDS,
      data: { dashboards: [{ ...defaultDashboardOverview, id: 3, name, uuid }] },
    });
  const { result } = renderHook(
    () => [
      useDashboardOverviewField(uuid, 'name'),
      useDashboardOverviewField('Q', 'tax_allowance'),
    ],
    { wrapper },
  );
  expect(result.current).toEqual(['', 0]);
  for (const name of ['Before', 'After']) {
    act(() => void write(name));
    await waitFor(() => expect(result.current).toEqual([name, 0]));
  }
  expect(getDashboardOverview(queryClient, uuid).name).toBe('After');
  expect([3, 4].map((id) => getDashboardKindById(queryClient, id))).toEqual(['MANUAL', undefined]);
});

test.each([
  ['no connection', null, null, [false, false, false]],
  [
    'a connection that is ready',
    { id: 1, is_ready: true },
    { id: 1, is_ready: true },
    [false, false, false],
  ],
  [
    'a connection that gets ready',
    { id: 1, is_ready: false },
    { id: 1, is_ready: true },
    [true, true, false],
  ],
  [
    'a connection that starts to load',
    { id: 1, is_ready: true },
    { id: 1, is_ready: false },
    [false, true, true],
  ],
])('knows whether to wait for data: %s', (_, first, later, expected) => {
  const { store, wrapper } = setUpPortfolioApi(() => ({}));
  const { rerender, result } = renderHook(
    (connection) => useIsConnectionSyncing(connection, uuid),
    { wrapper, initialProps: first },
  );
  const seen = [result.current];
  rerender(later);
  seen.push(result.current);
  act(() => void store.dispatch(setPortfolio({ uuid, loaded: true })));
  expect([...seen, result.current]).toEqual(expected);
});

test.each([
  ['2023-01-10', '2023-03-01', '50 tools:days'],
  // Not on the hour, because midnight counts as a date without a time, in whatever time zone.
  ['2023-01-10T08:20:00Z', '2023-01-10T13:20:00Z', '5 tools:hours'],
  ['2025-12-26T10:00:01', '2026-12-26T00:00:01', '365 tools:days'],
  ['2023-01-10', '2023-01-10', undefined],
  ['2023-01-09T20:00', '2023-01-10T06:00', '10 tools:hours'],
  // If no time was chosen, the form stores 10:00:01 or 00:00:01 in UTC, or 00:00:01 of the time zone.
  ['2023-01-09T10:00:01Z', '2023-01-10T00:00:01', '1 tools:days'],
  ['2023-01-10T09:15', '2023-01-10T00:00:01', undefined],
  ['2023-01-09T20:00', '2023-01-10', '1 tools:days'],
  ['2023-01-10T09:15', '2023-01-10T08:00', undefined],
])('describes the time from %s to %s as %s', (opened, closed, expected) => {
  expect(getSoldPositionDaysHold({ opened, closed }, (key) => key)).toBe(expected);
});

test('the share that was sold is measured by purchase price', () => {
  const position = { realized_gain_purchase_price: 250, unrealized_gain_purchase_price: 750 };
  expect(getPartiallySoldPercent(position, 'en')).toBe('25%');
});
