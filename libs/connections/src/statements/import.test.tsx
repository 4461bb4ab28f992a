import { Currency } from '@korvane/gql';
import { setUpApi } from '@korvane/testing/client';
import { Logger, Toast } from '@korvane/utils';
import { renderHook } from '@testing-library/react';
import type { ConvertedTransaction } from './conversion';
import type { Activity } from './file-items';
import { useCreateTransactions } from './use-create-transactions';
import { useImportFiles } from './use-import-files';

const BUY: Activity = { type: 'Buy', isin: 'X', datetime: '2024-03-01', price: 9, shares: 1 };
const DIVIDEND = { ...BUY, type: 'Dividend' };
const TARGET = { id: 1, uuid: 'p1' };

type Request = {
  operationName: string;
  variables: { payload: { transactions: ConvertedTransaction[] } };
};

const FAILURE = { errors: [{ message: 'Internal server error' }] };

interface Api {
  isFirstSaved: boolean;
  /** The answer to the first import. */
  failure?: object;
  /** Whether it gets idempotency keys. */
  hasKeys?: boolean;
}

/** An API that finds no duplicates of dividends, and fails to answer the first import. */
const setUp = (lines: Activity[], { isFirstSaved, failure, hasKeys = true }: Api) => {
  const held: ConvertedTransaction[] = [];
  let imports = 0;
  const { queryClient, wrapper } = setUpApi(({ operationName, variables }: Request) => {
    if (operationName === 'getDashboards') return { data: { dashboards: null } };
    if (operationName === 'getDashboardTransactions') {
      const results = held.map((one, id) => ({ ...one, __typename: 'Transaction', id }));
      return { data: { transactions: { count: held.length, results } } };
    }
    const { transactions } = variables.payload;
    if (operationName === 'checkDuplicatesTransactions') {
      const trades = held.filter(({ transaction_type }) => transaction_type !== 'DIVIDEND');
      const duplicates = trades.map(({ units, ...trade }) => ({ ...trade, units: String(units) }));
      return { data: { result: { duplicates } } };
    }
    imports += 1;
    if (imports > 1 || isFirstSaved) held.push(...transactions);
    if (imports > 1) return { data: { importTransactions: [] } };
    if (failure) return failure;
    throw new Error('The line is cut');
  });
  jest.spyOn(queryClient, 'isRepeatable').mockReturnValue(hasKeys);
  const review = jest.fn();
  const finish = jest.fn();
  const activities = lines.map((line) => ({
    ...line,
    currency: Currency.EUR,
    file: 'a.csv',
  }));
  const { result } = renderHook(
    () =>
      useImportFiles(activities, {
        ...useCreateTransactions({ getDashboard: async () => TARGET }),
        finishImport: finish,
        setDuplicatedTransactions: review,
        setImporting() {},
      }),
    { wrapper },
  );
  return { finish, held, importFiles: () => result.current(), review };
};

test.each<
  [string, Activity[], Api, { tries: number; held: number; reviewed: number; errors: number }]
>([
  [
    'the portfolio shows that all were saved',
    [BUY, DIVIDEND],
    { isFirstSaved: true },
    { tries: 1, held: 2, reviewed: 0, errors: 0 },
  ],
  [
    'the portfolio shows that none was saved',
    [BUY, DIVIDEND],
    { isFirstSaved: false },
    { tries: 2, held: 2, reviewed: 0, errors: 1 },
  ],
  [
    'the API had failed after it had saved all',
    [BUY, DIVIDEND],
    { isFirstSaved: true, failure: FAILURE },
    { tries: 1, held: 2, reviewed: 0, errors: 0 },
  ],
  [
    'the user decides if the API could save a repeated request twice',
    [BUY, DIVIDEND],
    { isFirstSaved: false, hasKeys: false },
    { tries: 2, held: 0, reviewed: 2, errors: 2 },
  ],
])('after a lost answer, %s', async (_, lines, api, expected) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const showError = jest.spyOn(Toast, 'error').mockClear();
  const { finish, held, importFiles, review } = setUp(lines, api);
  let tries = 0;
  while (tries < 2 && finish.mock.calls.length === 0) {
    tries += 1;
    await importFiles();
  }
  const reviewed = review.mock.calls[0]?.[0].length ?? 0;
  const errors = showError.mock.calls.length;
  expect({ tries, held: held.length, reviewed, errors }).toEqual(expected);
});
