import { ClientAuth } from '@korvane/auth';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';
import { connectSandbox, control, Providers, Screens, store } from '../../../testing/application';
import { TransactionFormProvider } from './model/form-context';
import { APPLE, book, openPortfolios, readTransactions, waitForList } from './model/testing';
import { TransactionCreationStack } from './TransactionCreationStack';
import { TransactionForm } from './TransactionForm';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;
const { PURCHASE_PRICE_FIELD, UNITS_FIELD } = TEST_IDS.TRANSACTIONS_FORM;

/** Opens the transaction with the given number of units. */
const openEntry = async (units = 1) => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard, uuid: portfolioUUID = '' } = portfolio ?? {};
  const entry = { dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', units, price: 25 };
  const find = async () =>
    (await readTransactions(portfolioUUID, APPLE.symbol)).find((one) => one?.units === units);
  if (!(await find())) await book(entry);
  const transaction = await find();
  const initialParams = { portfolioUUID, screen: FORM, params: { transaction } };
  const screens = [{ name: stack, component: TransactionCreationStack, initialParams }];
  const { unmount } = render(<Screens screens={screens} />, { wrapper: Providers });
  const field = await screen.findByTestId<HTMLInputElement>(UNITS_FIELD);
  return { close: () => act(unmount), field };
};

/** Saves a change while the session ends, and closes the form as the application does. */
const saveAtSessionEnd = async () => {
  const { close, field } = await openEntry();
  fireEvent.change(field, { target: { value: '7' } });
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
  close();
};

test('unsaved values are restored after the next login, only in the form of their transaction, and until the user leaves it', async () => {
  await control('answers', { operation: 'updateTransaction', kind: 'error', status: 401 });
  await saveAtSessionEnd();
  const other = await openEntry(2);
  expect(other.field.value).toBe('2');
  other.close();
  const { close, field } = await openEntry();
  expect(field.value).toBe('7');
  close();
  expect((await openEntry()).field.value).toBe('1');
});

test('values that were saved just before the session ended are not restored', async () => {
  const ask = globalThis.fetch;
  let isSaved = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    if (isSaved && ClientAuth.isLoggedIn()) act(() => ClientAuth.logout());
    const answer = await ask(address, options);
    isSaved ||= String(options?.body).includes('"updateTransaction"');
    return answer;
  });
  await saveAtSessionEnd();
  expect(isSaved).toBe(true);
  expect(store.getState().drafts.transactionForm).toBeUndefined();
});

test('unsaved values are not kept when the member signs out', async () => {
  const { close, field } = await openEntry();
  fireEvent.change(field, { target: { value: '7' } });
  act(() => ClientAuth.leave());
  close();
  expect(store.getState().drafts.transactionForm).toBeUndefined();
});

type Purchase = { portfolioUUID: string; routeKey: string; close: () => void };

/** A new purchase in the form of this route. */
const Purchase = ({ route }: { route: { params: Purchase } }) => (
  <TransactionFormProvider {...route.params}>
    <TransactionForm category="stock" instrument={APPLE} navigateOnClose={route.params.close} />
  </TransactionFormProvider>
);

const BROKEN = { operation: 'getDashboardTransactions', kind: 'network' };

test.each<[string, string, string, closings: number, lookUp: object | undefined]>([
  ['was stored, its form says so and closes', 'first', 'successfully added', 1, undefined],
  ['was stored, a new form says so and stays open', 'second', 'successfully added', 0, undefined],
  ['may be stored, the form says so', 'first', 'unclear', 0, BROKEN],
])('if a purchase whose session ended %s', async (_, next, text, closings, lookUp) => {
  const tell = jest.fn();
  for (const kind of ['success', 'error'] as const)
    jest.spyOn(Toast, kind).mockImplementation(tell);
  const close = jest.fn();
  const [{ uuid: portfolioUUID = '' } = {}] = await openPortfolios('private@example.com');
  const open = async (routeKey: string) => {
    const initialParams = { portfolioUUID, routeKey, close };
    const screens = [{ name: FORM, component: Purchase, initialParams }];
    const { unmount } = render(<Screens screens={screens} />, { wrapper: Providers });
    return { unmount, units: await screen.findByTestId<HTMLInputElement>(UNITS_FIELD) };
  };
  const { unmount, units } = await open('first');
  fireEvent.change(units, { target: { value: '7' } });
  fireEvent.change(screen.getByTestId(PURCHASE_PRICE_FIELD), { target: { value: '25' } });
  await waitForList(portfolioUUID);
  const ask = globalThis.fetch;
  const asking = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await ask(address, options);
    if (!String(options?.body).includes('"createTransaction"')) return answer;
    act(() => ClientAuth.logout());
    return new Promise(() => {});
  });
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  await waitFor(() => expect(ClientAuth.isLoggedIn()).toBe(false));
  asking.mockRestore();
  act(unmount);

  await openPortfolios('private@example.com');
  if (lookUp) await control('answers', lookUp);
  expect((await open(next)).units.value).toBe('');
  expect(tell).toHaveBeenLastCalledWith({ text: expect.stringContaining(text) });
  expect(close).toHaveBeenCalledTimes(closings);
});
