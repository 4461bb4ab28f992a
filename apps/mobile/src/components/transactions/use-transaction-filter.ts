import { ALL, TRANSACTION_FILTERS, type TransactionFilter } from '@korvane/portfolio';
import { useTransactionsContext } from './transactions-context';

/** The selected type, also while its list is still loading. */
export const usePortfolioTransactionFilter = () => {
  const { get, limit, loading, request, ...page } = useTransactionsContext();
  const { filter } = (loading && request) || page;
  const onChange = (type: TransactionFilter) => {
    if (type !== filter) get({ offset: 0, limit, filter: type });
  };
  const isOffered = TRANSACTION_FILTERS.some(({ type }) => type === filter);
  return [{ selectedFilter: isOffered ? filter : ALL }, { onChange }] as const;
};
