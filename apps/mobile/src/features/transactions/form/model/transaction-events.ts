/*
 * Builds analytics parameters by reading a transaction's fragment from the cache, without
 * requesting it, so the transaction has to be cached beforehand.
 */
import type { TransactionEventParamsFragment } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { getDashboardKindById, TRANSACTION_EVENT_PARAMS } from '@korvane/portfolio';
import type { QueryClient } from '@korvane/query';

/** Returns the analytics parameters of a transaction from the cache. */
export const getTransactionEventParams = (queryClient: QueryClient, id: number) => {
  const cache = queryClient.getCache();
  const transaction = cache.readFragment<TransactionEventParamsFragment>({
    fragment: TRANSACTION_EVENT_PARAMS,
    id: cache.identify({ __typename: 'Transaction', id }),
  });
  // If nothing is cached, the defaults apply: empty texts and −1 as the portfolio. The missing
  // category then gives "CUSTOM" as the asset type.
  const { isin = '', transaction_type = '', dashboard = -1, instrument } = transaction ?? {};
  const category = instrument?.category;
  return {
    symbol: isin,
    transaction_type,
    dashboard,
    dashboard_kind: getDashboardKindById(queryClient, dashboard) ?? '',
    asset_type: !category || is.custom(category) ? 'CUSTOM' : category,
  };
};
