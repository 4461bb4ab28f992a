import { ClientAuth } from '@korvane/auth';
import {
  AGGREGATED,
  DELETE_TRANSACTION,
  getDashboards,
  useCreateDashboard,
  useDashboardUpdate,
} from '@korvane/portfolio';
import { Logger, Toast } from '@korvane/utils';
import {
  act,
  cleanup,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
} from '@testing-library/react';
import { Text } from 'react-native';
import { initConfirmation } from '../../../components/sheets/init-confirmation';
import { openList, openPortfolio } from '../../../components/transactions/testing';
import { TEST_IDS } from '../../../test-ids';
import { connectSandbox, control, Providers, queryClient } from '../../../testing/application';
import { APPLE, book, readTransactions } from '../form/model/testing';
import { useDeleteAllTransactions } from './use-delete-all-transactions';
import { useDeleteTransaction } from './use-delete-transaction';

connectSandbox();
initConfirmation();
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(Toast, 'error');
});
afterEach(() => jest.restoreAllMocks());

type Props = { id: number; onCompleted: () => void };

const Deletion = ({ id, onCompleted }: Props) => {
  const [question, ask, { loading }] = useDeleteTransaction({ id, onCompleted });
  return (
    <>
      <Text onPress={ask}>{loading ? 'Deleting' : 'Ask'}</Text>
      {question}
    </>
  );
};

/** `check` is awaited before the question is opened. */
const openQuestion = async (id: number, check = async () => {}) => {
  const onCompleted = jest.fn();
  render(<Deletion id={id} onCompleted={onCompleted} />, { wrapper: Providers });
  await check();
  fireEvent.click(screen.getByText('Ask'));
  return {
    onCompleted,
    agree: async () => {
      await waitFor(() => expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(false));
      fireEvent.click(screen.getByTestId(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON));
    },
    end: () => waitFor(() => expect(screen.queryByText('Ask')).not.toBeNull()),
  };
};

const fail = (operation: string, times = 1) =>
  control('answers', { operation, kind: 'error', times });

test.each([
  ['stays deleted', undefined],
  ['reappears if counting the transactions fails', 'getTransactionsCount'],
  ['reappears if the deletion fails', 'deleteTransaction'],
])('a deleted transaction disappears at once and %s', async (_, failing) => {
  const { list } = await openList(await openPortfolio());
  const id = list.current.rows[0]?.id ?? 0;
  const isShown = () => list.current.rows.some((row) => row.id === id);
  // The hook that asks the question may send the same request, so both must fail.
  if (failing) await fail(failing, 2);

  const { agree, end, onCompleted } = await openQuestion(id);
  await agree();
  expect(isShown()).toBe(false);
  await end();
  expect(isShown()).toBe(Boolean(failing));
  expect(onCompleted).toHaveBeenCalledTimes(failing ? 0 : 1);
  expect(Toast.error).toHaveBeenCalledTimes(failing ? 1 : 0);
});

test('a transaction whose deletion never arrived is listed again after the next sign-in', async () => {
  const first = await openList(await openPortfolio());
  const id = first.list.current.rows[0]?.id ?? 0;
  await control('answers', { operation: 'deleteTransaction', kind: 'silence' });
  const sending = jest.spyOn(queryClient, 'mutate');
  const { agree } = await openQuestion(id);
  await agree();
  await waitFor(() => expect(sending).toHaveBeenCalled());
  cleanup();
  act(() => ClientAuth.logout());
  const { list } = await openList(await openPortfolio());
  expect(list.current.rows[0]?.id).toBe(id);
});

const buy = (dashboard: number) =>
  book({ dashboard, isin: APPLE.symbol, transaction_type: 'BUYING', units: 1, price: 100 });

describe('deleting the only transaction of a portfolio', () => {
  const createPortfolio = async () => {
    await openPortfolio();
    const { result } = renderHook(() => useCreateDashboard(), { wrapper: Providers });
    const payload = { name: 'Small', kind: 'MANUAL', broker: 'N/A' } as const;
    const portfolio = await result.current(payload);
    const id = await buy(portfolio?.id ?? 0);
    await openList(portfolio?.uuid ?? '');
    return { id, dashboard: portfolio?.id ?? 0 };
  };
  const hasPortfolio = () => getDashboards(queryClient).some(({ name }) => name === 'Small');

  const seePortfolioQuestion = () => screen.findByText('Delete this portfolio?');

  test('keeps the portfolio if another device has deleted a different transaction', async () => {
    const { id, dashboard } = await createPortfolio();
    await buy(dashboard);
    await queryClient.mutate(DELETE_TRANSACTION, { variables: { id } });

    const { agree, end, onCompleted } = await openQuestion(id);
    await agree();
    await end();
    expect(hasPortfolio()).toBe(true);
    expect(onCompleted).toHaveBeenCalledTimes(1);
    expect(Toast.error).not.toHaveBeenCalled();
  });

  test.each([
    ['deletes the portfolio too', {}, { isLeft: false, isCompleted: true }],
    [
      'keeps the portfolio if another device adds a transaction while the question is open',
      { isJoined: true },
      { isLeft: true, isCompleted: true },
    ],
    [
      'keeps the transaction if deleting the portfolio fails',
      { failing: 'deleteDashboard' },
      { isLeft: true, isCompleted: false },
    ],
  ])('%s', async (_, { isJoined, failing }: { isJoined?: boolean; failing?: string }, expected) => {
    const { id, dashboard } = await createPortfolio();
    const query = jest.spyOn(queryClient, 'query');
    // The question doesn't wait longer than a second for the check whether it is the only one.
    const { agree, end, onCompleted } = await openQuestion(id, async () => {
      await waitFor(() => expect(query).toHaveBeenCalledTimes(2));
      await act(() => query.mock.results[1]?.value);
    });
    await seePortfolioQuestion();
    if (isJoined) await buy(dashboard);
    if (failing) await fail(failing);
    await agree();
    await end();
    expect(hasPortfolio()).toBe(expected.isLeft);
    expect(onCompleted).toHaveBeenCalledTimes(Number(expected.isCompleted));
    expect(Toast.error).toHaveBeenCalledTimes(Number(!expected.isCompleted));
  });

  test('deletes the portfolio only after the user has agreed to that', async () => {
    const { id } = await createPortfolio();
    await control('answers', { operation: 'getTransactionsCount', kind: 'delay', ms: 2000 });
    const { agree, end, onCompleted } = await openQuestion(id);
    await agree();
    await end();
    expect(hasPortfolio()).toBe(true);
    await seePortfolioQuestion();
    await agree();
    await waitFor(() => expect(onCompleted).toHaveBeenCalled());
    expect(hasPortfolio()).toBe(false);
  });
});

test('a position is deleted from the aggregated portfolios only', async () => {
  const uuids = [await openPortfolio('Dividends'), await openPortfolio()];
  const [apart = ''] = uuids;
  await buy(getDashboards(queryClient).find(({ uuid }) => uuid === apart)?.id ?? 0);
  const options = { isin: APPLE.symbol, dashboardUuid: AGGREGATED, onCompleted: jest.fn() };
  const { result } = renderHook(
    () => ({ deleteAll: useDeleteAllTransactions(options), update: useDashboardUpdate() }),
    { wrapper: Providers },
  );
  await act(() => result.current.update(apart, { use_for_aggregation: false }));
  await act(() => result.current.deleteAll());
  const held = await Promise.all(uuids.map((uuid) => readTransactions(uuid, APPLE.symbol)));
  expect(held.map(({ length }) => length)).toEqual([1, 0]);
});
