import { DividendType } from '@korvane/gql';
import { useQueryErrorRefetch } from '@korvane/instruments';
import { DIVIDENDS_CONTEXT, GET_AGGREGATED_DASHBOARD_DIVIDENDS } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';

interface Options {
  isin: string;
  currency: string;
  dividendType?: DividendType;
  skip: boolean;
}

/** Returns the received dividends of an instrument in all portfolios. */
export const useDividendsQuery = ({
  isin,
  currency,
  dividendType = DividendType.REGULAR,
  skip,
}: Options) => {
  const { data, error, loading, networkStatus, queryStatus, refetch } = useQuery(
    GET_AGGREGATED_DASHBOARD_DIVIDENDS,
    {
      context: DIVIDENDS_CONTEXT,
      fetchPolicy: 'cache-and-network',
      skip,
      variables: { isin, currency, dividend_type: [dividendType] },
    },
  );
  useQueryErrorRefetch({ error, loading, networkStatus, refetch });
  return { dividends: data?.dividends, initialLoading: queryStatus.initialLoading };
};
