/*
 * Runs the transaction form against the sandbox and checks what ends up stored. The usual path is
 * to book a transaction directly, read it back, open a form on it, enter changes, save, and read
 * the list again, so the assertions compare stored data and not only the form's state. The tests
 * share one query client and one store. A form that depends on positions needs them loaded first,
 * either by dispatching `getBaseDashboard` or by waiting until the form offers the types that
 * require holdings.
 */
import {
  AGGREGATED,
  DELETE_TRANSACTION,
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getBaseDashboard,
} from '@korvane/portfolio';
import { Logger } from '@korvane/utils';
import { act, waitFor } from '@testing-library/react';
import { connectSandbox, queryClient, store } from '../../../../testing/application';
import { getDayMoment } from './day-moment';
import { APPLE, book, loseAnswer, openForm, openPortfolios, readTransactions } from './testing';
import type { TransactionFormOptions } from './types';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
// Spies on `fetch`, `Logger` and the query client would otherwise outlive their test, and a fake
// `fetch` would then answer the next one.
afterEach(() => jest.restoreAllMocks());

const openPortfolio = async () => {
  // Takes the first listed portfolio. Booking needs its numeric `id`, while reading and opening a
  // form need its `uuid`.
  const [portfolio] = await openPortfolios('private@example.com');
  return { dashboard: portfolio?.id ?? 0, uuid: portfolio?.uuid ?? '' };
};

type Fields = Record<string, unknown>;
type Category = TransactionFormOptions['defaultCategory'];

// A row with null as `stored` opens an empty form, the others edit a booked transaction. `changes`
// are entered one after another, so their order matters: in the first row the costs are typed
// before the type becomes a reward, which has to clear them. `expected` names only the fields to
// compare.
test.each<[string, Category, stored: Fields | null, changes: Fields[], expected: Fields]>([
  [
    'changing a new purchase to a reward removes the costs',
    'stock',
    null,
    [{ costs: '9' }, { type: 'REWARD' }, { instrument: APPLE, units: '1', price: '5' }],
    { transaction_type: 'REWARD', costs: 0 },
  ],
  [
    'changing a stored purchase to a reward removes the costs',
    'stock',
    { isin: APPLE.symbol, transaction_type: 'BUYING', units: 1, price: 5, costs: 9 },
    [{ type: 'REWARD' }, { instrument: APPLE }],
    { transaction_type: 'REWARD', costs: 0 },
  ],
  [
    'changing the destination address of sent coins',
    'crypto',
    {
      ...{ isin: 'BTC', transaction_type: 'SEND', units: 1, price: 5 },
      destination: { address: 'bc1q', type: 'blockchain' },
    },
    [{ destinationAddress: 'bc1p' }],
    { units: 1, destination: expect.objectContaining({ address: 'bc1p' }) },
  ],
  [
    'keeping imported values that the form has no fields for',
    'art',
    {
      isin: '_CUSTOM_art_7',
      security_name: 'Water Lilies',
      transaction_type: 'BUYING',
      ...{ units: 4, price: 30, costs: 3, costs_currency: 'USD' },
    },
    [{ description: 'Attic', currentPrice: '35' }],
    { description: 'Attic', units: 4, costs: 3, costs_currency: 'USD' },
  ],
  [
    'keeping different currencies for costs and taxes',
    'stock',
    {
      ...{ isin: APPLE.symbol, transaction_type: 'BUYING', units: 1, price: 5 },
      ...{ costs: 3, costs_currency: 'EUR', taxes: 4, taxes_currency: 'USD' },
    },
    [{ taxes: '5' }],
    { costs: 3, costs_currency: 'EUR', taxes: 5, taxes_currency: 'USD' },
  ],
  [
    'keeping the asset when the type changes',
    'estate',
    {
      isin: '_CUSTOM_estate_7',
      security_name: 'Flat',
      transaction_type: 'RENT',
      ...{ units: 1, price: 500 },
    },
    [{ type: 'BUYING' }, { currentPrice: '700' }],
    { isin: '_CUSTOM_estate_7', transaction_type: 'BUYING', security_name: 'Flat' },
  ],
])('%s', async (_, defaultCategory, stored, changes, expected) => {
  const { dashboard, uuid } = await openPortfolio();
  // Falls back to Apple because the row without a stored transaction chooses that instrument in
  // its changes.
  const isin = String(stored?.isin ?? APPLE.symbol);
  if (stored) await book({ dashboard, ...stored });
  const [transaction] = stored ? await readTransactions(uuid, isin) : [];
  const form = openForm(uuid, { defaultCategory, transaction });
  // Each change is a separate `enter`, so the form renders in between and the next change meets
  // the values that the rules have left.
  for (const change of changes) await form.enter(change);
  await form.save();
  // Checked before the stored data, so that a rejected field shows up as its message and not as an
  // unexplained difference below.
  expect(form.getState().errors).toEqual({});
  // The list must have exactly one element, so an edit that adds a second transaction fails too.
  expect(await readTransactions(uuid, isin)).toEqual([expect.objectContaining(expected)]);
});

test('saving keeps the changes that another window has saved', async () => {
  const { dashboard, uuid } = await openPortfolio();
  await book({ dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', units: 1, price: 5 });
  const read = async () => (await readTransactions(uuid, APPLE.symbol))[0];
  const transaction = await read();
  // Both forms start from the same snapshot with a price of 5. `other` saves first, which leaves
  // `form` with outdated values for everything it hasn't changed.
  const [form, other] = [openForm(uuid, { transaction }), openForm(uuid, { transaction })];
  await other.enter({ price: '6', costs: '2', description: 'Gift' });
  await other.chooseCurrency('USD', 'price');
  await other.save();
  // Only the units are changed here, so saving must not write the old price of 5 over the 6 from
  // the other form.
  await form.enter({ units: '3' });
  // The update is stored although its response is lost, so reverting it must be sent as a change.
  loseAnswer('updateTransaction');
  await form.save();
  // One unit is also what the form was opened with, while the server already holds 3. Comparing
  // only with the opened transaction would find no change in the units and leave the 3 in place.
  await form.enter({ units: '1', taxes: '4' });
  await form.save();
  expect(await read()).toMatchObject({
    ...{ units: 1, price: 6, price_currency: 'USD' },
    ...{ costs: 2, taxes: 4, description: 'Gift' },
  });
  // A new price is stored in the currency that this form shows.
  await form.enter({ price: '7' });
  await form.save();
  const corrected = await read();
  // The other form had switched the stored currency to USD, but this form still shows EUR, and its
  // new price of 7 is meant in that currency.
  expect(corrected).toMatchObject({ price: 7, price_currency: 'EUR' });
  const reopened = openForm(uuid, { transaction: corrected });
  expect(reopened.getValues().description).toBe('Gift');
});

test('a coupon is corrected as one amount, although it was stored for each unit', async () => {
  const { dashboard, uuid } = await openPortfolio();
  const isin = 'DE0001102606';
  await book({ dashboard, isin, transaction_type: 'COUPON', units: 41, price: 1.7 });
  const [transaction] = await readTransactions(uuid, isin);
  const form = openForm(uuid, { defaultCategory: 'bond', transaction });
  // The form shows the whole payment: 41 units × 1.7 = 69.7.
  expect(form.getValues().price).toBe('69.7');
  await form.enter({ price: '70' });
  await form.save();
  // The corrected payment is stored as one unit of 70. Keeping 41 units with a price of 70 would
  // turn it into 2,870.
  expect(await readTransactions(uuid, isin)).toMatchObject([{ units: 1, price: 70 }]);
});

/** Stores transactions of a custom asset and opens the last one, or the last one of a type. */
const openAsset = async (
  category: Category,
  entries: [type: string, price: number][],
  opened = entries.at(-1)?.[0],
) => {
  const { dashboard, uuid } = await openPortfolio();
  const asset = { dashboard, isin: `_CUSTOM_${category}_7`, security_name: 'Mine', units: 1 };
  // The day is a single digit in the timestamp, so an asset can have entries on days 1 to 9 only.
  const add = (transaction_type: string, price: number, day: number) =>
    book({ ...asset, transaction_type, price, timestamp: `2024-05-0${day}T12:00:00.000Z` });
  // Awaited one by one and dated a day apart, so that the order of `entries` is also their order
  // in time.
  for (const [index, [type, price]] of entries.entries()) await add(type, price, index + 1);
  const load = () => act(() => store.dispatch(getBaseDashboard({ uuid })));
  await load();
  const stored = await readTransactions(uuid, asset.isin);
  // The list has the newest transaction first, so `find` returns the latest of a type. With sales
  // of 120 and 130, the one of 130 is opened.
  const transaction = stored.find(({ transaction_type }) => transaction_type === opened);
  const form = openForm(uuid, { defaultCategory: category, transaction });
  // Reads the store at each call, so it shows new figures only after `load` has run again.
  const getPosition = () =>
    store.getState().dashboard.dashboards[uuid]?.positions.find(({ isin }) => isin === asset.isin);
  return { add, form, getPosition, load, read: () => readTransactions(uuid, asset.isin) };
};

test("editing a rent doesn't change the value of the flat", async () => {
  const { add, form, getPosition, load } = await openAsset('estate', [
    ['BUYING', 200_000],
    ['RENT', 500],
  ]);
  // The rent form takes the flat's value from the purchase, although the rent itself is 500.
  expect(form.getValues().currentPrice).toBe('200000');
  await form.enter({ price: '600' });
  await form.save();
  await add('BUYING', 300_000, 3);
  await load();
  // The later purchase values both units: 2 × 300,000 = 600,000. If saving the rent had also
  // stored the untouched 200,000 as the flat's value, this result would be at risk.
  expect(getPosition()).toMatchObject({ units: 2, current_value: 600_000 });

  // 700 yen are less than 10 euros.
  await form.enter({ currentPrice: '700' });
  await form.chooseCurrency('JPY', 'currentPrice');
  await form.save();
  await load();
  // Without the chosen currency the quote would be 700.
  expect(getPosition()?.quote?.value).toBeLessThan(10);
});

test('the purchase of a sold car can be corrected without a current value', async () => {
  const { form, load, read } = await openAsset(
    'cars',
    [
      ['BUYING', 30_000],
      ['SELLING', 25_000],
    ],
    'BUYING',
  );
  // One unit was bought and one sold, so nothing is left that could have a current value. The
  // field must not block saving either.
  expect(form.isShown('currentPrice')).toBe(false);
  await form.enter({ price: '31000' });
  await form.save();
  expect(form.getState().errors).toEqual({});
  const [sale, purchase] = await read();
  expect([sale, purchase]).toMatchObject([{ price: 25_000 }, { price: 31_000 }]);

  // Once the sale is deleted, the car has a value again. The aggregated portfolio isn't reloaded.
  await act(() => store.dispatch(getBaseDashboard({ uuid: AGGREGATED })));
  // The aggregated positions were loaded before this deletion and still count the sale. The field
  // has to follow the form's own portfolio, which is reloaded next.
  await queryClient.mutate(DELETE_TRANSACTION, { variables: { id: sale?.id ?? 0 } });
  await load();
  expect(form.isShown('currentPrice')).toBe(true);
});

test('a sale of more than was held can be edited', async () => {
  // Each entry is one unit, so nothing is left after the first sale and the second one, which is
  // opened here, takes the holding to −1.
  const { form, read } = await openAsset('art', [
    ['BUYING', 100],
    ['SELLING', 120],
    ['SELLING', 130],
  ]);
  await form.enter({ price: '125' });
  await form.save();
  expect(form.getState().errors).toEqual({});
  expect((await read())[0]).toMatchObject({ price: 125 });
});

test('deposits use the currency of their account', async () => {
  const { dashboard, uuid } = await openPortfolio();
  const account = { symbol: '_CUSTOM_cash_7', category: 'cash' as const, short_name: 'Dollars' };
  const deposit = { transaction_type: 'DEPOSIT', price_currency: 'USD', price: 50, units: 1 };
  await book({ dashboard, isin: account.symbol, security_name: 'Dollars', ...deposit });
  await act(() => store.dispatch(getBaseDashboard({ uuid })));
  const opened = openForm(uuid, { defaultCategory: 'cash', instrument: account });
  expect(opened.getValues().currencies).toMatchObject({ price: 'USD', taxes: 'USD' });
  // The account's currency is applied on opening, which must not count as something the user has
  // entered.
  expect(opened.getState().isChanged).toBe(false);
  const form = openForm(uuid, { defaultCategory: 'cash' });
  expect(form.getValues().currencies.price).toBe('EUR');
  // Accounts can be chosen after the positions of the portfolio are loaded.
  await waitFor(() => expect(form.getState().transactionTypes).toContain('WITHDRAW'));
  await form.enter({ instrument: account, price: '20' });
  await form.save('save-and-new');
  // Starting the next transaction clears the form but keeps the account's currency and doesn't
  // return to EUR.
  expect(form.getValues().currencies.price).toBe('USD');
  expect((await readTransactions(uuid, account.symbol))[0]).toMatchObject({
    price: 20,
    price_currency: 'USD',
  });
});

test('"sell all" fills in the exact units, keeps them while the sale is saved, and clears them for another instrument', async () => {
  const { dashboard, uuid } = await openPortfolio();
  const purchase = { transaction_type: 'BUYING', price: 10, units: 223.5961 };
  await book({ dashboard, isin: APPLE.symbol, ...purchase });
  const form = openForm(uuid);
  await waitFor(() => expect(form.getState().transactionTypes).toContain('SELLING'));
  await form.enter({ type: 'SELLING' });
  await form.enter({ instrument: APPLE });
  await form.pressAction('units');
  // The sale is stored, but its answer may have been lost.
  await book({ dashboard, isin: APPLE.symbol, ...purchase, transaction_type: 'SELLING' });
  // After the refetch nothing is held any more, so the button disappears. The units it filled in
  // must stay, because the form may still have to save this very sale again.
  await act(() => queryClient.refetchQueries([GET_DASHBOARD_FOR_INSTRUMENT_SELECT]));
  await waitFor(() => expect(form.hasAction('units')).toBe(false));
  expect(form.getValues().units).toBe('223.5961');
  // The units came from the button and belong to Apple's holding, so another instrument clears
  // them. The 3 typed below stays when the instrument changes.
  await form.enter({ instrument: { ...APPLE, symbol: 'US5949181045' } });
  expect(form.getValues().units).toBe('');
  await form.enter({ units: '3' });
  await form.enter({ instrument: APPLE });
  expect(form.getValues().units).toBe('3');
});

test('"sell all" means the units held on the chosen date, and follows it, also after a lost answer', async () => {
  const { dashboard, uuid } = await openPortfolio();
  // Split in 2025, when each share became ten.
  const netflix = { symbol: 'US64110L1061', category: 'stock', short_name: 'Netflix' };
  const trade = { dashboard, isin: netflix.symbol, transaction_type: 'BUYING', price: 600 };
  // A complete sale with a rounded number. The tiny difference isn't something that was held.
  await book({ ...trade, units: 1.123456789, timestamp: '2024-02-01T10:00:01.000Z' });
  const sale = { ...trade, transaction_type: 'SELLING', units: 1.12345679 };
  // Bought minus sold leaves −0.000000001. Carried along, it would make the holding in September
  // 2.1234567881 and not 2.1234567891.
  await book({ ...sale, timestamp: '2024-02-05T10:00:01.000Z' });
  await book({ ...trade, units: 2.1234567891, timestamp: '2024-03-05T10:00:01.000Z' });
  await book({ ...trade, units: 1, timestamp: '2024-10-01T10:00:01.000Z' });
  const form = openForm(uuid);
  await waitFor(() => expect(form.getState().transactionTypes).toContain('SELLING'));
  await form.enter({ type: 'SELLING' });
  await form.enter({ instrument: netflix });
  await form.pressAction('units');
  // No date has been chosen yet, so the split counts: (2.1234567891 + 1) × 10 = 31.234567891.
  expect(form.getValues().units).toBe('31.234567891');
  loseAnswer('getDashboardTransactions');
  const queries = jest.spyOn(queryClient, 'query');
  // These dates are before the split, so units aren't multiplied. In September only the March
  // purchase is held, on January 31 nothing has been bought yet, and on October 1 that day's
  // purchase is included: 2.1234567891 + 1. The first answer is lost, so the form has to recover
  // from a failed query as well.
  for (const [day, units] of [
    ['2024-09-02', '2.1234567891'],
    ['2024-01-31', ''],
    ['2024-10-01', '3.1234567891'],
  ] as const) {
    await form.enter({ timestamp: getDayMoment(day) });
    // The field is also empty until the answer arrives.
    await act(() => Promise.allSettled(queries.mock.results.map(({ value }) => value)));
    // An empty field would also match January 31 while a query is still running, hence the wait
    // for all queries above. It uses `allSettled` because a lost answer may reject.
    await waitFor(() => expect(form.getValues().units).toBe(units));
  }
  await form.enter({ units: '1' });
  await form.enter({ timestamp: getDayMoment('2024-09-02') });
  // The button shows that the holding on the new date is known. Checking the units earlier could
  // pass before the form had a chance to overwrite the typed 1.
  await waitFor(() => expect(form.hasAction('units')).toBe(true));
  expect(form.getValues().units).toBe('1');
});
