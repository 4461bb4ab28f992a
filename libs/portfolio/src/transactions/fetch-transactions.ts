import type { GetDashboardTransactionsQuery, TransactionFragment } from '@korvane/gql';
import {
  isPartOfEntry,
  type OperationVariables,
  type QueryClient,
  type TypedDocumentNode,
  withoutClientFields,
} from '@korvane/query';
import { getPaginatedList, isNotNullish } from '@korvane/utils';
import {
  GET_AGGREGATED_DASHBOARD_TRANSACTIONS,
  GET_DASHBOARD_TRANSACTIONS,
} from '../documents/transactions';
import { FRESH_FOR_STORE } from '../fetching/fresh';
import { isAggregated } from '../record/dashboard-key';
import type { TransactionRow, TransactionsPage } from '../record/dashboard-record';
import { ALL, FILTER_VALUES, type TransactionFilter } from '../vocabulary/transactions';
import { rememberTransactions } from './remembered-transactions';
import { type SearchedPosition, searchPositions } from './search-positions';
import { getSplits } from './splits';

export const getTransactionsQuery = (uuid: string) => ({
  query: (isAggregated(uuid)
    ? GET_AGGREGATED_DASHBOARD_TRANSACTIONS
    : GET_DASHBOARD_TRANSACTIONS) as TypedDocumentNode<
    GetDashboardTransactionsQuery,
    OperationVariables
  >,
  variables: isAggregated(uuid) ? {} : { uuid },
});

export interface TransactionsRequest {
  uuid: string;
  offset: number;
  limit: number;
  /**
   * Without `filter` or `search`, those of the last request are used. An empty `search` ends the
   * last search.
   */
  filter?: TransactionFilter | '';
  search?: string;
}

interface Context {
  transactions: Pick<TransactionsPage, 'filter' | 'search'>;
  /** The positions to search. */
  positions: readonly SearchedPosition[];
  queryClient: QueryClient;
}

export interface TransactionsFetchResult extends Omit<TransactionsPage, 'empty' | 'loading'> {
  uuid: string;
  /** The ISINs that the search has found. */
  isins: string[];
}

interface PageVariables extends OperationVariables {
  filter: TransactionFilter;
  limit: number;
  offset: number;
}

interface PageAnswer {
  transactions: { count: number; results: readonly (TransactionFragment | null)[] | null } | null;
}

/** Loads one page without the cache, which would return all its pages joined. */
export const fetchTransactionsPage = async (
  queryClient: QueryClient,
  query: TypedDocumentNode<PageAnswer, never>,
  { filter, ...variables }: PageVariables,
) => {
  // The server has no splits. The device creates them.
  if (filter === FILTER_VALUES.SPLIT) return { count: 0, list: [] };
  const { data } = await queryClient.query<PageAnswer, OperationVariables>(
    withoutClientFields(query),
    {
      ...FRESH_FOR_STORE,
      context: { ...FRESH_FOR_STORE.context, isOptional: isPartOfEntry },
      variables: { ...variables, ...(filter !== ALL && { transaction_type__in: [filter] }) },
    },
  );
  if (!data?.transactions) return undefined;
  const { count, results } = data.transactions;
  const list = (results ?? []).filter(isNotNullish);
  rememberTransactions(list, queryClient.getCache());
  return { count, list };
};

const MAX_PER_PAGE = 500;

/** Loads all transactions that a portfolio has of these instruments. */
export const fetchTransactionsOf = async (
  queryClient: QueryClient,
  uuid: string,
  isins: readonly string[],
) => {
  // Pages are requested again in the next session, which may be another member's.
  const inSession = queryClient.bindToSession();
  const all: TransactionFragment[] = [];
  for (let hasMore = isins.length > 0; hasMore; ) {
    const request = fetchTransactionsPage(queryClient, GET_DASHBOARD_TRANSACTIONS, {
      uuid,
      isin__in: isins,
      filter: ALL,
      limit: MAX_PER_PAGE,
      offset: all.length,
    });
    const page = await inSession(request);
    if (!page) throw new Error('The answer contains no transactions.');
    all.push(...page.list);
    hasMore = page.list.length > 0 && all.length < page.count;
  }
  return all;
};

/** Loads a page. A search looks for positions on the device, and the server gets their ISINs. */
export const fetchTransactions = async (
  { uuid, offset, limit, ...request }: TransactionsRequest,
  { transactions, positions, queryClient }: Context,
): Promise<TransactionsFetchResult> => {
  const search = request.search ?? transactions.search;
  const filter = request.filter || transactions.filter;
  const isins = search ? searchPositions(positions, search).map(({ isin }) => isin) : [];
  const nothing = { uuid, list: [], count: 0, offset: 0, limit, filter, isins, search };
  if (search && isins.length === 0) return nothing;

  const { query, variables } = getTransactionsQuery(uuid);
  const page = await fetchTransactionsPage(queryClient, query, {
    ...variables,
    filter,
    offset,
    limit,
    ...(isins.length > 0 && { isin__in: isins }),
  });
  return page ? { ...nothing, ...page, offset } : { ...nothing, filter: ALL, isins: [] };
};

interface Stored {
  positions: readonly SearchedPosition[];
  transactions: readonly TransactionRow[];
}

/** Adds a loaded page to the list, and the splits of the same time. */
export const handleTransactionsResponse = (
  { count, filter, isins, limit, list: page, offset, search }: TransactionsFetchResult,
  { positions, transactions: stored }: Stored,
): TransactionsPage => {
  const transactions = getPaginatedList(page, stored, offset);
  const splits = getSplits(
    { positions, transactions, search },
    { transaction_type__in: filter, isin__in: isins },
  );
  return {
    list: [...transactions, ...splits],
    empty: page.length === 0,
    count,
    offset,
    limit,
    filter,
    search: search || '',
    loading: false,
  };
};
