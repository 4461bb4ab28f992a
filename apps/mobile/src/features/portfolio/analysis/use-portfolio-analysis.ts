import { ClientAuth } from '@korvane/auth';
import { PortfolioAnalysisStatus } from '@korvane/gql';
import {
  CREATE_ANALYSIS,
  GET_ANALYSIS,
  GET_ANALYSIS_INFO,
  GET_HAS_ANALYSIS,
  isAggregated,
} from '@korvane/portfolio';
import {
  isAnswerMissing,
  lookUp,
  makeVar,
  type QueryClient,
  useMutation,
  useQuery,
  useQueryClient,
  useReactiveVar,
} from '@korvane/query';
import { Logger, type Nullish } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Polled only while the screen is focused. */
const POLL_INTERVAL_MS = 3000;

const getVariables = (uuid: string | undefined) => ({
  uuid: isAggregated(uuid ?? '') ? undefined : uuid,
});

const useAnalysisQueryParams = (uuid: string | undefined) => ({
  fetchPolicy: 'cache-first' as const,
  variables: getVariables(uuid),
});

type Status = { status: PortfolioAnalysisStatus } | Nullish;

const isCompleted = (analysis: Status) => analysis?.status === PortfolioAnalysisStatus.COMPLETED;
const isInProgress = (analysis: Status) => analysis?.status === PortfolioAnalysisStatus.IN_PROGRESS;

/** Returns whether there is a completed analysis. Polls while one is in progress. */
export const usePortfolioHasAnalysis = (uuid?: string) => {
  const { data, queryStatus, startPolling, stopPolling } = useQuery(
    GET_HAS_ANALYSIS,
    useAnalysisQueryParams(uuid),
  );
  const isAwaited = useIsFocused() && isInProgress(data?.analysis);
  useEffect(() => {
    if (isAwaited) startPolling(POLL_INTERVAL_MS);
    return stopPolling;
  }, [isAwaited, startPolling, stopPolling]);
  return { hasAnalysis: isCompleted(data?.analysis), loading: queryStatus.initialLoading };
};

/**
 * The wait for an analysis ends with an error after so many lost answers in a row. It takes many
 * requests, of which one may fail in a weak network.
 */
const MOST_LOST = 2;

/**
 * Returns the last analysis. `loading` stays true while it is in progress, and ends if it has
 * failed.
 */
export const usePortfolioAnalysis = (uuid?: string) => {
  const [lost, setLost] = useState(0);
  const { data, queryStatus, refetch, startPolling, stopPolling, ...query } = useQuery(
    GET_ANALYSIS,
    {
      ...useAnalysisQueryParams(uuid),
      onCompleted: () => setLost(0),
      onError: () => setLost((count) => count + 1),
    },
  );
  const analysis = data?.analysis ?? null;
  const isRepeated = isAnswerMissing(query.error) && !isCompleted(analysis) && lost < MOST_LOST;
  const error = isRepeated ? undefined : query.error;
  return {
    data: analysis,
    error,
    isCompleted: isCompleted(analysis),
    loading: !error && (isRepeated || queryStatus.initialLoading || isInProgress(analysis)),
    refetch,
    startPolling,
    stopPolling,
  };
};

/** `refused` means that all analyses of the month are used up. */
type Request = 'running' | 'refused' | 'failed';

/** The requests for new analyses that the server hasn't accepted, by portfolio. */
const requests = makeVar<Readonly<Record<string, Request | undefined>>>({});
ClientAuth.on('logged-out', () => void requests({}));

const setRequest = (uuid: string, request?: Request) =>
  void requests({ ...requests(), [uuid]: request });

/** Whether the server has begun a new analysis, although its answer was lost. */
const isCreated = async (client: QueryClient, uuid: string, former: string | undefined) => {
  const { data } = await client.query(GET_HAS_ANALYSIS, {
    ...lookUp(),
    variables: getVariables(uuid),
  });
  const created = data?.analysis?.created_at;
  return Boolean(created) && created !== former;
};

const isMonthUsedUp = async (client: QueryClient) => {
  const { data } = await client.query(GET_ANALYSIS_INFO, lookUp());
  return Boolean(data?.info) && Number(data?.info?.used) >= Number(data?.info?.total);
};

interface Failure {
  uuid: string;
  error: unknown;
  /** When the analysis before this one was created. */
  former: string | undefined;
}

const explain = async (client: QueryClient, { uuid, error, former }: Failure) => {
  try {
    if (isAnswerMissing(error)) {
      if (!(await isCreated(client, uuid, former))) return 'failed';
      // The number of analyses that are left this month.
      await client.query(GET_ANALYSIS_INFO, lookUp()).catch(Logger.error);
      return undefined;
    }
    return (await isMonthUsedUp(client)) ? 'refused' : 'failed';
  } catch {
    return 'failed';
  }
};

export const useCreatePortfolioAnalysis = (dashboardUuid: string) => {
  const queryClient = useQueryClient();
  const variables = getVariables(dashboardUuid);
  const [create, { data, loading }] = useMutation(CREATE_ANALYSIS, {
    variables: { payload: { dashboard_uuid: dashboardUuid } },
    context: { changesOtherQueries: true },
    refetchQueries: [GET_ANALYSIS, GET_ANALYSIS_INFO, GET_HAS_ANALYSIS],
    update(cache, { data: answer }) {
      const created = answer?.createAnalysis;
      if (!created) return;
      // Until the new analysis is loaded, the former one must not be taken for it.
      const analysis = { ...created, status: PortfolioAnalysisStatus.IN_PROGRESS, analysis: null };
      cache.writeQuery({ query: GET_ANALYSIS, variables, data: { analysis } });
    },
  });

  return {
    async createAnalysis() {
      const former = queryClient.readQuery({ query: GET_HAS_ANALYSIS, variables })?.analysis;
      setRequest(dashboardUuid, 'running');
      try {
        await create();
        setRequest(dashboardUuid);
      } catch (error) {
        Logger.error(error);
        const failure = { uuid: dashboardUuid, error, former: former?.created_at };
        setRequest(dashboardUuid, await explain(queryClient, failure));
      }
    },
    data: data?.createAnalysis,
    loading,
    /** What became of the last request; undefined once the server has accepted it. */
    request: useReactiveVar(requests)[dashboardUuid],
    /** Returns to the last analysis after a request that wasn't accepted. */
    forgetRequest() {
      if (requests()[dashboardUuid] !== 'running') setRequest(dashboardUuid);
    },
  };
};
