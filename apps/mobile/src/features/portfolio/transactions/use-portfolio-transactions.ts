import {
  ALL,
  DashboardFields,
  DEFAULT_TRANSACTION_LIMIT,
  getTransactions,
  OVERVIEW_LIMIT,
  type TransactionsPage,
  useDashboard,
} from '@korvane/portfolio';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { TransactionsContextValue } from '../../../components/transactions/transactions-context';
import type { AppStore } from '../../../store';

/** Returns the loaded transactions of a portfolio, and a function that loads others. */
const usePortfolioTransactionsContext = (uuid: string): TransactionsContextValue => {
  const dispatch = useDispatch<AppStore['dispatch']>();
  const page = useDashboard(uuid, DashboardFields.TRANSACTIONS);
  return {
    ...page,
    get: (request) => void dispatch(getTransactions({ ...request, uuid })),
    isSearchDisabled: false,
  };
};

/** The context of the full list. */
export const usePortfolioTransactionsContextValue = (uuid: string): TransactionsContextValue => ({
  ...usePortfolioTransactionsContext(uuid),
  limit: DEFAULT_TRANSACTION_LIMIT,
});

type Newest = Pick<TransactionsPage, 'list' | 'count'>;

const isNewest = ({ list, filter, offset }: TransactionsPage) =>
  list.length > 0 && filter === ALL && offset === 0;

/**
 * The context of the preview on the portfolio's page. It shares its state with the full list, and
 * keeps the newest transactions while that list is filtered.
 */
export const usePortfolioTransactionsOverviewContextValue = (
  uuid: string,
): TransactionsContextValue => {
  const context = usePortfolioTransactionsContext(uuid);
  const [newest, setNewest] = useState<Newest>({ list: [], count: 0 });
  if (isNewest(context) && context.list !== newest.list) {
    setNewest({ list: context.list, count: context.count });
  }
  return { ...context, ...newest, limit: OVERVIEW_LIMIT };
};
