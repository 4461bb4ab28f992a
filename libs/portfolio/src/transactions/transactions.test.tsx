/*
 * Checks the transaction lists along two paths: the store action, whose pages are merged into the
 * dashboard record, and the hook, whose list lives in the query cache. `setUp` answers at once
 * from an array that tests may change between loads, while `setUpSlowApi` holds requests until a
 * test answers them, so that order and failure can be chosen. Both paths mix loaded rows with
 * splits made from `positions`, which is why the expected lists contain dates among the ids.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { act } from 'react';
import {
  type DashboardRecord,
  defaultDashboard,
  type TransactionRow,
} from '../record/dashboard-record';
import { getTransactions, setPortfolio } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioApi, setUpSlowApi } from '../testing/api';
import { createPosition } from '../testing/contents';
import { getGroupedTransactionSections, getOrderedTransactions } from './ordering';
import { formatRatio, formatToNonGroupingCurrency } from './texts';
import { useGetTransactionsCount, useTransactions } from './use-transactions';

const uuid = 'P';

/** One transaction a day, counted back from the end of the year. */
const createTransaction = (id: number) => ({
  __typename: 'Transaction',
  id,
  description: null,
  is_price_estimated: false,
  is_timestamp_estimated: false,
  isin: 'A',
  price: 1,
  security_name: 'Stock A',
  source: 'USER',
  costs: 0,
  taxes: 0,
  timestamp: new Date(Date.UTC(2024, 11, 31 - id, 12)).toISOString(),
  transaction_type: 'BUYING',
  units: 1,
  dashboard: 1,
  destination: null,
  costs_currency: 'EUR',
  price_currency: 'EUR',
  taxes_currency: 'EUR',
  instrument: null,
});

/**
 * The two splits lie on either side of the rows. With 40 rows the oldest is from 22 November, so
 * the December split is newer than the last row and is shown, while the one from June appears only
 * when splits alone are requested.
 */
const positions = [
  createPosition('US0378331005', 1, {
    name: 'Apple Inc.',
    splits: [
      { start_date: '2024-12-20', ratio: 4 },
      { start_date: '2024-06-01', ratio: 7 },
    ],
  }),
  createPosition('DE0007164600', 1, { name: 'SAP SE' }),
] as unknown as DashboardRecord['positions'];

/**
 * Ids equal the places in `all`, newest first, so slicing by offset and limit acts like paging on
 * a server. The filters are ignored in the answer; tests check them in `requests` instead.
 */
const setUp = (count = 40) => {
  const all = Array.from({ length: count }, (_, id) => createTransaction(id));
  const api = setUpPortfolioApi(({ operationName, variables }) => {
    const { offset, limit } = variables as { offset: number; limit: number };
    const __typename = 'TransactionListResponse';
    if (operationName === 'getTransactionsCount') {
      return { data: { getDashboardTransactions: { __typename, count: all.length } } };
    }
    const results = all.slice(offset, offset + limit);
    return { data: { transactions: { __typename, count: all.length, results } } };
  });
  api.store.dispatch(setPortfolio({ uuid, positions }));
  const load = async (request: Partial<Parameters<typeof getTransactions>[0]>) => {
    await api.store.dispatch(getTransactions({ uuid, offset: 0, limit: 15, ...request }));
    return getDashboard(api.store.getState(), uuid).transactions;
  };
  return { ...api, all, load };
};

/**
 * A split's id is the milliseconds of its date, so the date itself is easier to compare.
 */
const read = (rows: readonly TransactionRow[]) =>
  rows.map(({ id, transaction_type, timestamp }) =>
    transaction_type === 'SPLIT' ? timestamp : id,
  );
const range = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => from + index);

test('loads pages until one is empty, and adds the splits of the same time', async () => {
  const { all, load, requests } = setUp();
  expect(read((await load({})).list)).toEqual([...range(0, 15), '2024-12-20']);
  // The overview loads fewer rows of the same list.
  await load({ limit: 5 });
  await load({ limit: 15 });
  expect(read((await load({ offset: 15 })).list)).toEqual([...range(0, 30), '2024-12-20']);
  // Removing id 3 moves the later rows up by one place. Offset 30 now starts at id 31, and id 30
  // has slipped to place 29, which was already loaded. The list therefore lacks 30 but still has
  // 3, and the count falls to 39.
  all.splice(3, 1);
  const page = await load({ offset: 30 });
  expect(page).toMatchObject({ count: 39, offset: 30, empty: false, loading: false });
  expect(read(page.list)).toEqual([...range(0, 30), ...range(31, 40), '2024-12-20']);
  expect(await load({ offset: 45 })).toMatchObject({ empty: true });
  expect(requests).toHaveLength(6);
});

// ' appl inc ' is trimmed to 8 letters and lacks one letter of 'apple inc.', a difference of 1/8 =
// 0.125, which is within the tolerance of 0.2. 'de00071' is the beginning of an ISIN, so its
// difference is 0. The last two cases must send no request: a search without matches ends early,
// and splits come from the positions.
test.each([
  ['a name', { search: ' appl inc ' }, { isin__in: ['US0378331005'] }],
  ['a ticker', { search: 'de00071' }, { isin__in: ['DE0007164600'] }],
  ['a type', { filter: 'DIVIDEND' }, { transaction_type__in: ['DIVIDEND'] }],
  ['nothing that is there', { search: 'tesla' }, undefined],
  ['splits', { filter: 'SPLIT' }, undefined],
] as const)(
  'a search for %s sends only filters that the server knows',
  async (_, request, variables) => {
    const { load, requests } = setUp();
    const { list } = await load(request);
    expect(requests.map((sent) => sent.variables)).toEqual(
      variables ? [{ uuid, offset: 0, limit: 15, ...variables }] : [],
    );
    if (!variables) {
      // When only splits are wanted, their age doesn't matter, so the one from June is listed too.
      expect(read(list)).toEqual('filter' in request ? ['2024-12-20', '2024-06-01'] : []);
    }
  },
);

test('the list shows the last search, and can be loaded again after a failure', async () => {
  const { store, waiting } = setUpSlowApi();
  store.dispatch(setPortfolio({ uuid, positions }));
  const request = { uuid, offset: 0, limit: 5 };
  const loads = ['BUYING', 'SELLING'].map((filter) =>
    store.dispatch(getTransactions({ ...request, filter: filter as 'BUYING' })),
  );
  // Lets both loads get as far as their requests. Otherwise `waiting` could still be empty, `?.`
  // would skip the answers, and the loads would never end.
  await new Promise((resolve) => setTimeout(resolve));
  const answer = (id: number) => ({
    data: {
      transactions: {
        __typename: 'TransactionListResponse',
        count: 1,
        results: [createTransaction(id)],
      },
    },
  });
  // The answers arrive in reverse order. The late one for BUYING must not replace the list of
  // SELLING, which was requested last.
  waiting[1]?.answer(answer(2));
  waiting[0]?.answer(answer(1));
  await Promise.all(loads);
  const readPage = () => getDashboard(store.getState(), uuid).transactions;
  expect(readPage()).toMatchObject({ filter: 'SELLING', list: [{ id: 2 }], loading: false });

  // One transaction has no price, so the API leaves out the whole list.
  const errors = [{ message: 'failed', path: ['transactions', 'results', 3, 'price'] }];
  // Each failure must end the loading and keep the row that is already there. The request names no
  // filter, so that of the last request applies.
  for (const failure of [new Error('no network'), { data: { transactions: null }, errors }]) {
    const failing = store.dispatch(getTransactions(request));
    expect(readPage().loading).toBe(true);
    await new Promise((resolve) => setTimeout(resolve));
    // Answered requests stay in `waiting`, so the newest is the last.
    waiting.at(-1)?.answer(failure);
    await failing;
    expect(readPage()).toMatchObject({ list: [{ id: 2 }], loading: false });
  }
});

// The pages start at 0, 10 and 20, and the last has only 5 rows. `length` leaves out the split,
// although `transactions` contains it. The count is requested between the pages to show that its
// answer doesn't disturb the cached list.
test('a cached list grows page by page, and stays when its length is requested', async () => {
  const { wrapper } = setUp(25);
  const variables = { uuid, offset: 0, limit: 10, transaction_type__in: ['all'] };
  const { result } = renderHook(
    () => ({ count: useGetTransactionsCount(), ...useTransactions({ variables, positions }) }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.length).toBe(10));
  expect(await result.current.count(uuid)).toBe(25);
  for (const length of [20, 25]) {
    await act(() => result.current.fetchMore());
    await waitFor(() => expect(result.current.length).toBe(length));
  }
  expect(result.current.hasMore).toBe(false);
  expect(read(result.current.transactions)).toEqual([...range(0, 25), '2024-12-20']);
});

test('rows stay while another type is loading, but never under another portfolio', async () => {
  const { waiting, wrapper } = setUpSlowApi();
  const { result, rerender } = renderHook(
    (change: { uuid?: string; type?: string }) =>
      useTransactions({
        variables: {
          uuid: change.uuid ?? uuid,
          transaction_type__in: [change.type ?? 'BUYING'],
          limit: 1,
          offset: 0,
        },
        fetchPolicy: 'network-only',
      }),
    { initialProps: {}, wrapper },
  );
  // `count` is the number of requests sent so far. Waiting for it ensures that the answer goes to
  // the newest request and not to an earlier one.
  const answer = async (count: number, reply: object) => {
    await waitFor(() => expect(waiting).toHaveLength(count));
    await act(async () => waiting[count - 1]?.answer(reply as never));
  };
  const page = { __typename: 'TransactionListResponse', count: 9, results: [createTransaction(1)] };
  await answer(1, { data: { transactions: page } });
  await waitFor(() => expect(read(result.current.transactions)).toEqual([1]));
  expect(result.current.hasMore).toBe(true);

  rerender({ type: 'SELLING' });
  expect(read(result.current.transactions)).toEqual([1]);
  // A further page would leave a gap in the new list.
  expect(result.current.fetchMore()).toBeUndefined();
  await answer(2, { data: { transactions: { ...page, results: [createTransaction(2)] } } });
  await waitFor(() => expect(read(result.current.transactions)).toEqual([2]));

  // The new portfolio has no answer yet, so the rows of 'P' must vanish at once, and they must not
  // return when the request fails.
  rerender({ uuid: 'Q' });
  expect(result.current).toMatchObject({ transactions: [], initialLoading: true });
  await answer(3, new Error('no network'));
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current.transactions).toEqual([]);
});

// Ids 35 and 40 count back past the start of December, to 26 and 21 November. The second section
// takes its title from id 35, its newest row.
test('shows each row once, the newest first and grouped by month', () => {
  const rows = [40, 2, 1, 2, 35].map(createTransaction) as unknown as TransactionRow[];
  const ordered = getOrderedTransactions(rows);
  expect(read(ordered)).toEqual([1, 2, 35, 40]);
  expect(getGroupedTransactionSections(ordered)).toMatchObject([
    { key: 'December 2024', data: [{ id: 1 }, { id: 2 }] },
    { key: 'November 2024', title: rows[4]?.timestamp, data: [{ id: 35 }, { id: 40 }] },
  ]);
  expect(defaultDashboard.transactions.limit).toBe(5);
});

// Ratios up to 1 are inverted and rounded: 1 / 0.4 = 2.5 becomes 3, and 1 / 0.3 = 3.33 becomes 3
// as well.
test.each([
  [3, '3:1'],
  [1.5, '1.5:1'],
  [1, '1:1'],
  [0.4, '1:3'],
  [0.3, '1:3'],
])('formats a split of %s as %s', (ratio, text) => expect(formatRatio(ratio)).toBe(text));

test('numbers in forms keep every digit', () => {
  expect([undefined, 12345.6, 0.00012].map(formatToNonGroupingCurrency)).toEqual([
    '',
    '12345.6',
    '0.00012',
  ]);
});
