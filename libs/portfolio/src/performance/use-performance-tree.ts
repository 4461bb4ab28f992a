import type { PortfolioPerformanceInterval } from '@korvane/gql';
import { isRefetching, type QueryOptions, useQuery } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { DashboardFields } from '../record/dashboard-record';
import { useDashboard } from '../store/selectors';
import { build } from './build';
import { getPerformanceVariables } from './fetch-performance';
import { toLivePerformance, updateTimeseries } from './live-performance';
import {
  type PerformanceData,
  type PerformancePeriod,
  type PerformancePoint,
  type PerformanceTree,
  stubPerformance,
} from './performance-tree';
import { getPeriodBreakdown } from './period-breakdown';

export interface PerformanceOptions extends Pick<QueryOptions, 'fetchPolicy'> {
  /** A portfolio's own name, or the code under which it was shared. */
  uuid: string;
  /** Without one, that of the person. */
  currency?: string;
}

type Options = PerformanceOptions & { interval?: PortfolioPerformanceInterval };

/** What a portfolio has earned in every period, as of now. */
export const usePerformanceTree = ({
  uuid,
  currency: givenCurrency,
  interval,
  fetchPolicy = 'cache-and-network',
}: Options) => {
  const { t } = useTranslation();
  const userCurrency = useUserCurrencySelector();
  const currency = givenCurrency || userCurrency;
  const { data, loading, networkStatus, refetch } = useQuery(GET_PORTFOLIO_PERFORMANCE, {
    // A renewal that fails takes nothing away.
    errorPolicy: 'all',
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    skip: !uuid,
    variables: getPerformanceVariables({ uuid, currency, interval }),
  });
  const answer = data?.performance;
  const built = useBuiltPerformance(answer, `${uuid} ${currency}`, currency);

  const total = useTotalOf(built?.data, uuid, currency);
  const live = updateTimeseries({ data: built?.data, interval, total });
  const performance =
    built && live
      ? toLivePerformance({ ...built, timeseries: built.data.timeseries, live })
      : stubPerformance([], currency);

  const positions = useDashboard(uuid, DashboardFields.POSITIONS);
  const sold = useDashboard(uuid, DashboardFields.SOLD);
  const hasFailed = Boolean(uuid) && !built && !loading && !answer;
  return {
    performance,
    getPeriodBreakdown: (performancePeriod: PerformancePeriod | Nullish) =>
      getPeriodBreakdown({
        performancePeriod,
        // How much of what was sold belongs to one year isn't known.
        positions:
          performancePeriod === performance.alltime ? [...positions, ...sold.total] : undefined,
        t,
      }),
    /** There is nothing to show, and nothing on its way. */
    hasFailed,
    initialLoading: !built && !hasFailed,
    loading,
    refetching: isRefetching(networkStatus),
    refetch,
  };
};

/** A tree is as good as the series that it was built from, however often a screen is opened. */
const performanceCache = new WeakMap<readonly PerformancePoint[], PerformanceTree>();

interface Built {
  data: PerformanceData;
  performance: PerformanceTree;
}

/** The tree of the newest answer; until it is built, that of the answer before to the same question. */
const useBuiltPerformance = (
  data: PerformanceData | Nullish,
  question: string,
  currency: string,
): Built | undefined => {
  const [last, setLast] = useState<Built & { question: string }>();
  useEffect(() => {
    if (!data || performanceCache.has(data.timeseries)) return;
    let isOutrun = false;
    const show = (performance: PerformanceTree) => {
      performanceCache.set(data.timeseries, performance);
      if (!isOutrun) setLast({ data, performance, question });
    };
    const fail = (error: unknown) =>
      setLast(() => {
        // For the boundary around the screen.
        throw error;
      });
    build({ currency, timeseries: data.timeseries }).then(show, fail);
    return () => {
      isOutrun = true;
    };
  }, [currency, data, question]);

  const known = data && performanceCache.get(data.timeseries);
  if (data && known) return { data, performance: known };
  return last?.question === question ? last : undefined;
};

/**
 * What the portfolio is worth now, if it can be compared with the answer: both are in one currency
 * and know of the same trades. Somebody else's hidden amounts are rounded, so they can't.
 */
const useTotalOf = (data: PerformanceData | Nullish, uuid: string, currency: string) => {
  const total = useDashboard(uuid, DashboardFields.TOTAL);
  const isCovered = useDashboard(uuid, DashboardFields.IS_COVERED);
  const purchasePrice = useDashboard(uuid, DashboardFields.MAX_UNREALIZED_PURCHASE_PRICE);
  const isSameCurrency = useDashboard(uuid, 'currency') === currency;
  const invested = data?.timeseries.at(-1)?.invested_capital ?? 0;
  const isComparable = isSameCurrency && !isCovered && Math.abs(purchasePrice - invested) < 0.01;
  return isComparable ? total : undefined;
};
