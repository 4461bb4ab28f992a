import {
  FILTER_VALUES,
  getGroupedTransactionSections,
  getOrderedTransactions,
  type TransactionRow,
} from '@korvane/portfolio';
import { useMountEffect } from '@korvane/utils';
import { useGoneTransactions } from './gone-transactions';
import { useTransactionsContext } from './transactions-context';

/** The rows by month, the newest first; an overview has the first few. */
export const usePortfolioTransactionSections = (
  rows: readonly TransactionRow[],
  isOverview: boolean,
) => {
  const gone = useGoneTransactions();
  const present = gone.length > 0 ? rows.filter(({ id }) => !gone.includes(id)) : rows;
  return getGroupedTransactionSections(getOrderedTransactions(present, isOverview));
};

/** Splits are the device's own; they stand after what the server has sent. */
const isOfServer = ({ transaction_type }: TransactionRow) =>
  transaction_type !== FILTER_VALUES.SPLIT;

/** The list around the caller. When it is first shown, it is loaded from its beginning. */
export const usePortfolioTransactionList = (isOverview: boolean) => {
  const { list, limit, empty, loading = false, request, get, ...page } = useTransactionsContext();
  const sections = usePortfolioTransactionSections(list, isOverview);
  const refresh = () => get({ offset: 0, limit });
  useMountEffect(refresh);

  const fetchMore = () => {
    if (isOverview || empty || loading) return;
    // Where the rows end, not where the last page did: some may have been deleted since.
    get({ offset: list.filter(isOfServer).length, limit });
  };
  /** The last request brought nothing but a failure. */
  const retry = request && !loading ? () => get(request) : undefined;
  return [
    { ...page, sections, loading, request },
    { fetchMore, refresh, retry },
  ] as const;
};
