import {
  FILTER_VALUES,
  getGroupedTransactionSections,
  getOrderedTransactions,
  type TransactionRow,
} from '@korvane/portfolio';
import { useMountEffect } from '@korvane/utils';
import { useGoneTransactions } from './gone-transactions';
import { useTransactionsContext } from './transactions-context';

/** The rows by month, newest first. An overview contains only the first few. */
export const usePortfolioTransactionSections = (
  rows: readonly TransactionRow[],
  isOverview: boolean,
) => {
  const gone = useGoneTransactions();
  const present = gone.length > 0 ? rows.filter(({ id }) => !gone.includes(id)) : rows;
  return getGroupedTransactionSections(getOrderedTransactions(present, isOverview));
};

/** Splits are added on the device, so they don't count for the server's offset. */
const isOfServer = ({ transaction_type }: TransactionRow) =>
  transaction_type !== FILTER_VALUES.SPLIT;

/** The list of the surrounding context. It is loaded from the beginning on mount. */
export const usePortfolioTransactionList = (isOverview: boolean) => {
  // Before the first request, which follows at once, `loading` is undefined.
  const { list, limit, empty, loading = true, request, get, ...page } = useTransactionsContext();
  const sections = usePortfolioTransactionSections(list, isOverview);
  const refresh = () => get({ offset: 0, limit });
  useMountEffect(refresh);

  const fetchMore = () => {
    if (isOverview || empty || loading) return;
    // Counts the rows instead of the pages, because some may have been deleted since.
    get({ offset: list.filter(isOfServer).length, limit });
  };
  /** Set if the last request has failed. */
  const retry = request && !loading ? () => get(request) : undefined;
  return [
    { ...page, sections, loading, request },
    { fetchMore, refresh, retry },
  ] as const;
};
