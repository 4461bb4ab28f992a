import { PortfolioAnalysisStatus } from '@korvane/gql';
import {
  CREATE_ANALYSIS,
  GET_ANALYSIS,
  GET_ANALYSIS_INFO,
  GET_HAS_ANALYSIS,
  isAggregated,
} from '@korvane/portfolio';
import { useMutation, useQuery } from '@korvane/query';
import type { Nullish } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

/** Polled only while the screen is focused. */
const POLL_INTERVAL_MS = 3000;

const useAnalysisQueryParams = (uuid: string | undefined) => ({
  fetchPolicy: 'cache-first' as const,
  variables: { uuid: isAggregated(uuid ?? '') ? undefined : uuid },
});

const isCompleted = (analysis: { status: PortfolioAnalysisStatus } | Nullish) =>
  analysis?.status === PortfolioAnalysisStatus.COMPLETED;

/** Returns whether there is a completed analysis. Polls while one is in progress. */
export const usePortfolioHasAnalysis = (uuid?: string) => {
  const { data, queryStatus, startPolling, stopPolling } = useQuery(
    GET_HAS_ANALYSIS,
    useAnalysisQueryParams(uuid),
  );
  const isInProgress = data?.analysis?.status === PortfolioAnalysisStatus.IN_PROGRESS;
  const isAwaited = useIsFocused() && isInProgress;
  useEffect(() => {
    if (isAwaited) startPolling(POLL_INTERVAL_MS);
    return stopPolling;
  }, [isAwaited, startPolling, stopPolling]);
  return { hasAnalysis: isCompleted(data?.analysis), loading: queryStatus.initialLoading };
};

/** Returns the last analysis. `loading` stays true until the analysis is completed. */
export const usePortfolioAnalysis = (uuid?: string) => {
  const { data, startPolling, stopPolling } = useQuery(GET_ANALYSIS, useAnalysisQueryParams(uuid));
  const analysis = data?.analysis ?? null;
  return { data: analysis, loading: !isCompleted(analysis), startPolling, stopPolling };
};

export const useCreatePortfolioAnalysis = (dashboardUuid: string) => {
  const [createAnalysis, { data, loading }] = useMutation(CREATE_ANALYSIS, {
    variables: { payload: { dashboard_uuid: dashboardUuid } },
    refetchQueries: [GET_ANALYSIS, GET_ANALYSIS_INFO, GET_HAS_ANALYSIS],
  });
  return { createAnalysis, data: data?.createAnalysis, loading };
};
