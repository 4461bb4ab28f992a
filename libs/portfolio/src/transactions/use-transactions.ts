/*
 * Gives components a paged list from the query cache, and a function that counts transactions. The
 * caller's variables take two ways: cleaned of values that only the device knows, they go to the
 * query; unchanged, they decide which splits are added to the rows. While a new filter loads, the
 * former rows stand in, but only within the same portfolio.
 */
import type {
  GetDashboardTransactionsQuery,
  GetDashboardTransactionsQueryVariables,
} from '@korvane/gql';
import {
  isFetchingMore,
  isPartOfEntry,
  lookUp,
  type QueryOptions,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { nullishItemListToItemList } from '@korvane/utils';
import { useState } from 'react';
import { GET_DASHBOARD_TRANSACTIONS_COUNT } from '../documents/transactions';
import type { TransactionRow } from '../record/dashboard-record';
import { ALL, FILTER_VALUES } from '../vocabulary/transactions';
import { getTransactionsQuery } from './fetch-transactions';
import type { SearchedPosition } from './search-positions';
import { getSplits, isOnlySplits } from './splits';

type Variables = GetDashboardTransactionsQueryVariables;
type Options = Pick<
  QueryOptions<GetDashboardTransactionsQuery>,
  'fetchPolicy' | 'skip' | 'onCompleted' | 'onError'
> & {
  variables: Variables;
  /** The list includes the splits of these positions. */
  positions?: readonly SearchedPosition[];
};

const UNKNOWN_TO_SERVER: unknown[] = [ALL, FILTER_VALUES.SPLIT];

/**
 * Turns ['all'] into [] and ['SPLIT', 'DIVIDEND'] into ['DIVIDEND']. Types that aren't an array
 * pass through unchanged.
 */
export const prepareQueryVariables = (variables: Variables) => {
  const { transaction_type__in: types } = variables;
  return Array.isArray(types)
    ? {
        ...variables,
        transaction_type__in: types.filter((type) => !UNKNOWN_TO_SERVER.includes(type)),
      }
    : variables;
};

/** A list of transactions that is kept in the cache and loaded page by page. */
export const useTransactions = ({
  variables,
  positions,
  fetchPolicy = 'cache-and-network',
  ...options
}: Options) => {
  const { query, variables: own } = getTransactionsQuery(variables.uuid);
  // The uuid is taken out here and comes back through `own`, which is empty for an aggregated
  // portfolio.
  const { uuid: _, ...filters } = prepareQueryVariables(variables);
  const { data, previousData, networkStatus, queryStatus, ...result } = useQuery(query, {
    ...options,
    context: { isOptional: isPartOfEntry },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    variables: { ...filters, ...own },
  });
  // The portfolio that last had data. After a change from P to Q it is still P, so the rows of P
  // aren't kept for Q.
  const [answered, setAnswered] = useState(variables.uuid);
  if (data && answered !== variables.uuid) setAnswered(variables.uuid);
  // The former rows stay until the answer for another page or type arrives, but not those of another
  // portfolio.
  const isKept = result.loading && answered === variables.uuid;
  const list = (data ?? (isKept ? previousData : undefined))?.transactions;
  const rows: TransactionRow[] = nullishItemListToItemList(list?.results, []);
  const splits = positions ? getSplits({ positions, transactions: rows }, variables) : [];
  // The former rows can't be continued with the new variables.
  const hasMore = data?.transactions?.hasMore ?? false;
  // Counts the results as they were loaded, without splits, because the next page starts at this
  // offset: 10 results and one split continue at 10, not 11.
  const length = list?.results?.length ?? 0;
  const fetchingMore = isFetchingMore(networkStatus);

  return {
    transactions: isOnlySplits(variables.transaction_type__in) ? splits : [...rows, ...splits],
    error: result.error,
    // Does nothing while a page is loading, since a second call would request the same offset
    // again.
    fetchMore: (extra?: Partial<Variables>) =>
      hasMore && !fetchingMore
        ? result.fetchMore({ variables: { offset: length, ...extra } })
        : undefined,
    fetchingMore,
    hasMore,
    initialLoading: queryStatus.initialLoading,
    length,
    loading: result.loading,
    refetch: result.refetch,
  };
};

type CountOptions = { fetchPolicy?: 'cache-first' | 'network-only' };

/** Returns a function that loads the number of transactions of a portfolio. */
export const useGetTransactionsCount = ({ fetchPolicy = 'cache-first' }: CountOptions = {}) => {
  const queryClient = useQueryClient();
  // This function is new on each render, so an effect that depends on it would run each time.
  return async (uuid: string): Promise<number> => {
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS_COUNT, {
      ...(fetchPolicy === 'network-only' ? lookUp() : { fetchPolicy }),
      variables: { uuid },
    });
    // An answer without a count gives 0, just like an empty portfolio.
    return data?.getDashboardTransactions?.count ?? 0;
  };
};
