import {
  DEFAULT_TRANSACTION_LIMIT,
  getBaseDashboard,
  getDashboards,
  prefetchDashboards,
} from '@korvane/portfolio';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { usePortfolioTransactionsContextValue } from '../../features/portfolio/transactions/use-portfolio-transactions';
import { Providers, queryClient, signIn, store } from '../../testing/application';
import { TransactionsContext, useTransactionsContext } from './transactions-context';
import { usePortfolioTransactionFilter } from './use-transaction-filter';
import { usePortfolioTransactionList } from './use-transaction-list';
import { usePortfolioTransactionSearch } from './use-transaction-search';

/** Signs in, loads a portfolio and returns its uuid. */
export const openPortfolio = async (name = 'Long-term') => {
  await signIn('demo@example.com');
  await prefetchDashboards(queryClient);
  const uuid = getDashboards(queryClient).find((other) => other.name === name)?.uuid ?? '';
  await act(() => store.dispatch(getBaseDashboard({ uuid })));
  return uuid;
};

const useWholeList = () => {
  const [page, actions] = usePortfolioTransactionList(false);
  const [search, { onChange: type }] = usePortfolioTransactionSearch();
  const [{ selectedFilter }, { onChange: choose }] = usePortfolioTransactionFilter();
  const { count, empty } = useTransactionsContext();
  const rows = page.sections.flatMap(({ data }) => data);
  return { ...page, ...actions, ...search, selectedFilter, type, choose, rows, count, empty };
};

type Props = { uuid: string; children: ReactNode };

const PortfolioTransactions = ({ uuid, children }: Props) => (
  <TransactionsContext value={usePortfolioTransactionsContextValue(uuid)}>
    {children}
  </TransactionsContext>
);

/** A screen that can lose the focus to another one and get it back. */
const createScreen = () => {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const addListener = (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const setFocused = (value: boolean) => {
    isFocused = value;
    for (const listener of listeners) listener();
  };
  return { navigation: { addListener, isFocused: () => isFocused } as never, setFocused };
};

/** Renders the hooks of the screen with all transactions. */
export const openList = async (
  uuid: string,
  Transactions: ComponentType<Props> = PortfolioTransactions,
) => {
  const { navigation, setFocused } = createScreen();
  const { result, unmount } = renderHook(useWholeList, {
    wrapper: ({ children }) => (
      <Providers>
        <NavigationContext value={navigation}>
          <Transactions uuid={uuid}>{children}</Transactions>
        </NavigationContext>
      </Providers>
    ),
  });
  const settle = () => waitFor(() => expect(result.current.loading).toBe(false));
  await settle();
  /** Loads all pages and returns the transactions without splits. */
  const readToEnd = async () => {
    for (let read = 0; read < result.current.count; read += DEFAULT_TRANSACTION_LIMIT) {
      act(() => result.current.fetchMore());
      await settle();
    }
    return result.current.rows.filter(({ transaction_type: type }) => type !== 'SPLIT');
  };
  const comeBack = async () => {
    act(() => setFocused(false));
    act(() => setFocused(true));
    await settle();
  };
  return { comeBack, list: result, readToEnd, settle, unmount };
};
