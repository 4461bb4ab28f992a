/*
 * Drives the settings screens against a sandbox server and compares what the fields show, what the
 * query cache and the store hold, and what the server has stored. A typical test opens a
 * portfolio, uses `control` to fix how the sandbox answers a named operation, makes a change and
 * waits for the outcome. That order matters: an answer that is set after the input may come too
 * late for the request.
 */
import {
  AGGREGATED,
  GET_DASHBOARDS,
  getBaseDashboard,
  getDashboardOverview,
  getDashboards,
  getTransactions,
  select,
  setCoveredByUser,
  switchPeriod,
  useReloadDashboard,
} from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { Logger, TimeseriesPeriod, Toast } from '@korvane/utils';
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { openPortfolio } from '../../components/transactions/testing';
import { goBack } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../testing/application';
import { screens } from './DashboardSettingsStack';
import { useCurrencyChange } from './general/use-currency-change';

const IDS = TEST_IDS.DASHBOARD_SETTINGS;

connectSandbox();
initConfirmation();
// `Logger.error` is silenced, whereas `Toast.error` still runs and is merely recorded. Since the
// mocks are restored after each test, the expected numbers of calls start from zero.
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
});
afterEach(() => jest.restoreAllMocks());

const open = async (name = 'Long-term') => {
  const uuid = await openPortfolio(name);
  render(<Screens screens={screens} />, { wrapper: Providers });
  return uuid;
};

/**
 * Rows are matched by their whole text, so a row that showed more than the name would not be found
 * and the click would throw. Waiting for the name editor lets callers use the fields without
 * waiting again.
 */
const openOne = async (name?: string) => {
  const uuid = await open(name);
  const rows = screen.getAllByTestId(IDS.OPEN_PORTFOLIO_SETTINGS);
  fireEvent.click(rows.find((row) => row.textContent === (name ?? 'Long-term')) as Element);
  await screen.findByTestId(IDS.PORTFOLIO_NAME_EDITOR);
  return uuid;
};

/**
 * Replaces the whole text with a single change event, so a test that imitates typing passes the
 * full content after each key.
 */
const type = (id: string, text: string) =>
  fireEvent.change(screen.getByTestId(id), { target: { value: text } });
const getText = (id: string) => screen.getByTestId<HTMLInputElement>(id).value;
/**
 * The test ID belongs to an element around the switch, because `within` searches only its
 * descendants.
 */
const getSwitch = (id: string) =>
  within(screen.getByTestId(id)).getByRole<HTMLInputElement>('switch');

/**
 * Plays the part of the other device. Only the uuid is requested, so the answer does not reveal
 * the new name.
 */
const RENAMING = gql(
  'mutation ($uuid: String!, $name: String) { updateDashboard(uuid: $uuid, payload: { name: $name }) { uuid } }',
);

/** Returns the portfolios as they are stored on the server. */
const readServer = async () => {
  // Bypasses the cache, since a value that was only written there in advance would otherwise pass
  // for a stored one. The result has no aggregated entry, unlike `getDashboards`, so `[0]` is
  // "Long-term" until the order changes.
  const { data } = await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'no-cache' });
  return data?.dashboards ?? [];
};

test('a name that another device has changed is also shown in its field, but not over a typed one', async () => {
  const uuid = await openOne();
  // The mutation leaves the cache alone, so the open field can learn of the name only through the
  // refetch that follows.
  const rename = async (name: string) => {
    await queryClient.mutate(RENAMING, { fetchPolicy: 'no-cache', variables: { name, uuid } });
    await act(() => queryClient.refetchQueries([GET_DASHBOARDS]));
  };
  await rename('Pension');
  expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Pension');
  // The space at the end matters: the user is about to type another word. If the stored "Old"
  // replaced the text now, the space would vanish and "Old age" would turn into "Oldage".
  type(IDS.PORTFOLIO_NAME_EDITOR, 'Old ');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await rename('Old');
  expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Old ');
  // Here nothing waits for the save, so the foreign name arrives while the typed one may still be
  // on its way.
  type(IDS.PORTFOLIO_NAME_EDITOR, 'Old age');
  await rename('Savings');
  expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Old age');
});

test.each([
  ['saved', { kind: 'delay', ms: 0 }],
  ['refused', { kind: 'error' }],
])('a name that is typed before the former one is %s stays and is stored', async (_, answer) => {
  const uuid = await openOne();
  // Only the first update may be answered like this: even in the refused case, "Pension" has to
  // reach the server afterwards.
  await control('answers', { operation: 'updateDashboard', ...answer });
  const { promise: isTyped, resolve } = Promise.withResolvers<void>();
  // Keeps the real function, as the mock below would otherwise call itself.
  const ask = fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const response = await ask(address, options);
    // The server has already answered at this point; only the delivery to the application is held
    // back. The quotes in the pattern keep it from matching "Pension".
    if (String(options?.body).includes('"Pen"')) await isTyped;
    return response;
  });
  type(IDS.PORTFOLIO_NAME_EDITOR, 'Pen');
  // Once the cache has the first name, its change is under way, and the second can be typed before
  // the answer is released.
  await waitFor(() => expect(getDashboardOverview(queryClient, uuid).name).toBe('Pen'));
  type(IDS.PORTFOLIO_NAME_EDITOR, 'Pension');
  resolve();

  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect((await readServer())[0]?.name).toBe('Pension');
  expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Pension');
});

test.each(['', '  '])(
  'instead of the name "%s", the former one is stored, and shown when the field is left',
  async (blank) => {
    await openOne();
    const field = screen.getByTestId(IDS.PORTFOLIO_NAME_EDITOR);
    // The field needs the focus first, because `blur` on an element without it triggers no event.
    act(() => field.focus());
    type(IDS.PORTFOLIO_NAME_EDITOR, 'L');
    // "L" is really stored here, so the test proves that the name from before the editing comes
    // back, not merely the last one that was stored.
    await waitFor(async () => expect((await readServer())[0]?.name).toBe('L'));
    // "x" is blanked at once, so a save that is still waiting to send it must not win over the
    // restored name.
    type(IDS.PORTFOLIO_NAME_EDITOR, 'x');
    type(IDS.PORTFOLIO_NAME_EDITOR, blank);
    await waitFor(async () => expect((await readServer())[0]?.name).toBe('Long-term'));
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe(blank);

    // Until now the field stayed blank although the server had the old name again; refilling it
    // earlier would disturb someone who clears it to type a new one.
    act(() => field.blur());
    expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Long-term');
  },
);

test('values that the server rejects are reset, and an error is shown', async () => {
  const uuid = await openOne();
  fireEvent.click(getSwitch(IDS.TAX_ALLOWANCE));
  // This change must be stored before the errors are set up. Otherwise it would use up one of
  // them, and `before` would not describe a state that the server knows.
  await waitFor(async () => expect((await readServer())[0]?.tax_allowance_enabled).toBe(true));
  const before = getDashboardOverview(queryClient, uuid);
  await control('answers', { operation: 'updateDashboard', kind: 'error', times: 4 });

  type(IDS.PORTFOLIO_NAME_EDITOR, 'Pension');
  type(IDS.TAX_ALLOWANCE_INPUT, '1000');
  fireEvent.click(getSwitch(IDS.SHOW_IN_AGGREGATED));
  // The switch is locked while its request is pending, which rules out a second click before the
  // outcome is known.
  expect(getSwitch(IDS.SHOW_IN_AGGREGATED).disabled).toBe(true);
  // One error for each of the three changes, which are sent and rejected separately.
  await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(3));

  await waitFor(() => expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Long-term'));
  expect(getText(IDS.TAX_ALLOWANCE_INPUT)).toBe('0');
  expect(getSwitch(IDS.SHOW_IN_AGGREGATED)).toMatchObject({ checked: true, disabled: false });
  expect(getDashboardOverview(queryClient, uuid)).toEqual(before);
});

// The stored amount is that of the last valid text. A comma can be a decimal mark or separate
// thousands: "801,5" gives 801.5, whereas "1,000,000" gives a million, with unfinished groups such
// as "1,000,00" on the way.
test.each([
  ['invalid input', ['801', '-1', 'abc', '1,5,', '9007199254740991'], 801],
  ['the comma of a German keyboard', ['801', '801,', '801,5'], 801.5],
  ['a million, digit by digit', ['1,000', '1,000,', '1,000,0', '1,000,00', '1,000,000'], 1e6],
  ['a sign before the amount', ['1000', '€', '€8', '€80', '€801'], 801],
  ['a sign of another currency', ['801', '$900', '9€00'], 801],
])('stores the allowance correctly after %s', async (_, texts, stored) => {
  await openOne();
  fireEvent.click(getSwitch(IDS.TAX_ALLOWANCE));
  // Nothing is awaited between the texts, as in fast typing. The check inside also covers "1,5,"
  // and "9€00", which match the pattern: they stay in the field although the stored amount remains
  // 801.
  for (const text of texts) {
    type(IDS.TAX_ALLOWANCE_INPUT, text);
    // Valid input must not be changed while typing.
    if (/^[€\d,]{1,9}$/.test(text)) expect(getText(IDS.TAX_ALLOWANCE_INPUT)).toBe(text);
  }
  await waitFor(async () => expect((await readServer())[0]?.tax_allowance).toBe(stored));
});

/** The API makes the change, but the application gets no answer, or an error. */
const spoilAnswers = (operation: string, kind: string) =>
  control('answers', { operation, kind, done: true, times: 2 });

test.each([
  ['the tax rate', ''],
  ['a tax rate whose response is lost', 'network'],
  ['a tax rate that is stored before the API fails', 'error'],
])('changing %s updates all portfolios and keeps hidden amounts hidden', async (_, kind) => {
  const uuid = await open();
  const other = getDashboards(queryClient).find(({ name }) => name === 'Dividends')?.uuid ?? '';
  // Loads the second portfolio into the store, as only a record that exists there can be marked as
  // outdated.
  await act(() => store.dispatch(getBaseDashboard({ uuid: other })));
  if (kind) {
    await spoilAnswers('updateUserTaxSettings', kind);
    // Until the settings are loaded, the switch counts as off, and a new rate would switch it off
    // again.
    await control('answers', { operation: 'getUserTaxSettings', kind: 'delay', ms: 500, times: 1 });
  }
  const getRecord = (key: string) => store.getState().dashboard.dashboards[key];
  const { taxes = 0 } = getRecord(uuid) ?? {};
  act(() => {
    store.dispatch(select(uuid));
    store.dispatch(setCoveredByUser({ uuid, value: true }));
  });
  fireEvent.click(getSwitch(IDS.TAX_SWITCHER));
  // 101 and -1 are not accepted as rates, so 12.5 remains the last valid number, and leaving the
  // field brings it back.
  for (const text of ['12,5 %', '101', '-1']) type(IDS.TAX_RATE_INPUT, text);
  fireEvent.blur(screen.getByTestId(IDS.TAX_RATE_INPUT));
  // The last valid number is shown, formatted in the user's language.
  expect(getText(IDS.TAX_RATE_INPUT)).toBe('12.5');

  // The selected portfolio gets new figures right away, while the other one is only marked as
  // outdated. The flag for hidden amounts was set before the renewal and has to survive it.
  await waitFor(() => expect(getRecord(uuid)?.taxes).toBeGreaterThan(taxes));
  expect(getRecord(uuid)?.is_covered_by_user).toBe(true);
  expect(getRecord(other)?.outdated).toBe(true);
});

test.each([
  ['tax rate', open, IDS.TAX_SWITCHER, IDS.TAX_RATE_INPUT],
  ['allowance', openOne, IDS.TAX_ALLOWANCE, IDS.TAX_ALLOWANCE_INPUT],
])(
  'a new %s renews the figures of the open portfolio without clearing it first',
  async (_, openSettings, toggle, field) => {
    const uuid = await openSettings();
    const getRecord = () => store.getState().dashboard.dashboards[uuid];
    // Gives the record a period and a search of its own, so that a renewal that starts over with
    // default values would be noticed at the end.
    await act(async () => {
      store.dispatch(select(uuid));
      await store.dispatch(switchPeriod({ uuid, period: TimeseriesPeriod.YEAR }));
      await store.dispatch(getTransactions({ uuid, offset: 0, limit: 15, search: 'apple' }));
    });
    const before = getRecord();
    // Collects the total after each change of the store. A record that was cleared before loading
    // would leave a 0 here, even if it was visible only for a moment.
    const totals = new Set<number | undefined>();
    const unsubscribe = store.subscribe(() => totals.add(getRecord()?.total));
    fireEvent.click(getSwitch(toggle));
    type(field, '30');
    // Compares by identity: a new `positions` object shows that figures have arrived, even if
    // their values are equal.
    await waitFor(() => expect(getRecord()?.positions).not.toBe(before?.positions));
    await waitFor(() => expect(getRecord()?.loading).toBe(false));
    unsubscribe();
    expect(totals).not.toContain(0);
    expect(getRecord()).toMatchObject({
      timespan: TimeseriesPeriod.YEAR,
      transactions: { search: 'apple' },
    });
  },
);

test.each([
  ['whose response is lost', 'network'],
  ['that is stored before the API fails', 'error'],
])('a change %s is shown without an error', async (_, kind) => {
  const uuid = await openOne();
  const getRecord = () => store.getState().dashboard.dashboards[uuid];
  const before = getRecord();
  await spoilAnswers('updateDashboard', kind);
  fireEvent.click(getSwitch(IDS.TAX_ALLOWANCE));
  type(IDS.TAX_ALLOWANCE_INPUT, '801');
  // The missing error says something only after the application has reacted to the spoiled
  // answers, hence this wait comes first.
  await waitFor(() => expect(getRecord()).not.toBe(before));
  expect(Toast.error).not.toHaveBeenCalled();
  expect(getDashboardOverview(queryClient, uuid).tax_allowance).toBe(801);
});

test('the aggregated portfolio is renewed after a portfolio was left out, and included again', async () => {
  const uuid = await openOne();
  // `void` drops the result of the dispatch, so that `act` has no returned value to treat as a
  // promise.
  act(() => void store.dispatch(select(uuid)));
  const { result } = renderHook(() => useReloadDashboard(AGGREGATED), { wrapper: Providers });
  const isOutdated = () => store.getState().dashboard.dashboards[AGGREGATED]?.outdated;
  for (const isIncluded of [false, true]) {
    // Reloading clears the mark, so in the second round it can only come from the second click,
    // not from the first.
    await act(() => result.current());
    expect(isOutdated()).toBe(false);
    fireEvent.click(getSwitch(IDS.SHOW_IN_AGGREGATED));
    await waitFor(() => expect(isOutdated()).toBe(true));
    expect((await readServer())[0]?.use_for_aggregation).toBe(isIncluded);
    // A disabled switch ignores clicks, so the next round has to wait until it can be used again.
    await waitFor(() => expect(getSwitch(IDS.SHOW_IN_AGGREGATED).disabled).toBe(false));
  }
});

test('a change that never arrived is taken back with an error', async () => {
  const uuid = await openOne();
  // Without `done`, the server does not make the change. To the application it looks like a lost
  // response, yet here the value must be taken back and the error shown.
  await control('answers', { operation: 'updateDashboard', kind: 'network' });
  type(IDS.PORTFOLIO_NAME_EDITOR, 'Growth');
  await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(getText(IDS.PORTFOLIO_NAME_EDITOR)).toBe('Long-term'));
  expect(getDashboardOverview(queryClient, uuid).name).toBe('Long-term');
});

test('the tax allowance is converted to the chosen currency', async () => {
  const uuid = await openOne();
  fireEvent.click(getSwitch(IDS.TAX_ALLOWANCE));
  type(IDS.TAX_ALLOWANCE_INPUT, '1000');
  // The amount has to be stored in euros before the currency changes; the tests below cover the
  // case where the two overlap.
  await waitFor(async () => expect((await readServer())[0]?.tax_allowance).toBe(1000));
  const { result } = renderHook(useCurrencyChange, { wrapper: Providers });
  await act(() => result.current('JPY'));
  const read = () => getDashboardOverview(queryClient, uuid).tax_allowance;
  await waitFor(() => expect(read()).toBeGreaterThan(100_000));
  await act(() => result.current('EUR'));
  // Converting there and back must give exactly 1000 again, without a remainder from rounding.
  await waitFor(() => expect(read()).toBe(1000));
});

// The delayed operation is the one that comes first, so the second starts while it is pending.
// Both cases must end between 100,000 and 200,000 yen: 1000 read as yen would be far too low, and
// 100,000 read as euros would become at least 10 million.
test.each([
  ['1000 euros', 'before', 'updateDashboard'],
  ['100000 yen', 'after', 'updateUserCurrency'],
])(
  'an allowance of %s is stored as such, also right %s the currency is changed to yen',
  async (amount, order, slow) => {
    const uuid = await openOne();
    const { result } = renderHook(useCurrencyChange, { wrapper: Providers });
    await control('answers', { operation: slow, kind: 'delay', ms: 600 });
    // Leaves the screen right after typing, so storing the amount must not depend on the field
    // still being there.
    const enter = () => {
      fireEvent.click(getSwitch(IDS.TAX_ALLOWANCE));
      type(IDS.TAX_ALLOWANCE_INPUT, String(Number.parseInt(amount, 10)));
      act(goBack);
    };
    if (order === 'before') enter();
    // Not awaited yet, so that in the second case the amount is entered while the currency is
    // still being changed.
    const change = result.current('JPY');
    if (order === 'after') enter();
    await act(() => change);
    // A euro is worth between 100 and 200 yen.
    const isRight = (value = 0) => value >= 100_000 && value < 200_000;
    await waitFor(async () => expect(isRight((await readServer())[0]?.tax_allowance)).toBe(true));
    const read = () => getDashboardOverview(queryClient, uuid).tax_allowance;
    await waitFor(() => expect(isRight(read())).toBe(true));
  },
);

test.each([
  ['rejects is replaced by the previous one', false, 'USD'],
  ['stores before it fails stays', true, 'CHF'],
])('a currency that the server %s', async (_, done, shown) => {
  await openPortfolio();
  const { result } = renderHook(useCurrencyChange, { wrapper: Providers });
  const getCurrency = () => store.getState().settings.currency;
  // Sets a known currency first, which is the one that a rejected change has to return to.
  await act(() => result.current('USD'));
  await control('answers', { operation: 'updateUserCurrency', kind: 'error', done, times: 1 });
  // The promise is kept instead of awaited, because the new currency must be visible before the
  // server has answered.
  const change = act(() => result.current('CHF'));
  expect(getCurrency()).toBe('CHF');
  await change;
  expect(getCurrency()).toBe(shown);
  expect(Toast.error).toHaveBeenCalledTimes(done ? 0 : 1);
});

describe('changing the order of the portfolios', () => {
  // Uses the keyboard on the handle of "Dividends": one press of the up arrow moves it above
  // "Long-term".
  const reorder = async () => {
    await open();
    fireEvent.click(screen.getByTestId(IDS.EDIT_LIST));
    fireEvent.keyDown(screen.getByRole('slider', { name: 'Dividends' }), { key: 'ArrowUp' });
  };
  const getTabs = () => getDashboards(queryClient).map(({ name }) => name);
  const getNames = async () => (await readServer()).map(({ name }) => name);

  test('updates the tabs at once and is stored', async () => {
    await reorder();
    // Checked without waiting, since the tabs must not depend on the answer. The second check,
    // after storing, makes sure that the answer does not bring back the old order.
    expect(getTabs()).toEqual(['Aggregated', 'Dividends', 'Long-term']);
    await waitFor(async () => expect(await getNames()).toEqual(['Dividends', 'Long-term']));
    expect(getTabs()).toEqual(['Aggregated', 'Dividends', 'Long-term']);
  });

  test('is reverted if the server rejects it', async () => {
    await control('answers', { operation: 'updateDashboard', kind: 'error', times: 1 });
    await reorder();
    await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(1));
    expect(getTabs()).toEqual(['Aggregated', 'Long-term', 'Dividends']);
  });
});

describe('deleting a portfolio', () => {
  const remove = async () => {
    fireEvent.click(screen.getByTestId(IDS.DELETE_DASHBOARD));
    // The sheet is inert until it has opened, so the button is pressed only after that.
    await waitFor(() => expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(false));
    fireEvent.click(screen.getByTestId(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON));
  };
  const getSelected = () => store.getState().dashboard.selected;

  // "own" stands for the uuid of the opened portfolio, which is known only once the test runs.
  test.each([
    ['the selected portfolio', 'own'],
    ['one of two aggregated portfolios', AGGREGATED],
  ])('selects the other one after deleting %s', async (_, shown) => {
    const uuid = await openOne();
    act(() => void store.dispatch(select(shown === 'own' ? uuid : shown)));
    await remove();
    await waitFor(async () => expect(await readServer()).toHaveLength(1));
    // With a single portfolio left, the list no longer begins with the aggregated one. A selected
    // aggregated portfolio therefore disappears too, and "Dividends" is the only choice in both
    // cases.
    const [rest] = getDashboards(queryClient);
    await waitFor(() => expect(getSelected()).toBe(rest?.uuid));
    expect(rest?.name).toBe('Dividends');
  });

  test('restores and selects it again if the request fails', async () => {
    const uuid = await openOne();
    act(() => void store.dispatch(select(uuid)));
    await control('answers', { operation: 'deleteDashboard', kind: 'error', times: 1 });
    await remove();
    await waitFor(() => expect(Toast.error).toHaveBeenCalledTimes(1));
    // The two portfolios and the aggregated one, which has to return together with the deleted
    // portfolio.
    expect(getDashboards(queryClient)).toHaveLength(3);
    expect(getSelected()).toBe(uuid);
  });
});
