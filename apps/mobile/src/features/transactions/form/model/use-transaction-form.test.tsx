import {
  CREATE_TRANSACTION,
  GET_DASHBOARDS,
  getDashboards,
  isAggregated,
} from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { askSandbox } from '@korvane/testing/sandbox';
import { Logger, sleep } from '@korvane/utils';
import { act, waitFor } from '@testing-library/react';
import { connectSandbox, control, queryClient, store } from '../../../../testing/application';
import {
  APPLE,
  handleLate,
  loseAnswer,
  openForm,
  openPortfolios,
  readTransactions,
} from './testing';
import { SubmitOperation, type TransactionFormOptions } from './types';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const DELETION = gql('mutation ($uuid: String!) { deleteDashboard(uuid: $uuid) }');
/** Deletes a portfolio, while the application still shows it. */
const deleteElsewhere = (uuid = '') =>
  queryClient.mutate(DELETION, { variables: { uuid }, fetchPolicy: 'no-cache' });

test('values are stored and shown again for editing with all their digits', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const form = openForm(uuid, { defaultCategory: 'crypto' });
  const bitcoin = { symbol: 'BTC', category: 'crypto', short_name: 'Bitcoin' };
  const typed = { units: '123456789.12345678', price: '0.00000007', costs: '1.5', taxes: '0.25' };
  const timestamp = Date.parse('2024-05-03T14:30+02:00');
  const entry = { instrument: bitcoin, ...typed, description: 'Wallet', timestamp };
  await form.enter({ ...entry, price: '0,00000007' });
  await form.chooseCurrency('USD', 'price');
  await form.chooseCurrency('CHF', 'taxes');
  await form.save();

  const [stored] = await readTransactions(uuid, 'BTC');
  expect(stored).toMatchObject({
    ...{ units: 123456789.12345678, price: 7e-8, price_currency: 'USD' },
    ...{ costs: 1.5, costs_currency: 'EUR', taxes: 0.25, taxes_currency: 'CHF' },
    ...{ description: 'Wallet', timestamp: '2024-05-03T12:30:00.000Z' },
  });

  const change = openForm(uuid, { defaultCategory: 'crypto', transaction: stored });
  expect(change.getValues()).toMatchObject({
    ...entry,
    currencies: { price: 'USD', costs: 'EUR', taxes: 'CHF' },
  });
  await change.enter({ description: 'For later' });
  await change.save();
  const [changed] = await readTransactions(uuid, 'BTC');
  expect(changed).toEqual({ ...stored, description: 'For later' });
});

test('a transaction is added to the portfolio that was chosen on another tab', async () => {
  const [, first, second] = await openPortfolios('demo@example.com');
  const form = openForm(first?.uuid ?? '');
  await form.choosePortfolio(second?.uuid ?? '');
  await form.enter({ type: 'REWARD' });
  await form.enter({ instrument: APPLE, units: '7', price: '5' });
  await form.save();
  const [reward] = await readTransactions(second?.uuid ?? '', APPLE.symbol);
  expect(reward).toMatchObject({ transaction_type: 'REWARD', units: 7 });
});

test('another portfolio can be chosen after a second device has deleted that of the form', async () => {
  const all = await openPortfolios('demo@example.com');
  const [first, ...others] = all.filter(({ uuid }) => !isAggregated(uuid));
  const left = others.pop();
  const form = openForm(first?.uuid ?? '');
  await form.enter({ instrument: APPLE, units: '7', price: '5' });
  for (const portfolio of [first, ...others]) await deleteElsewhere(portfolio?.uuid);
  await form.save();
  await waitFor(() => expect(getDashboards(queryClient).length).toBeLessThan(all.length));
  expect(form.isShown('dashboard')).toBe(true);
  await form.save();
  expect(form.getState().errors.dashboard).toBeDefined();
  await form.enter({ dashboard: left?.id });
  await form.save();
  expect(await readTransactions(left?.uuid ?? '', APPLE.symbol)).toMatchObject([{ units: 7 }]);
});

test('a first transaction creates one portfolio and one transaction, even if responses are lost', async () => {
  await openPortfolios('new@example.com');
  const form = openForm(null);
  await form.enter({ instrument: APPLE, units: '2', price: '100' });

  // Neither the response nor the request that checks for the portfolio succeeds.
  loseAnswer('createDashboard');
  await control('answers', { operation: 'getDashboards', kind: 'error', times: 1 });
  await form.save();
  expect(form.getValues()).toMatchObject({ instrument: APPLE, units: '2', price: '100' });

  loseAnswer('createTransaction');
  await control('answers', { operation: 'getDashboardTransactions', kind: 'error', times: 1 });
  await form.save();
  await form.enter({ units: '3' });
  await form.save(SubmitOperation.SAVE, 2);
  await form.save();

  const { data } = await queryClient.query(GET_DASHBOARDS);
  const own = data?.dashboards?.filter(({ is_sample }) => !is_sample) ?? [];
  expect(own).toEqual([expect.objectContaining({ name: 'Individual', kind: 'MANUAL' })]);
  const uuid = own[0]?.uuid ?? '';
  expect(await readTransactions(uuid)).toEqual([expect.objectContaining({ units: 3, price: 100 })]);
  expect(store.getState().dashboard.selected).toBe(uuid);
});

const refuse = async () => {
  await control('answers', { operation: 'createTransaction', kind: 'error', status: 400 });
};

test.each<[string, () => unknown, entered: string[], stored: number[][]]>([
  ['was refused gets that of the next form', refuse, ['1', '2', '3'], [[2], [3]]],
  ['may still arrive gets no other one', handleLate, ['1', '2'], [[1], [2]]],
  ['may still arrive gets the same one once', handleLate, ['1', '1'], [[1]]],
])('a new portfolio whose first transaction %s', async (_, fail, entered, stored) => {
  await openPortfolios('new@example.com');
  const finish = await fail();
  for (const units of entered) {
    const form = openForm(null);
    await form.enter({ instrument: APPLE, units, price: '100' });
    await form.save();
    form.unmount();
  }
  if (typeof finish === 'function') await finish();
  const own = getDashboards(queryClient).filter(({ id, is_sample }) => id > 0 && !is_sample);
  const contents = await Promise.all(own.map(({ uuid }) => readTransactions(uuid)));
  expect(contents.map((list) => list.map(({ units }) => units))).toEqual(stored);
});

test('the price follows instrument, date and currency until the user types one', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const form = openForm(uuid, { instrument: APPLE });
  const waitForPrice = (former: string) =>
    waitFor(() => {
      expect(form.getValues().price).toMatch(/^\d+(\.\d+)?$/);
      expect(form.getValues().price).not.toBe(former);
    });
  await waitForPrice('');
  // Also for the next transaction on the same day.
  await form.enter({ units: '1' });
  await form.save(SubmitOperation.SAVE_AND_NEW);
  await waitForPrice('');
  const today = String(form.getValues().price);

  // The response for this date arrives after that for the next one.
  await control('answers', { operation: 'getPriceAt', kind: 'delay', ms: 150 });
  await form.enter({ timestamp: Date.parse('2022-01-03T15:00Z') });
  await form.enter({ timestamp: Date.parse('2023-01-03T15:00Z') });
  await waitForPrice(today);
  const then = form.getValues().price;
  await act(() => sleep(200));
  expect(form.getValues().price).toBe(then);
  await form.chooseCurrency('JPY', 'price');
  await waitForPrice(String(then));

  await form.enter({ price: '12,5' });
  await form.chooseCurrency('USD', 'price');
  await form.enter({ timestamp: Date.now() });
  await act(() => sleep(50));
  expect(form.getValues().price).toBe('12,5');
  await form.enter({ instrument: { ...APPLE, symbol: 'US5949181045' } });
  expect(form.getValues().price).toBeNull();
  expect(Logger.error).not.toHaveBeenCalled();

  // The price of a share isn't its dividend.
  await form.enter({ type: 'DIVIDEND' });
  await form.enter({ instrument: APPLE });
  await act(() => sleep(100));
  expect(form.getValues().price).toBe('');
});

const DOLLAR_BOND = {
  symbol: 'US91282CJZ59',
  category: 'bond' as const,
  short_name: 'United States 4 % 2034',
};
const EURO_BOND = { ...DOLLAR_BOND, symbol: 'ES0000012L78', short_name: 'Spain 3.55 % 2033' };

test.each<[string, Partial<TransactionFormOptions>, changes: Record<string, unknown>[]]>([
  ['a typed price', {}, [{ instrument: APPLE }, { price: '12,5' }]],
  ['a deleted price', {}, [{ instrument: APPLE }, { price: '13' }, { price: '' }]],
  ['a restored price', { draft: { instrument: APPLE, price: '12,5' } }, [{ units: '1' }]],
  [
    'the restored currency of a bond',
    { defaultCategory: 'bond', draft: { instrument: DOLLAR_BOND } },
    [{ nominalUnits: '1' }],
  ],
  [
    'the chosen currency of a bond',
    { defaultCategory: 'bond' },
    [{ instrument: DOLLAR_BOND }, { 'currencies.nominalUnits': 'CHF' }],
  ],
])('an answer that arrives late doesn’t replace %s', async (_, options, changes) => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const { promise: isEntered, resolve } = Promise.withResolvers<void>();
  const asked = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = (await askSandbox(String(address), init)) as unknown as Response;
    await isEntered;
    return answer;
  });
  const form = openForm(uuid, options);
  for (const change of changes) await form.enter(change);
  const entered = form.getValues();
  await act(() => sleep(50));
  resolve();
  await act(() => Promise.all(asked.mock.results.map(({ value }) => value)));
  await act(() => sleep(50));
  expect(form.getValues()).toEqual(entered);
});

test('the currency is that of the chosen bond, although the answer for the former one is late', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const form = openForm(uuid, { defaultCategory: 'bond' });
  const read = () => form.getValues().currencies.price;
  const { promise: isLate, resolve } = Promise.withResolvers<void>();
  const asked = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = (await askSandbox(String(address), init)) as unknown as Response;
    if (String(init?.body).includes(EURO_BOND.symbol)) await isLate;
    return answer;
  });
  await form.enter({ instrument: EURO_BOND });
  await form.enter({ instrument: DOLLAR_BOND });
  await waitFor(() => expect(read()).toBe('USD'));
  resolve();
  await act(() => Promise.all(asked.mock.results.map(({ value }) => value)));
  await act(() => sleep(50));
  expect(read()).toBe('USD');
});

test('bonds are stored in units of their nominal amount, at a percentage', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const bond = {
    symbol: 'US91282CJZ59',
    category: 'bond' as const,
    short_name: 'United States 4 % 2034',
  };
  const form = openForm(uuid, { defaultCategory: 'bond', instrument: bond });
  await waitFor(() => expect(form.getValues().currencies.price).toBe('USD'));
  await form.enter({ nominalUnits: '5001,1', relativePrice: '98,5' });
  expect(form.getState().amount).toBe('$4,926.08');
  await form.save(SubmitOperation.SAVE_AND_NEW);
  // The next transaction keeps the bond and its currency.
  const currencies = { nominalUnits: 'USD', price: 'USD' };
  expect(form.getValues()).toMatchObject({ instrument: bond, nominalUnits: '', currencies });

  const [stored] = await readTransactions(uuid);
  expect(stored).toMatchObject({ units: 50.011, price: 98.5, price_currency: 'USD' });
  const change = openForm(uuid, { defaultCategory: 'bond', transaction: stored });
  const values = { nominalUnits: '5001.1', relativePrice: '98.5', currencies };
  expect(change.getValues()).toMatchObject(values);

  await form.enter({ relativePrice: '98,5' });
  await form.enter({ instrument: { ...bond, symbol: 'ES0000012L78' } });
  expect(form.getValues().relativePrice).toBeNull();
  // A coupon is one amount, regardless of the units.
  await form.enter({ type: 'COUPON' });
  for (const price of ['20', '30']) {
    await form.enter({ instrument: bond, price });
    expect(form.getState().amount).toContain(`${price}.00`);
    await form.save(SubmitOperation.SAVE_AND_NEW);
  }
});

test('a bond with a par value of 1,000 is stored once, with its full nominal amount', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const spanish = {
    symbol: 'ES0000012L78',
    category: 'bond' as const,
    short_name: 'Spain 3.55 % 2033',
  };
  const read = () => readTransactions(uuid, spanish.symbol);
  const form = openForm(uuid, { defaultCategory: 'bond', instrument: spanish });
  await form.enter({ nominalUnits: '5000', relativePrice: '98,5' });
  expect(form.getState().amount).toBe('€4,925.00');

  // The server stores it, but neither its response nor the lookup arrives.
  loseAnswer('createTransaction');
  await control('answers', { operation: 'getDashboardTransactions', kind: 'network' });
  await form.save();
  await form.enter({ nominalUnits: '6000' });
  await form.save();
  expect(await read()).toMatchObject([{ units: 60, price: 98.5 }]);

  const [transaction] = await read();
  const change = openForm(uuid, { defaultCategory: 'bond', transaction });
  await change.enter({ nominalUnits: '7000' });
  await change.save();
  expect(await read()).toMatchObject([{ units: 70, price: 98.5 }]);
  // The units are sent together with the bond, because their nominal amount depends on it.
  const bond = { symbol: 'US91282CJZ59', category: 'bond', short_name: 'United States 4 % 2034' };
  await change.enter({ instrument: bond });
  await change.enter({ relativePrice: '98,5' });
  await change.save();
  expect(await readTransactions(uuid, bond.symbol)).toMatchObject([{ units: 70, price: 98.5 }]);
});

test('"save and new" keeps instrument and type once the transaction is stored', async () => {
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  const form = openForm(uuid);
  await form.enter({ type: 'REWARD' });
  const gift = { units: '1', price: '5', timestamp: Date.parse('2024-05-03T12:30Z') };
  await form.enter({ instrument: APPLE, description: 'Gift', ...gift });
  await control('answers', { operation: 'createTransaction', kind: 'error', times: 1 });
  await form.save(SubmitOperation.SAVE_AND_NEW);
  expect(form.getValues()).toMatchObject({ ...gift, description: 'Gift' });

  // After the transaction is stored, a lost response or a failed refetch isn't shown as an error.
  loseAnswer('createTransaction');
  jest.spyOn(queryClient, 'refetchQueries').mockRejectedValueOnce(new Error('No network'));
  await form.save(SubmitOperation.SAVE_AND_NEW);
  const kept = { instrument: APPLE, type: 'REWARD' };
  expect(form.getValues()).toMatchObject({ ...kept, units: '', description: '' });
  expect(form.getState().errors).toEqual({});

  // The second gift is stored as a new transaction, although the first request for it fails.
  await form.enter(gift);
  await control('answers', { operation: 'createTransaction', kind: 'error', times: 1 });
  await form.save(SubmitOperation.SAVE_AND_NEW);
  expect(form.getValues()).toMatchObject(gift);
  await form.save(SubmitOperation.SAVE_AND_NEW, 2);
  expect(await readTransactions(uuid, APPLE.symbol)).toHaveLength(2);
});

test('editing a custom asset keeps its units and changes its name', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard = 0, uuid = '' } = portfolio ?? {};
  const payload = {
    dashboard,
    isin: '_CUSTOM_art_7',
    security_name: 'Water Lilies',
    transaction_type: 'BUYING',
    units: 4,
    price: 30,
    price_currency: 'EUR',
    timestamp: '2024-05-03T12:30:00.000Z',
  };
  await queryClient.mutate(CREATE_TRANSACTION, { variables: { payload } });
  const [transaction] = await readTransactions(uuid, payload.isin);
  const form = openForm(uuid, { defaultCategory: 'art', transaction });
  await form.enter({ name: 'Water Lilies, copy', currentPrice: '35' });
  await form.save();
  expect(await readTransactions(uuid, payload.isin)).toEqual([
    expect.objectContaining({ units: 4, price: 30, security_name: 'Water Lilies, copy' }),
  ]);
});
