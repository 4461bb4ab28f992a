import { DividendType } from '@korvane/gql';
import { useNewDay } from '@korvane/instruments';
import { DIVIDENDS_CONTEXT, getDividendsQuery } from '@korvane/portfolio';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import { useMemo, useState } from 'react';
import type { DashboardDividend } from './insights';

/** A constant, so that memoised values don't change while there are no dividends. */
const NO_DIVIDENDS: readonly DashboardDividend[] = [];

/**
 * The types that calculations need. Always in the same order, so that all components share one
 * request.
 */
export const ALL_TYPES = [DividendType.REGULAR, DividendType.FORECASTED];

type Choice = {
  /** The uuid of a portfolio, or its share code. */
  uuid: string;
  /** Without it, the user's own currency is used. */
  currency?: string;
  type?: DividendType[];
};

export type DashboardDividendsOptions = Choice & Pick<QueryOptions, 'fetchPolicy' | 'skip'>;

/** The dividends that a portfolio has received or will receive. */
export const useDashboardDividends = ({
  uuid,
  currency,
  fetchPolicy = 'cache-and-network',
  skip,
  type = [DividendType.REGULAR],
}: DashboardDividendsOptions) => {
  const userCurrency = useUserCurrencySelector();
  const { query, variables } = getDividendsQuery(uuid);
  const { data, error, loading, queryStatus, refetch } = useQuery<Answer>(query, {
    context: DIVIDENDS_CONTEXT,
    fetchPolicy,
    skip,
    variables: { ...variables, currency: currency || userCurrency, dividend_type: type },
  });
  return {
    dividends: useAsOfToday(data?.dividends ?? NO_DIVIDENDS),
    error,
    initialLoading: queryStatus.initialLoading,
    loading,
    refetch,
  };
};

/**
 * Returns a new list when a new day has started, because some of the same dividends count as paid
 * from then on.
 */
const useAsOfToday = (dividends: readonly DashboardDividend[]) => {
  const [day, setDay] = useState(0);
  useNewDay(() => setDay((before) => before + 1));
  return useMemo(() => (day > 0 ? [...dividends] : dividends), [day, dividends]);
};

export const fetchDashboardDividends = async (
  client: QueryClient,
  { uuid, currency = '', type = [DividendType.REGULAR] }: Choice,
) => {
  const { query, variables } = getDividendsQuery(uuid);
  const { data } = await client.query<Answer, object>(query, {
    context: DIVIDENDS_CONTEXT,
    fetchPolicy: 'network-only',
    variables: { ...variables, currency, dividend_type: type },
  });
  return data?.dividends ?? NO_DIVIDENDS;
};

type Answer = { dividends: readonly DashboardDividend[] | null };
