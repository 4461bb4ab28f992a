import type { TransactionFragment } from '@korvane/gql';
import {
  CREATE_TRANSACTION,
  getBaseDashboard,
  getDashboards,
  getTransactions,
  select,
  useCreateDashboard,
} from '@korvane/portfolio';
import { Logger, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  store,
} from '../../../../testing/application';
import { deleteEntryOnce } from '../../deletion/delete-once';
import {
  APPLE,
  book,
  handleLate,
  loseAnswer,
  openForm,
  openPortfolios,
  readTransactions,
  waitForList,
} from './testing';

connectSandbox();
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
});
afterEach(() => jest.restoreAllMocks());

const entry = { instrument: APPLE, units: '2', price: '100' };

/**
 * Opens a form whose transaction was stored, although neither the response nor a check confirmed
 * it.
 */
const openDoubtfulForm = async () => {
  await openPortfolios('private@example.com');
  const { result } = renderHook(() => useCreateDashboard(), { wrapper: Providers });
  await act(() => result.current({ name: 'Second', kind: 'MANUAL', broker: 'N/A' }));
  const [first, second] = getDashboards(queryClient).filter(({ id }) => id > 0);
  if (!first || !second) throw new Error('Two portfolios are needed.');
  store.dispatch(select(first.uuid));
  await act(() => store.dispatch(getBaseDashboard({ uuid: first.uuid })));

  const form = openForm(first.uuid);
  await form.enter(entry);
  await waitForList(first.uuid);
  loseAnswer('createTransaction');
  await control('answers', { operation: 'getDashboardTransactions', kind: 'network' });
  await form.save();
  expect(Toast.error).toHaveBeenCalledTimes(1);
  return { first, second, form };
};

/** Enters a purchase that another device has stored already. */
const openBesideEqual = async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard, uuid = '' } = portfolio ?? {};
  const equal = { dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', units: 2, price: 100 };
  const earlier = await book(equal, { fetchPolicy: 'no-cache' });
  const form = openForm(uuid);
  await form.enter({ ...entry, timestamp: Date.parse('2024-05-03T12:30Z') });
  return { uuid, earlier, form };
};

test('a transaction saved without a response appears after the form is closed', async () => {
  const { first, form } = await openDoubtfulForm();
  form.unmount();
  await waitFor(() =>
    expect(store.getState().dashboard.dashboards[first.uuid]?.positions).toContainEqual(
      expect.objectContaining({ isin: APPLE.symbol, units: 2 }),
    ),
  );
});

test('an error of the API after it has stored a transaction leads to no second one', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const uuid = portfolio?.uuid ?? '';
  const form = openForm(uuid);
  await form.enter(entry);
  await waitForList(uuid);
  await control('answers', { operation: 'createTransaction', kind: 'error', done: true });
  await control('answers', { operation: 'getDashboardTransactions', kind: 'network' });
  await form.save();
  expect(Toast.error).toHaveBeenCalledTimes(1);
  await form.save();
  expect(await readTransactions(uuid, APPLE.symbol)).toHaveLength(1);
});

test('saving again into another portfolio moves the transaction there', async () => {
  const { first, second, form } = await openDoubtfulForm();
  await form.enter({ dashboard: second.id, units: '3' });
  await form.save();
  expect(await readTransactions(first.uuid, APPLE.symbol)).toEqual([]);
  expect(await readTransactions(second.uuid)).toEqual([expect.objectContaining({ units: 3 })]);
});

test('a transaction that never arrived isn’t taken for an equal or a similar one', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const uuid = portfolio?.uuid ?? '';
  const earlier = openForm(uuid);
  await earlier.enter(entry);
  await earlier.save();
  const { dashboard = 0, timestamp } = earlier.getValues();
  earlier.unmount();
  // Similar ones that another device has stored, so that no list contains them yet.
  for (const difference of [{ units: 1 }, { price: 99 }, { timestamp: '2024-05-03T12:30:00Z' }]) {
    const payload = {
      dashboard,
      isin: APPLE.symbol,
      price: 100,
      price_currency: 'EUR',
      timestamp: new Date(timestamp).toISOString(),
      transaction_type: 'BUYING',
      units: 2,
      ...difference,
    };
    await queryClient.mutate(CREATE_TRANSACTION, {
      fetchPolicy: 'no-cache',
      variables: { payload },
    });
  }

  const form = openForm(uuid);
  await form.enter({ ...entry, timestamp });
  await control('answers', { operation: 'createTransaction', kind: 'network' });
  await form.save();
  expect(Toast.error).toHaveBeenCalledTimes(1);
  await form.save();
  expect(await readTransactions(uuid, APPLE.symbol)).toHaveLength(5);
});

const NETWORK = { operation: 'getDashboardTransactions', kind: 'network' };
const UNSURE = { text: expect.stringContaining('unclear whether this transaction was saved') };

test.each<[string, answer: object, lookUp: object | undefined, errors: unknown[], units: number[]]>(
  [
    ['was stored before an error', { done: true }, undefined, [], [2, 2]],
    ['wasn’t stored', {}, undefined, [undefined], [2, 3]],
    ['was stored, which is confirmed late', { done: true }, NETWORK, [UNSURE], [2, 3]],
    ['wasn’t stored, which is confirmed late', {}, NETWORK, [UNSURE], [2, 3]],
  ],
)(
  'a purchase that %s is booked once, beside an equal one of another device',
  async (_, answer, lookUp, errors, units) => {
    const { uuid, earlier, form } = await openBesideEqual();
    await waitForList(uuid);
    await control('answers', { operation: 'createTransaction', kind: 'error', ...answer });
    if (lookUp) await control('answers', lookUp);
    await form.save();
    expect(jest.mocked(Toast.error).mock.calls.flat()).toEqual(errors);
    if (errors.length > 0) {
      await form.enter({ units: '3' });
      await form.save();
    }
    const stored = await readTransactions(uuid, APPLE.symbol);
    expect(stored.map((one) => one.units).toSorted()).toEqual(units);
    expect(stored).toContainEqual(expect.objectContaining({ id: earlier, units: 2 }));
  },
);

test('if it is unknown whether an equal transaction is an earlier one, the user is told, and it stays', async () => {
  await control('answers', { operation: 'getDashboardTransactions', kind: 'delay', ms: 2000 });
  const { uuid, form } = await openBesideEqual();
  await control('answers', { operation: 'createTransaction', kind: 'error' });
  await form.save();
  expect(Toast.error).toHaveBeenCalledWith(UNSURE);
  await form.enter({ units: '3' });
  await form.save();
  expect(await readTransactions(uuid, APPLE.symbol)).toMatchObject([{ units: 3 }, { units: 2 }]);
});

test('without idempotency keys, the user is told that a purchase without an answer may be stored', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  jest.spyOn(queryClient, 'isRepeatable').mockReturnValue(false);
  const form = openForm(portfolio?.uuid ?? '');
  await form.enter(entry);
  await control('answers', { operation: 'createTransaction', kind: 'network' });
  await form.save();
  expect(Toast.error).toHaveBeenCalledWith(UNSURE);
});

test('a transaction is recognised on any page of the list', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard, uuid = '' } = portfolio ?? {};
  const later = { dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', units: 1, price: 100 };
  await book({ ...later, timestamp: '2024-06-03T12:30:00.000Z' });
  const ask = globalThis.fetch;
  // The API sends one transaction for each request.
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    const isList = String(options?.body).includes('"getDashboardTransactions"');
    const body = String(options?.body).replace('"variables":{', '"variables":{"limit":1,');
    return ask(address, isList ? { ...options, body } : options);
  });
  const form = openForm(uuid);
  await form.enter({ ...entry, timestamp: Date.parse('2024-05-03T12:30Z') });
  await control('answers', { operation: 'createTransaction', kind: 'error', done: true });
  await form.save();
  expect(Toast.error).not.toHaveBeenCalled();
});

test('only a transaction that another window has deleted is reported as deleted, and leaves the list', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const uuid = portfolio?.uuid ?? '';
  await act(() => store.dispatch(getTransactions({ uuid, offset: 0, limit: 9 })));
  const list = () => store.getState().dashboard.dashboards[uuid]?.transactions.list ?? [];
  const [transaction] = list() as TransactionFragment[];
  if (!transaction) throw new Error('There is nothing to change.');
  const form = openForm(uuid, { transaction });
  await form.enter({ units: '3' });
  await control('answers', { operation: 'updateTransaction', kind: 'error' });
  await form.save();
  expect(Toast.error).toHaveBeenLastCalledWith(undefined);
  await deleteEntryOnce(queryClient, transaction.id);
  await form.save();
  expect(Toast.error).toHaveBeenLastCalledWith({ text: expect.stringContaining('deleted') });
  await waitFor(() =>
    expect(list()).not.toContainEqual(expect.objectContaining({ id: transaction.id })),
  );
});

test.each([
  ['the same form', true, false],
  ['the same form after a correction has failed', true, true],
  ['another form', false, false],
])(
  'a first transaction that was deleted after a lost answer can be stored again in %s',
  async (_, isSame, isCorrected) => {
    await openPortfolios('new@example.com');
    const first = openForm(null);
    await first.enter(entry);
    const handle = handleLate();
    await first.save();
    await handle();
    if (isCorrected) {
      await control('answers', { operation: 'updateTransaction', kind: 'error' });
      await first.save();
      expect(Toast.error).toHaveBeenLastCalledWith(UNSURE);
    }
    const { uuid = '' } = getDashboards(queryClient).find(({ id }) => id > 0) ?? {};
    const [stored] = await readTransactions(uuid);
    await deleteEntryOnce(queryClient, stored?.id ?? 0);

    const form = isSame ? first : openForm(null);
    await form.enter(entry);
    await form.save();
    expect(await readTransactions(uuid)).toMatchObject([{ units: 2 }]);
  },
);

test('a server that handles both requests late stores one transaction', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const uuid = portfolio?.uuid ?? '';
  const form = openForm(uuid);
  await form.enter(entry);

  const ask = globalThis.fetch;
  let former: (() => Promise<unknown>) | undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    if (!String(options?.body).includes('"createTransaction"')) return ask(address, options);
    if (!former) {
      former = () => ask(address, { ...options, signal: undefined });
      throw new TypeError('Network request failed');
    }
    await former();
    return ask(address, options);
  });
  await form.save();
  expect(await readTransactions(uuid, APPLE.symbol)).toEqual([]);
  await form.enter({ units: '3' });
  await form.save();
  expect(await readTransactions(uuid, APPLE.symbol)).toEqual([
    expect.objectContaining({ units: 3 }),
  ]);
});
