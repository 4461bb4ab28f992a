import { ClientAuth } from '@korvane/auth';
import {
  GET_DASHBOARD_TRANSACTIONS,
  GET_DASHBOARDS,
  getDashboard,
  getDashboards,
  select,
  setPortfolio,
} from '@korvane/portfolio';
import { gql } from '@korvane/query';
import { Logger, Toast } from '@korvane/utils';
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react';
import { delay } from 'es-toolkit';
import { ROUTE } from '../../../navigation/route';
import { navigate, navigationRef } from '../../../navigation/service';
import {
  connectSandbox,
  control,
  getToken,
  leaveOutKeys,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../../testing/application';
import { PortfolioImportStack } from '../navigation/PortfolioImportStack';

const { MAIN, PORTFOLIO_IMPORT } = ROUTE;

const SCREENS = [
  { name: 'START', component: Start },
  { name: PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
  { name: MAIN.stack, component: Start },
];

function Start() {
  return null;
}

const CREATE = gql(
  'mutation ($name: String = "Mine") { dashboard: createDashboard(payload: { name: $name }) { uuid } }',
);
/** Creates an empty portfolio and returns its uuid. */
const createPortfolio = async (name?: string) => {
  const { data } = await queryClient.mutate<{ dashboard: { uuid: string } }, { name?: string }>(
    CREATE,
    { variables: { name } },
  );
  await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  return data?.dashboard.uuid ?? '';
};

connectSandbox();

/** The contents of the chosen files by their address. */
const files = new Map<string, string>();
/** An operation whose next request reaches the server, but fails without a response. */
let cut: string | undefined;

beforeAll(() => {
  const ask = globalThis.fetch;
  globalThis.fetch = (async (address: string, options?: RequestInit) => {
    const text = files.get(address);
    if (cut && String(options?.body).includes(cut)) {
      cut = undefined;
      ask(address, options);
      throw new Error('Network error');
    }
    if (text === undefined) return ask(address, options);
    // Jsdom can send a text in place of a buffer.
    return { ok: true, arrayBuffer: async () => text };
  }) as never;
  URL.createObjectURL = (file) => `blob:${(file as File).name}`;
});

beforeEach(async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  await act(async () => ClientAuth.saveToken(await getToken('new@example.com')));
  render(<Screens screens={SCREENS} />, { wrapper: Providers });
});

const openImport = (portfolioUUID?: string) => {
  const params = { screen: PORTFOLIO_IMPORT.FILE, params: {}, portfolioUUID };
  act(() => navigate(PORTFOLIO_IMPORT.stack, params));
};

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

/** Waits until the import has opened the portfolios. Until then, their screen may be hidden below. */
const findPortfolios = () =>
  waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe(MAIN.stack));

const choose = async (chosen: Record<string, string[]>) => {
  fireEvent.click(await screen.findByRole('button', { name: /^Upload/ }));
  const input = document.querySelector('input[type=file]') as HTMLInputElement;
  const value = Object.entries(chosen).map(([name, lines]) => {
    files.set(
      `blob:${name}`,
      ['Date,Type,ISIN,Shares,Price,Fee,Tax,Currency', ...lines].join('\n'),
    );
    return new File([], name, { type: 'text/csv' });
  });
  Object.defineProperty(input, 'files', { value });
  fireEvent.change(input);
  for (const name of Object.keys(chosen)) await screen.findByText(name);
};

const readEntries = async (uuid: string) => {
  const options = { variables: { uuid }, fetchPolicy: 'no-cache' } as const;
  const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, options);
  return data?.transactions?.results ?? [];
};

/** Returns the transactions of each new portfolio, newest first. */
const readPortfolios = async () => {
  const { data } = await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'no-cache' });
  const own = data?.dashboards?.filter(({ is_sample }) => !is_sample) ?? [];
  return Promise.all(
    own.map(async ({ uuid }) =>
      (await readEntries(uuid)).map(
        ({ isin, timestamp, transaction_type, units }) =>
          `${timestamp} ${transaction_type} ${isin} ${units}`,
      ),
    ),
  );
};

const MANY = Array.from(
  { length: 201 },
  (_, index) => `2024-03-01,Buy,DE0007164600,${index + 1},9`,
);

const importing = { operation: 'importTransactions', times: 1 };
const listing = { operation: 'getDashboardTransactions', times: 1 };
const checking = { operation: 'checkDuplicatesTransactions', times: 1 };
const asUsual = { kind: 'delay', ms: 0 };
const refused = { kind: 'error', status: 500 };
const lost = { kind: 'network', done: true };

test.each([
  [
    'the second request fails',
    [
      { ...importing, ...asUsual },
      { ...importing, ...refused },
    ],
  ],
  [
    'the second request never arrives',
    [
      { ...importing, ...asUsual },
      { ...importing, kind: 'network' },
    ],
  ],
  [
    'the first request succeeds but neither its response nor a check confirms it',
    [
      { ...importing, ...lost },
      { ...listing, ...refused },
    ],
  ],
  ['the check for duplicates fails', [{ ...checking, ...refused }]],
])('when %s, a second import adds only the missing transactions', async (_, answers) => {
  const restoreKeys = leaveOutKeys();
  for (const answer of answers) await control('answers', answer);
  openImport();
  await choose({ 'many.csv': MANY });
  await press('Import files');
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await press('Import files');
  await findPortfolios();
  const [held = [], ...others] = await readPortfolios();
  expect(new Set(held).size).toBe(201);
  expect([held.length, others]).toEqual([201, []]);
  restoreKeys();
});

test("a request that a slow server handles after the retry doesn't import twice", async () => {
  await control('answers', { ...importing, kind: 'delay', ms: 1500 });
  cut = 'mutation importTransactions';
  openImport();
  await choose({ 'one.csv': ['2024-03-02,Dividend,DE0007164600,1,9'] });
  await press('Import files');
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await press('Import files');
  await findPortfolios();
  await delay(2000);
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([1]);
});

test('transactions that were imported before a failure are kept when another file is added', async () => {
  await control('answers', { ...importing, ...asUsual });
  await control('answers', { ...importing, ...refused });
  openImport();
  await choose({ 'many.csv': MANY });
  await press('Import files');
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await choose({ 'one.csv': ['2024-03-02,Buy,DE0007164600,1,9'] });
  await press('Import files');
  await findPortfolios();
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([202]);
});

test.each([
  ['has finished', []],
  [
    'was left after a failure',
    [
      { ...importing, ...lost },
      { ...listing, ...asUsual },
      { ...listing, ...refused },
    ],
  ],
])('an open portfolio shows the transactions of an import that %s', async (_, answers) => {
  const portfolioUUID = await createPortfolio();
  act(() => void store.dispatch(setPortfolio({ uuid: portfolioUUID })));
  for (const answer of answers) await control('answers', answer);
  openImport(portfolioUUID);
  await choose({ 'one.csv': ['2024-03-02,Buy,DE0007164600,1,9,0.5,0.25,CHF'] });
  await press('Import files');
  if (answers.length === 0) {
    await findPortfolios();
  } else {
    await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
    act(() => void store.dispatch(select(portfolioUUID)));
    act(() => navigationRef.current?.goBack());
  }
  const getPositions = () => getDashboard(store.getState(), portfolioUUID).positions;
  await waitFor(() => expect(getPositions()).toMatchObject([{ isin: 'DE0007164600' }]));
  expect(store.getState().dashboard.selected).toBe(portfolioUUID);
  expect(await readEntries(portfolioUUID)).toMatchObject([
    {
      ...{ timestamp: '2024-03-02', units: 1, price: 9, price_currency: 'CHF' },
      ...{ costs: 0.5, costs_currency: 'CHF', taxes: 0.25, taxes_currency: 'CHF' },
    },
  ]);
});

test('files are imported into the portfolio that was chosen last', async () => {
  const [given, chosen] = [await createPortfolio(), await createPortfolio('Yours')];
  openImport(given);
  fireEvent.click(await screen.findByRole('combobox', { name: 'Import to, Mine' }));
  await waitFor(() => expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(false));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Yours' }));
  await choose({ 'one.csv': ['2024-03-02,Buy,DE0007164600,1,9'] });
  await press('Import files');
  await findPortfolios();
  expect(await readEntries(given)).toEqual([]);
  expect(await readEntries(chosen)).toHaveLength(1);
});

test('a lost response shows no error if all transactions are imported', async () => {
  await control('answers', { ...importing, ...lost });
  await control('answers', { ...lost, operation: 'createDashboard', times: 1 });
  openImport();
  await choose({ 'many.csv': MANY });
  await press('Import files');
  await findPortfolios();
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([201]);
});

test('a new portfolio whose creation has failed isn’t taken for others of that name', async () => {
  openImport();
  await choose({ 'one.csv': ['2024-03-02,Buy,DE0007164600,1,9'] });
  await press('Import files');
  await findPortfolios();
  await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  // Another device has created one as well.
  const creation = 'createDashboard(payload: { name: "Imported", kind: IMPORT }) { uuid }';
  await queryClient.mutate(gql(`mutation { ${creation} }`), { fetchPolicy: 'no-cache' });
  await control('answers', { operation: 'createDashboard', kind: 'network' });
  openImport();
  await choose({ 'two.csv': ['2024-03-03,Buy,DE0007164600,2,9'] });
  await press('Import files');
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await press('Import files');
  await findPortfolios();
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([1, 0, 1]);
});

/** The server gets the request, and works on it while the connection breaks. */
const late = { ...importing, kind: 'delay', ms: 1500 };
const rejected = { ...importing, kind: 'error', status: 400 };
const ONE = {
  'one.csv': ['2024-03-02,Buy,DE0007164600,1,9', '2024-03-02,Dividend,DE0007164600,1,9'],
};
const TWO = { 'two.csv': ['2024-03-03,Buy,DE0007164600,2,9'] };
const BOTH = { 'both.csv': [...ONE['one.csv'], ...TWO['two.csv']] };
const TWICE = { 'twice.csv': [...TWO['two.csv'], ...TWO['two.csv']] };
/** The transactions are stored, but neither the answer nor a check says so. */
const unnoticed = [lost, { ...listing, ...refused }];
// Two equal lines belong to different requests.
const LONG = {
  'long.csv': Array.from(
    { length: 250 },
    (_, index) => `2024-03-01,Buy,DE0007164600,${Math.ceil(index / 2) + 1},9`,
  ),
};

const changeElsewhere = async (change: string) => {
  const { data } = await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'no-cache' });
  const uuid = data?.dashboards?.find(({ is_sample }) => !is_sample)?.uuid;
  const mutation = gql(`mutation ($uuid: String!) { ${change} }`);
  await queryClient.mutate(mutation, { variables: { uuid }, fetchPolicy: 'no-cache' });
};
const rename = () =>
  changeElsewhere('updateDashboard(uuid: $uuid, payload: { name: "Savings" }) { uuid }');
const remove = () => changeElsewhere('deleteDashboard(uuid: $uuid)');

const leave = async () => {
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('START'));
};

type Files = Record<string, string[]>;

describe.each([
  ['on the same screen', false],
  ['after leaving the screen', true],
])('%s', (_, hasLeft) => {
  test.each<[string, object[], Files, Files, sizes: number[], change?: () => Promise<void>]>([
    ['that the server is still working on gets no other file', [late], ONE, TWO, [2, 1]],
    ['that the server is still working on gets the same file once', [late], ONE, ONE, [2]],
    ['that the server is still working on gets a newer file once', [late], ONE, BOTH, [3]],
    [
      'that has got a file unnoticed gets the second of two equal lines',
      unnoticed,
      TWO,
      TWICE,
      [2],
    ],
    ['that has 100 of 250 lines gets the others', [asUsual, refused], LONG, LONG, [250]],
    ['that has refused a file gets the next one', [rejected], ONE, TWO, [1]],
    ['that was renamed since gets no other file', [rejected], ONE, TWO, [0, 1], rename],
    ['that was deleted since is replaced', [asUsual, refused], LONG, LONG, [250], remove],
  ])('a new portfolio %s', async (_, answers, first, next, sizes, change = async () => {}) => {
    for (const answer of answers) await control('answers', { ...importing, ...answer });
    if (answers.includes(late)) cut = 'mutation importTransactions';
    openImport();
    await choose(first);
    await press('Import files');
    await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
    await change();
    if (hasLeft) {
      await leave();
      openImport();
    } else {
      for (const name of Object.keys(first)) await press(`Delete: ${name}`);
    }
    await choose(next);
    await press('Import files');
    await findPortfolios();
    if (answers.includes(late)) await delay(late.ms);
    expect((await readPortfolios()).map(({ length }) => length)).toEqual(sizes);
  });
});

test('a new portfolio gets a late file once, although the user has chosen it for the next attempt', async () => {
  await control('answers', late);
  cut = 'mutation importTransactions';
  openImport();
  await choose(ONE);
  await press('Import files');
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await leave();
  openImport(getDashboards(queryClient).find(({ is_sample }) => !is_sample)?.uuid);
  await choose(ONE);
  await press('Import files');
  await findPortfolios();
  await delay(late.ms);
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([2]);
});

const toDividends = (month: number) => ({
  [`${month}.csv`]: [1, 2].map((day) => `2024-0${month}-0${day},Dividend,DE0007164600,1,9`),
});
const MAY = toDividends(5);
const notStored = [{ ...importing, kind: 'network' }];
const storedUnnoticed = [
  { ...importing, ...lost },
  { ...listing, ...asUsual },
  { ...listing, ...refused },
];
const beginImport = async (files: Files, portfolioUUID?: string) => {
  openImport(portfolioUUID);
  await choose(files);
  await press('Import files');
};
const importMore = async (files: Files, portfolioUUID?: string) => {
  await beginImport(files, portfolioUUID);
  await findPortfolios();
};
const change = (mutation: string, variables: object) =>
  queryClient.mutate(gql(mutation), { variables, fetchPolicy: 'no-cache' });
const deleteAll = async (uuid: string) => {
  for (const { id } of await readEntries(uuid)) {
    await change('mutation ($id: Int!) { deleteTransaction(id: $id) }', { id });
  }
};
const addFirstOfMay = async (uuid: string) => {
  const dashboard = getDashboards(queryClient).find((one) => one.uuid === uuid)?.id;
  const line = { isin: 'DE0007164600', timestamp: '2024-05-01', transaction_type: 'DIVIDEND' };
  const payload = { ...line, dashboard, price: 9, price_currency: 'EUR', units: 1 };
  await change(
    'mutation ($payload: TransactionCreateInput!) { createTransaction(payload: $payload) { id } }',
    { payload },
  );
};

test.each<[string, object[], (uuid: string) => Promise<void>, asked: number, sizes: number[]]>([
  ['another one', notStored, (uuid) => importMore(toDividends(6), uuid), 0, [4]],
  ['its transactions were deleted', storedUnnoticed, deleteAll, 0, [2]],
  ['it was made into another portfolio', notStored, () => importMore(MAY), 2, [0, 2]],
  ['another device has added one of its lines', notStored, addFirstOfMay, 1, [1]],
])('an import that seemed to fail is repeated after %s', async (...row) => {
  const [, answers, meanwhile, asked, sizes] = row;
  const portfolioUUID = await createPortfolio();
  for (const answer of answers) await control('answers', answer);
  await beginImport(MAY, portfolioUUID);
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  await leave();
  await meanwhile(portfolioUUID);
  await beginImport(MAY, portfolioUUID);
  if (asked > 0) {
    await screen.findByText(/already exist. Import anyway\?/);
    expect(screen.getAllByRole('button', { name: /^Ignore: / })).toHaveLength(asked);
    await press(asked > 1 ? 'Ignore all' : 'Ignore');
  }
  await findPortfolios();
  expect((await readPortfolios()).map(({ length }) => length)).toEqual(sizes);
});

test('duplicates are imported only if the user chooses so', async () => {
  const january = [
    '2024-01-31,Buy,BTC,0.00000412,60000',
    '2024-01-31,Buy,BTC,0.00000412,60000',
    '2024-01-31,Dividend,DE0007164600,4,2.2',
  ];
  openImport();
  await choose({ 'january.csv': january, 'winter.csv': [...january, '2024-02-01,Buy,BTC,1,1'] });
  await press('Import files');
  await screen.findByText('3 Transactions already exist. Import anyway?');
  await press('Ignore all');
  await findPortfolios();
  const held = [
    '2024-02-01 BUYING BTC 1',
    '2024-01-31 DIVIDEND DE0007164600 4',
    '2024-01-31 BUYING BTC 0.00000412',
    '2024-01-31 BUYING BTC 0.00000412',
  ];
  expect(await readPortfolios()).toEqual([held]);

  openImport();
  await choose({ 'again.csv': january.slice(1) });
  await press('Import files');
  await screen.findByText('2 Transactions already exist. Import anyway?');
  fireEvent.click(screen.getByRole('button', { name: 'Ignore: Bitcoin' }));
  await press('Import: SAP SE');
  await findPortfolios();
  expect(await readPortfolios()).toEqual([held, ['2024-01-31 DIVIDEND DE0007164600 4']]);

  const succeed = jest.spyOn(Toast, 'success');
  openImport();
  await choose({ 'known.csv': january });
  await press('Import files');
  await press('Ignore all');
  await findPortfolios();
  expect(succeed).not.toHaveBeenCalled();
});

test('who leaves after importing one of two equal duplicates is asked about the other again', async () => {
  const portfolioUUID = await createPortfolio();
  await importMore(TWICE, portfolioUUID);
  await beginImport(TWICE, portfolioUUID);
  await screen.findByText('2 Transactions already exist. Import anyway?');
  fireEvent.click(screen.getAllByRole('button', { name: /^Import: / })[0] as HTMLElement);
  await waitForElementToBeRemoved(() => screen.queryByText('Importing data'));
  act(() => navigationRef.current?.goBack());
  await beginImport(TWICE, portfolioUUID);
  await screen.findByText(/already exist. Import anyway\?/);
  expect(await readEntries(portfolioUUID)).toHaveLength(3);
});

test('duplicates that couldn’t be imported can be tried again', async () => {
  openImport();
  await choose({ 'many.csv': MANY });
  await press('Import files');
  await findPortfolios();
  openImport();
  await choose({ 'many.csv': MANY });
  await press('Import files');
  await control('answers', { ...importing, ...asUsual });
  await control('answers', { ...importing, ...refused });
  await press('Import all');
  await screen.findByText('101 Transactions already exist. Import anyway?');
  await press('Import all');
  await findPortfolios();
  expect((await readPortfolios()).map(({ length }) => length)).toEqual([201, 201]);
});
