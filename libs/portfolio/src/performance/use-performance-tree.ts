import type { PortfolioPerformanceInterval } from '@korvane/gql';
import { isRefetching, type QueryOptions, useQuery } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { type Nullish, useAbortableEffect } from '@korvane/utils';
import { useState } from 'react';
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
  /** The uuid of a portfolio, or its share code. */
  uuid: string;
  /** Without it, the user's own currency is used. */
  currency?: string;
}

type Options = PerformanceOptions & { interval?: PortfolioPerformanceInterval };

/** The current performance of a portfolio in every period. */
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
    // Keeps the earlier answer when a reload fails.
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
        // It's unknown which of the sales belong to a single year.
        positions:
          performancePeriod === performance.alltime ? [...positions, ...sold.total] : undefined,
        t,
      }),
    /** Nothing can be shown, and nothing is loading. */
    hasFailed,
    initialLoading: !built && !hasFailed,
    loading,
    refetching: isRefetching(networkStatus),
    refetch,
  };
};

/** Keeps each tree with its series, so that it isn't built again when a screen is reopened. */
const performanceCache = new WeakMap<readonly PerformancePoint[], PerformanceTree>();

interface Built {
  data: PerformanceData;
  performance: PerformanceTree;
}

/**
 * The tree of the newest answer. Until it's built, the tree of the answer before, if that was for
 * the same portfolio and currency.
 */
const useBuiltPerformance = (
  data: PerformanceData | Nullish,
  requestKey: string,
  currency: string,
): Built | undefined => {
  const [last, setLast] = useState<Built & { requestKey: string }>();
  useAbortableEffect(
    (signal) => {
      if (!data || performanceCache.has(data.timeseries)) return;
      const show = (performance: PerformanceTree) => {
        performanceCache.set(data.timeseries, performance);
        if (!signal.aborted) setLast({ data, performance, requestKey });
      };
      const fail = (error: unknown) =>
        setLast(() => {
          // Thrown while rendering, so that the error boundary around the screen catches it.
          throw error;
        });
      build({ currency, timeseries: data.timeseries }).then(show, fail);
    },
    [currency, data, requestKey],
  );

  const known = data && performanceCache.get(data.timeseries);
  if (data && known) return { data, performance: known };
  return last?.requestKey === requestKey ? last : undefined;
};

/**
 * The current value of the portfolio if it can be compared with the answer: both must have the same
 * currency and the same trades. Amounts that the owner hides are rounded, so they can't be
 * compared.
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
