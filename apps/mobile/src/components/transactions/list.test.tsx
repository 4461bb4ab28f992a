import { Logger } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { usePortfolioTransactionsOverviewContextValue } from '../../features/portfolio/transactions/use-portfolio-transactions';
import { connectSandbox, control, Providers } from '../../testing/application';
import { openList, openPortfolio } from './testing';
import { TransactionsContext } from './transactions-context';
import { usePortfolioTransactionList } from './use-transaction-list';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const isNewestFirst = (rows: readonly { timestamp: string }[]) =>
  rows.every(({ timestamp }, index) => timestamp <= (rows[index - 1]?.timestamp ?? timestamp));

test('the list loads to its end and contains every transaction once', async () => {
  const { list, readToEnd } = await openList(await openPortfolio());
  const { count } = list.current;
  expect(list.current.rows.length).toBeLessThan(count);
  expect(await readToEnd()).toHaveLength(count);
  expect(isNewestFirst(list.current.rows)).toBe(true);
  expect(list.current.sections[0]?.key).toMatch(/^[A-Z][a-z]+ \d{4}$/);

  expect(list.current.empty).toBe(true);
  act(() => list.current.fetchMore());
  expect(list.current.loading).toBe(false);
});

test('until the first page has arrived, the list counts as loading and not as empty', async () => {
  const uuid = await openPortfolio('Dividends');
  const isEmpty: boolean[] = [];
  const value = renderHook(() => usePortfolioTransactionsOverviewContextValue(uuid), {
    wrapper: Providers,
  });
  renderHook(
    () => {
      const [{ loading, sections }] = usePortfolioTransactionList(true);
      isEmpty.push(!loading && sections.length === 0);
    },
    {
      wrapper: ({ children }) => (
        <Providers>
          <TransactionsContext value={value.result.current}>{children}</TransactionsContext>
        </Providers>
      ),
    },
  );
  expect(isEmpty).not.toContain(true);
});

test('search and filter are combined, and reset when the list is left', async () => {
  const uuid = await openPortfolio();
  const overview = renderHook(() => usePortfolioTransactionsOverviewContextValue(uuid), {
    wrapper: Providers,
  }).result;
  const { list, unmount } = await openList(uuid);
  const newest = overview.current.list;

  // The answer to the filter arrives after the search has started.
  await control('answers', { operation: 'getDashboardTransactions', kind: 'delay', ms: 600 });
  act(() => list.current.choose('BUYING'));
  expect(list.current.selectedFilter).toBe('BUYING');
  act(() => list.current.type(' appl '));
  await waitFor(() => expect(list.current).toMatchObject({ search: ' appl ', filter: 'BUYING' }));
  expect(new Set(list.current.rows.map(({ isin }) => isin))).toEqual(new Set(['US0378331005']));
  expect(list.current.rows.map(({ transaction_type: type }) => type)).toEqual(['BUYING', 'BUYING']);

  act(() => list.current.type('nobody'));
  await waitFor(() => expect(list.current).toMatchObject({ search: 'nobody', rows: [] }));
  expect(overview.current.list).toBe(newest);

  unmount();
  await waitFor(() => expect(overview.current).toMatchObject({ search: '', filter: 'all' }));
  expect(overview.current.list).toHaveLength(newest.length);
});

test('a page that failed to load can be requested again', async () => {
  const { list, settle } = await openList(await openPortfolio());
  const { length } = list.current.rows;
  await control('answers', { operation: 'getDashboardTransactions', kind: 'network' });
  act(() => list.current.fetchMore());
  await settle();
  expect(list.current.rows).toHaveLength(length);

  act(() => list.current.retry?.());
  await settle();
  expect(list.current.rows.length).toBeGreaterThan(length);
  expect(list.current.retry).toBeUndefined();
});
