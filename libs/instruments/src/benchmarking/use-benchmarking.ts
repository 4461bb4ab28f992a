import { useQuery } from '@korvane/query';
import { useMemo } from 'react';
import { BENCHMARK } from '../documents/benchmark';
import { type ComparisonPoint, getBenchmarkingQuotes, getVariables } from './comparison';
import type { BenchmarkItem } from './items';

const NO_POINTS: ComparisonPoint[] = [];

/** The values of the chosen items over the same time. */
export const useBenchmarking = (items: readonly BenchmarkItem[]) => {
  const { data, error, loading, queryStatus, refetch } = useQuery(BENCHMARK, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: items.length === 0,
    variables: getVariables(items),
  });
  const points = (data?.benchmark as ComparisonPoint[] | null | undefined) ?? NO_POINTS;
  return {
    data: points,
    error,
    initialLoading: queryStatus.initialLoading,
    loading,
    // Memoised, because there can be thousands of points and the chart is drawn from them.
    quotes: useMemo(() => getBenchmarkingQuotes(items, points), [items, points]),
    refetch,
  };
};
