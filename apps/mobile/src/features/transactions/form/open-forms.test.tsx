import { getDashboards } from '@korvane/portfolio';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initConfirmation } from '../../../components/sheets/init-confirmation';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { ROUTE } from '../../../navigation/route';
import { follow, navigate, navigationRef } from '../../../navigation/service';
import { TEST_IDS } from '../../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
} from '../../../testing/application';
import { APPLE, book, openPortfolios, readTransactions } from './model/testing';
import { TransactionCreationStack } from './TransactionCreationStack';

const { PORTFOLIO_IMPORT, TRANSACTION_CREATION } = ROUTE;
const { SAVE, SAVE_AND_NEW } = TEST_IDS.TRANSACTIONS;
const { PURCHASE_PRICE_FIELD, UNITS_FIELD } = TEST_IDS.TRANSACTIONS_FORM;
const Empty = () => null;
const SCREENS = [
  { name: 'START', component: Empty },
  { name: PORTFOLIO_IMPORT.stack, component: Empty },
  { name: TRANSACTION_CREATION.stack, component: TransactionCreationStack },
];

initConfirmation();
connectSandbox();

const setUp = async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard = 0, uuid = '' } = portfolio ?? {};
  render(<Screens screens={SCREENS} />, { wrapper: Providers });
  const getRoutes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  return { dashboard, uuid, getRoutes };
};

const type = async (testId: string, value: string) =>
  fireEvent.change((await screen.findAllByTestId(testId)).at(-1) as HTMLElement, {
    target: { value },
  });
const press = (testId: string) =>
  fireEvent.click(screen.getAllByTestId(testId).at(-1) as HTMLElement);

test('a transaction for a new portfolio isn’t added to that of a form that is still open', async () => {
  const { uuid, getRoutes } = await setUp();
  act(() => {
    openTransactionForm(uuid);
    openTransactionForm(uuid);
  });
  expect(getRoutes()).toEqual(['START', TRANSACTION_CREATION.stack]);
  await type(UNITS_FIELD, '3');

  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BROKER_SELECTION }));
  act(() => openTransactionForm(null, { category: 'stock', instrument: APPLE, name: 'Second' }));
  await waitFor(() => expect(screen.getAllByTestId(SAVE_AND_NEW)).toHaveLength(2));
  await type(UNITS_FIELD, '7');
  await type(PURCHASE_PRICE_FIELD, '25');
  press(SAVE_AND_NEW);
  // Going back doesn't lead to the former form.
  await waitFor(() => expect(getRoutes()).toEqual(['START', TRANSACTION_CREATION.stack]));
  const created = getDashboards(queryClient).find(({ name }) => name === 'Second');
  expect(await readTransactions(created?.uuid ?? '')).toMatchObject([{ units: 7 }]);
  expect(await readTransactions(uuid, APPLE.symbol)).toEqual([]);
});

test('another transaction isn’t changed by the form of one that is still open', async () => {
  const { dashboard, uuid } = await setUp();
  const entry = { dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', price: 25 };
  for (const units of [1, 2]) await book({ ...entry, units });
  const [second, first] = await readTransactions(uuid, APPLE.symbol);
  act(() => openTransactionForm(uuid, { transaction: first }));
  await type(UNITS_FIELD, '3');
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BROKER_SELECTION }));
  act(() => openTransactionForm(uuid, { transaction: second }));
  await waitFor(() => expect(screen.getAllByTestId(SAVE)).toHaveLength(2));
  await type(PURCHASE_PRICE_FIELD, '30');
  press(SAVE);
  await waitFor(async () =>
    expect(await readTransactions(uuid, APPLE.symbol)).toMatchObject([
      { units: 2, price: 30 },
      { units: 1, price: 25 },
    ]),
  );
});

test('a form whose transaction is saved late closes below the screen that is open by then', async () => {
  const { uuid, getRoutes } = await setUp();
  act(() => openTransactionForm(uuid, { category: 'stock', instrument: APPLE }));
  await type(UNITS_FIELD, '7');
  await type(PURCHASE_PRICE_FIELD, '25');
  await control('answers', { operation: 'createTransaction', kind: 'delay', ms: 300 });
  press(SAVE);
  act(() => navigate(PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BROKER_SELECTION }));
  await waitFor(() => expect(getRoutes()).toEqual(['START', PORTFOLIO_IMPORT.stack]));
  expect(await readTransactions(uuid, APPLE.symbol)).toMatchObject([{ units: 7 }]);
});

test('the edited sale can be one of everything that was held', async () => {
  const { dashboard, uuid } = await setUp();
  const trade = { dashboard, isin: APPLE.symbol, price: 25, units: 3 };
  for (const transaction_type of ['BUYING', 'SELLING']) await book({ ...trade, transaction_type });
  const [transaction] = await readTransactions(uuid, APPLE.symbol);
  act(() => openTransactionForm(uuid, { transaction }));
  fireEvent.click(await screen.findByTestId(TEST_IDS.TRANSACTIONS_FORM.SECURITY_SELECTOR));
  await screen.findByRole('button', { name: /^Apple/ });
});

test('a pressed message closes a filled-in form only if its member wants that', async () => {
  const { uuid, getRoutes } = await setUp();
  act(() => openTransactionForm(uuid, { category: 'stock', instrument: APPLE }));
  await type(UNITS_FIELD, '7');
  act(() => follow(['START'] as never));
  fireEvent.click(await screen.findByRole('button', { name: 'Discard input' }));
  await waitFor(() => expect(getRoutes()).toEqual(['START']));
});
