import { useIsLoggedIn } from '@korvane/auth';
import { useQueryErrorRefetch } from '@korvane/instruments';
import { GET_DASHBOARD_POSITION_BY_INSTRUMENT } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { usePriceSubscriptionWithFocused } from '../../../hooks/use-price-subscription-with-focused';
import { findDashboardPosition, getPosition } from './position-figures';

/** The figures of a position don't need the start of the day. */
const CONTEXT = { isOptional: ([field]: readonly unknown[]) => field === 'intraday' };

type Variables = { isin: string; currency: string; withIntradayPerformance: boolean };

/** Returns the user's holdings of an instrument in all portfolios. */
export const useGetAggregatedDashboard = ({
  skip,
  variables,
}: {
  skip?: boolean;
  variables: Variables;
}) => {
  const isLoggedIn = useIsLoggedIn();
  const { data, error, loading, networkStatus, queryStatus, refetch } = useQuery(
    GET_DASHBOARD_POSITION_BY_INSTRUMENT,
    {
      context: CONTEXT,
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
      skip: skip ?? !isLoggedIn,
      variables,
    },
  );
  // Retries without showing an error, because the page would look as if the user had no position.
  useQueryErrorRefetch({ error, loading, networkStatus, refetch });
  const { initialLoading } = queryStatus;
  return { dashboard: data?.dashboard, intraday: data?.intraday, initialLoading, loading, refetch };
};

/** Returns the user's position at the current price. */
export const usePositionQuery = ({ symbol, currency }: { symbol: string; currency: string }) => {
  const isLoggedIn = useIsLoggedIn();
  const { dashboard, intraday, initialLoading, refetch } = useGetAggregatedDashboard({
    skip: false,
    variables: { isin: symbol, currency, withIntradayPerformance: true },
  });
  const positions = dashboard?.positions;
  const { taxes = 0, costs = 0, dividends = 0 } = dashboard ?? {};

  const raw = positions?.find(findDashboardPosition(symbol));
  const currentPrice = usePriceSubscriptionWithFocused({
    currency,
    isin: symbol,
    options: { subscribe: Boolean(raw) },
    value: raw?.lastValue?.value ?? 0,
  });
  const position = getPosition({
    currency,
    currentPrice,
    intraday,
    positions,
    symbol,
    totalDividends: dividends,
    taxes,
    costs,
  });
  // The sample portfolio doesn't belong to the user.
  const isSample = isLoggedIn && Boolean(dashboard?.is_sample);
  return {
    refetch,
    initialLoading,
    position,
    positionExists: Boolean(position) && !isSample,
    hasDividends: dividends !== 0 && !isSample,
    spendings: { costs, taxes },
  };
};
