import { ConnectionFlow, PortfolioImportCategory, PortfolioImportType } from '@korvane/gql';
import {
  isFetchingMore,
  isPartOfEntry,
  isRefetching,
  useQuery,
  useReactiveVar,
} from '@korvane/query';
import { useCountry } from '@korvane/settings';
import { useDebouncedValue, usePreviousNonNullish } from '@korvane/utils';
import { useState } from 'react';
import { NO_SOURCE } from '../vocabulary/custom-slug';
import { GET_PORTFOLIO_IMPORT_OPTIONS } from './documents';
import { buildHasMoreKey, hasMore } from './has-more';

const POPULAR_BROKERS_LIMIT = 6;
const REGULAR_BROKERS_LIMIT = 10;

const TYPES: Record<ConnectionFlow, PortfolioImportType> = {
  [ConnectionFlow.REATTACH]: PortfolioImportType.CONNECT,
  [ConnectionFlow.CREATE]: PortfolioImportType.CREATION,
  [ConnectionFlow.RENEW]: PortfolioImportType.UPDATE,
  [ConnectionFlow.MANUAL_UPDATE]: PortfolioImportType.UPDATE,
};

/** The providers of a category or search, with paging. */
export const usePortfolioImportSearch = (
  flow: ConnectionFlow,
  search: string,
  category?: PortfolioImportCategory,
) => {
  const debouncedSearch = useDebouncedValue(search);
  const isPopular = category === PortfolioImportCategory.POPULAR;
  const limit = isPopular ? POPULAR_BROKERS_LIMIT : REGULAR_BROKERS_LIMIT;
  const variables = {
    type: TYPES[flow],
    search: debouncedSearch,
    category,
    limit,
    page: 1,
    location: useCountry(),
  };
  const { data, error, loading, networkStatus, refetch, ...query } = useQuery(
    GET_PORTFOLIO_IMPORT_OPTIONS,
    {
      variables,
      context: { isOptional: isPartOfEntry },
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
    },
  );
  const prevData = usePreviousNonNullish(data);
  // After a failure and during another attempt, the results of the last search would look like those
  // of this one.
  const isNewSearch = loading && !isRefetching(networkStatus);
  const shown = data ?? (isNewSearch ? prevData : undefined);
  const key = buildHasMoreKey(variables);
  const page = useReactiveVar(hasMore)[key];
  const canFetchMore = Boolean(page) && !loading;
  const [brokenList, setBrokenList] = useState<string>();

  const fetchMore = async () => {
    if (!canFetchMore) return;
    setBrokenList(undefined);
    await query.fetchMore({ variables: { ...variables, page } }).catch(() => setBrokenList(key));
  };
  return {
    options: (shown?.options ?? []).filter(({ slug }) => slug !== NO_SOURCE),
    loading,
    isFetchingMore: isFetchingMore(networkStatus),
    /** Whether the next page has failed. `fetchMore` requests it again. */
    isPageMissing: brokenList === key,
    canFetchMore,
    fetchMore,
    debouncedSearch,
    data,
    prevData,
    error,
    refetch,
  };
};
