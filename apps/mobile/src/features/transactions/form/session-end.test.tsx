import { ClientAuth } from '@korvane/auth';
import { Logger } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';
import { connectSandbox, control, Providers, Screens, store } from '../../../testing/application';
import { APPLE, book, openPortfolios, readTransactions } from './model/testing';
import { TransactionCreationStack } from './TransactionCreationStack';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;
const { UNITS_FIELD } = TEST_IDS.TRANSACTIONS_FORM;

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
