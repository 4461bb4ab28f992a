/*
 * Loads a portfolio's dividends, then the yields of the instruments in them, and computes the
 * insights from both. The two requests run one after the other, because the second needs the
 * `isin` values from the first. Their loading states are merged into one for the caller.
 */
import { uniq } from 'es-toolkit/array';
import { useGetYields } from '../use-yields';
import { insightsComputations } from './insights';
import {
  ALL_TYPES,
  type DashboardDividendsOptions,
  useDashboardDividends,
} from './use-dashboard-dividends';

type Options = Omit<DashboardDividendsOptions, 'type'> & {
  /** For callers that only need the list of dividends. */
  skipCalculations?: boolean;
  skipYields?: boolean;
};

/** The dividends of a portfolio, and their sums by year and month. */
export const useDashboardDividendsInsights = ({
  uuid,
  currency,
  fetchPolicy = 'cache-and-network',
  skip = false,
  skipCalculations = false,
  skipYields = false,
}: Options) => {
  const records = useDashboardDividends({ uuid, currency, fetchPolicy, type: ALL_TYPES });
  const { dividends } = records;
  const isEmpty = dividends.length === 0;
  // An instrument usually pays more than once, so its `isin` is sent only once. Without dividends
  // there is nothing to ask for.
  const { yields, ...ofYields } = useGetYields({
    fetchPolicy,
    skip: skip || skipYields || isEmpty,
    variables: { isin__in: uniq(dividends.map(({ isin }) => isin)) },
  });
  const initialLoading = records.initialLoading || ofYields.initialLoading;
  // Waits for the first load of both, so that no insights are computed from dividends whose yields
  // are still on their way.
  const isLeftOut = initialLoading || isEmpty || skipCalculations;
  const dividendsInsights = isLeftOut ? null : insightsComputations.compute({ dividends, yields });
  return {
    dividends,
    dividendsInsights,
    error: records.error,
    initialLoading,
    loading: records.loading || ofYields.loading,
    refetch: records.refetch,
  };
};
