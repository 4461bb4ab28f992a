/*
 * Tests what happens to an unsaved transaction form when the application goes to the background,
 * comes back or is ended there. The helpers open the real stack with the real store, fill in a
 * purchase and fake the visibility of the document. A restart is imitated by unmounting the form
 * and putting the kept draft back into the store. The server's answers are rigged per operation,
 * so that a save can fail or stay unanswered whether or not the purchase was booked.
 */
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { keepTransactionForm } from '../../../store/drafts-slice';
import { TEST_IDS } from '../../../test-ids';
import { connectSandbox, control, Providers, Screens, store } from '../../../testing/application';
import { APPLE, openPortfolios, readTransactions, waitForList } from './model/testing';
import { TransactionCreationStack } from './TransactionCreationStack';

// Browsers don't keep the form, because another tab would show it as well.
jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  IS_WEB: false,
}));

connectSandbox();
beforeEach(() => {
  // Replaced to keep expected failures out of the test output, whereas the toast is only observed
  // and still runs.
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
});
// Also removes the faked visibility, which would otherwise carry over into the next test.
afterEach(() => jest.restoreAllMocks());

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;
const { PURCHASE_PRICE_FIELD, UNITS_FIELD } = TEST_IDS.TRANSACTIONS_FORM;
/**
 * Differs from `APPLE` in symbol and name only, so a form that rejects the draft does so because
 * of the instrument.
 */
const MICROSOFT = { ...APPLE, symbol: 'US5949181045', short_name: 'Microsoft' };

const findField = (id: string) => screen.findByTestId<HTMLInputElement>(id);
const type = async (id: string, value: string) =>
  fireEvent.change(await findField(id), { target: { value } });
const readKept = () => store.getState().drafts.transactionForm;

const show = (state: DocumentVisibilityState) =>
  act(async () => {
    // Set before the event is dispatched, because a listener reads the state while it handles the
    // event.
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  });

/** Opens the form for a purchase of this instrument. */
const openForm = async (portfolioUUID: string, instrument?: object) => {
  const initialParams = { portfolioUUID, screen: FORM, params: { instrument, category: 'stock' } };
  const screens = [{ name: stack, component: TransactionCreationStack, initialParams }];
  const { unmount } = render(<Screens screens={screens} />, { wrapper: Providers });
  // Waiting for the field means that the loader is gone and the draft, if there is one, has been
  // applied.
  return { unmount, units: await findField(UNITS_FIELD) };
};

/** Fills in the form. */
const setUp = async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const uuid = portfolio?.uuid ?? '';
  const form = await openForm(uuid, APPLE);
  await type(UNITS_FIELD, '7');
  await type(PURCHASE_PRICE_FIELD, '25');
  return { ...form, uuid };
};

/** The system ends the application in the background, and the user starts it again. */
const restart = async (unmount: () => void) => {
  // The draft is read while the application is hidden, since becoming visible again can clear it,
  // as the first test shows. It is put back last, as the restarted application would find it.
  await show('hidden');
  const kept = readKept();
  unmount();
  await show('visible');
  if (kept) act(() => void store.dispatch(keepTransactionForm(kept)));
};

test('a look into another application changes nothing, and keeps nothing', async () => {
  const { units } = await setUp();
  await show('hidden');
  expect(readKept()).toMatchObject({ values: { values: { units: '7' } } });
  fireEvent.change(units, { target: { value: '8' } });
  await show('visible');
  // `toBe` compares the DOM nodes, so this fails if the form was remounted, even with equal
  // values.
  expect(await findField(UNITS_FIELD)).toBe(units);
  expect(units.value).toBe('8');
  expect(readKept()).toBeUndefined();
});

test('what was typed is back after the application was ended, except in a form for another instrument', async () => {
  const { unmount, uuid } = await setUp();
  await restart(unmount);
  // The form for the other instrument must neither show the draft nor, by going through the
  // background itself, drop it.
  const other = await openForm(uuid, MICROSOFT);
  expect(other.units.value).toBe('');
  await type(UNITS_FIELD, '1');
  await show('hidden');
  await show('visible');
  other.unmount();

  // Opened without an instrument, the form takes the draft. The second opening is empty, so a
  // draft is restored only once.
  const form = await openForm(uuid);
  expect(form.units.value).toBe('7');
  form.unmount();
  expect((await openForm(uuid)).units.value).toBe('');
});

test('values that were corrected after a failure are back, although the former ones were stored', async () => {
  const { unmount, uuid } = await setUp();
  await waitForList(uuid);
  // `done` makes the server store the purchase of 7 units although it answers with an error.
  await control('answers', { operation: 'createTransaction', kind: 'error', done: true });
  await control('answers', { operation: 'getDashboardTransactions', kind: 'network' });
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  await waitFor(() => expect(Toast.error).toHaveBeenCalled());
  await type(UNITS_FIELD, '8');
  await restart(unmount);

  const { units } = await openForm(uuid);
  expect(units.value).toBe('8');
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  // An array has to match in length too, so a leftover entry with 7 units next to the one with 8
  // would fail the test.
  await waitFor(async () =>
    expect(await readTransactions(uuid, APPLE.symbol)).toMatchObject([{ units: 8 }]),
  );
});

test('nothing is kept if the application is left while a saved form is closing', async () => {
  jest.spyOn(Toast, 'success');
  await setUp();
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  await waitFor(() => expect(Toast.success).toHaveBeenCalled());
  await show('hidden');
  expect(readKept()).toBeUndefined();
  await show('visible');
});

test('a form in which something was only chosen is back as well', async () => {
  const [{ uuid = '' } = {}] = await openPortfolios('private@example.com');
  const { unmount } = await openForm(uuid);
  // An untouched form keeps nothing, which proves that the later draft comes from the choice
  // alone.
  await show('hidden');
  expect(readKept()).toBeUndefined();
  await show('visible');
  fireEvent.click(await screen.findByRole('combobox', { name: /Buy$/ }));
  fireEvent.click(await screen.findByRole('menuitem', { name: 'Sell' }));
  await restart(unmount);
  await openForm(uuid);
  // This is the assertion: the query rejects if no such box appears.
  await screen.findByRole('combobox', { name: /Sell$/ });
});

test.each([true, false])(
  'a purchase is booked once if the application is ended while saving it (stored: %s)',
  async (done) => {
    const { unmount, uuid } = await setUp();
    // The request gets no answer, and `done` decides whether the purchase is booked nevertheless.
    await control('answers', { operation: 'createTransaction', kind: 'silence', done });
    fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
    // The application is left before the request is sent.
    await show('hidden');
    // The draft holds the request along with the values. Its payload has the number 7, while the
    // field holds the text "7".
    await waitFor(() =>
      expect(readKept()).toMatchObject({ values: { requests: [{ payload: { units: 7 } }] } }),
    );
    // `Number(done)` is 1 if the purchase was booked and 0 if not.
    await waitFor(async () =>
      expect(await readTransactions(uuid, APPLE.symbol)).toHaveLength(Number(done)),
    );
    await restart(unmount);

    const { units } = await openForm(uuid);
    // A booked purchase leaves an empty form. Otherwise the 7 units are back and are saved again,
    // so both cases must end with exactly one entry.
    expect(units.value).toBe(done ? '' : '7');
    if (!done) fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
    await waitFor(async () =>
      expect(await readTransactions(uuid, APPLE.symbol)).toMatchObject([{ units: 7, price: 25 }]),
    );
  },
);
