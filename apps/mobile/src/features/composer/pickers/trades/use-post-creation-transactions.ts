import { useDashboards, useTransactions } from '@korvane/portfolio';
import { useState } from 'react';
import { TRANSACTIONS_FILTERS } from '../../post-form';

/**
 * The trades that a post can show, from one portfolio at a time. Starts with the first portfolio.
 */
export const usePostCreationTransactions = () => {
  const [dashboards, list] = useDashboards();
  const [chosen, setUUID] = useState('');
  const uuid = chosen || (dashboards[0]?.uuid ?? '');
  const { transactions, error, fetchMore, fetchingMore, initialLoading, refetch } = useTransactions(
    {
      variables: { uuid, transaction_type__in: TRANSACTIONS_FILTERS, limit: 10, offset: 0 },
      fetchPolicy: 'network-only',
      skip: !uuid,
    },
  );
  return {
    dashboards,
    uuid,
    setUUID,
    transactions,
    initialLoading: uuid ? initialLoading : list.initialLoading,
    fetchingMore,
    // A failed page is requested again when the end of the list is reached the next time.
    onEndReached: () => void fetchMore()?.catch(() => {}),
    /** Set after a failure; repeats the request. */
    retry: error && (() => void refetch().catch(() => {})),
  };
};
