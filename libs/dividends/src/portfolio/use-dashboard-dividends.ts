import { DividendType } from '@korvane/gql';
import { useNewDay } from '@korvane/instruments';
import { getDividendsQuery } from '@korvane/portfolio';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import { useMemo, useState } from 'react';
import type { DashboardDividend } from './insights';

/** One object for every empty answer, so that nobody takes it for news. */
const NO_DIVIDENDS: readonly DashboardDividend[] = [];

/** All that figures are made of; named in the same order everywhere, they are asked for once. */
export const ALL_TYPES = [DividendType.REGULAR, DividendType.FORECASTED];

type Choice = {
  /** A portfolio's own name, or the code under which it was shared. */
  uuid: string;
  /** Without one, that of the person. */
  currency?: string;
  type?: DividendType[];
};

export type DashboardDividendsOptions = Choice & Pick<QueryOptions, 'fetchPolicy' | 'skip'>;

/** What a portfolio has received and is going to receive. */
export const useDashboardDividends = ({
  uuid,
  currency,
  fetchPolicy = 'cache-and-network',
  skip,
  type = [DividendType.REGULAR],
}: DashboardDividendsOptions) => {
  const userCurrency = useUserCurrencySelector();
  const { query, variables } = getDividendsQuery(uuid);
  const { data, previousData, error, loading, queryStatus, refetch } = useQuery<Answer>(query, {
    fetchPolicy,
    skip,
    variables: { ...variables, currency: currency || userCurrency, dividend_type: type },
  });
  const known = (data ?? (loading ? previousData : undefined))?.dividends ?? NO_DIVIDENDS;
  return {
    dividends: useAsOfToday(known),
    error,
    initialLoading: queryStatus.initialLoading,
    loading,
    refetch,
  };
};

/** Another list when a new day has begun: some of the same dividends are paid from then on. */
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
    fetchPolicy: 'network-only',
    variables: { ...variables, currency, dividend_type: type },
  });
  return data?.dividends ?? NO_DIVIDENDS;
};

type Answer = { dividends: readonly DashboardDividend[] | null };
