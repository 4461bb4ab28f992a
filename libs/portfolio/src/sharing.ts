import {
  type OperationVariables,
  type QueryClient,
  type TypedDocumentNode,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { useState } from 'react';
import { useStore } from 'react-redux';
import {
  GET_AGGREGATED_SHARING_CODE,
  GET_SHARED_DASHBOARD_EVENTS_COUNT,
  SHARE_AGGREGATED_DASHBOARD,
  SHARE_DASHBOARD,
} from './documents/sharing';
import { getSharedDashboardEventParams } from './event-params';
import { isAggregated } from './record/dashboard-key';
import type { PortfolioRootState } from './store/dashboard-state';

interface ShareOptions {
  /** Viewers see the returns, but not the size of the portfolio. */
  covered: boolean;
  /** Viewers don't see who owns the portfolio. */
  covered_author?: boolean;
}

interface ShareRequest {
  payload?: ShareOptions;
}

interface Answer {
  shared: { code: string } | null;
}

interface ShareMutation {
  query: TypedDocumentNode<Answer, OperationVariables>;
  variables: OperationVariables;
}

/** The mutation that shares a portfolio, or the aggregated one, and returns its code. */
export const getShareMutation = (uuid: string) =>
  (isAggregated(uuid)
    ? { query: SHARE_AGGREGATED_DASHBOARD, variables: {} }
    : { query: SHARE_DASHBOARD, variables: { uuid } }) as ShareMutation;

const getSharedCode = async (queryClient: QueryClient, uuid: string, request?: ShareRequest) => {
  const { query, variables } = getShareMutation(uuid);
  const { data } = await queryClient.mutate(query, { variables: { ...variables, ...request } });
  if (!data?.shared) throw new Error('The portfolio has no code.');
  return data.shared.code;
};

/** Shares a portfolio because the user wants to, logs an event, and returns the new code. */
export const shareDashboard = async (
  { queryClient, store }: { queryClient: QueryClient; store: { getState(): PortfolioRootState } },
  uuid: string,
  request?: ShareRequest,
) => {
  const code = await getSharedCode(queryClient, uuid, request);
  Analytics.log(EVENTS.SHARED_DASHBOARD_CREATED, {
    ...getSharedDashboardEventParams(queryClient, store, uuid, code),
    is_covered: request?.payload?.covered ?? false,
  });
  return code;
};

/** The last code, and a function that requests a new one. */
const useCode = (getCode: (request?: ShareRequest) => Promise<string>) => {
  const [code, setCode] = useState('');
  const share = async (request?: ShareRequest) => {
    const next = await getCode(request);
    setCode(next);
    return next;
  };
  return [code, share] as const;
};

/**
 * The last code of a portfolio, and a function that requests a new one without logging an event.
 */
export const useGetSharedDashboardCode = (uuid: string) => {
  const queryClient = useQueryClient();
  return useCode((request) => getSharedCode(queryClient, uuid, request));
};

/** The same for a portfolio that the user wants to share, which logs an event. */
export const useShareDashboard = (uuid: string) => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();
  return useCode((request) => shareDashboard({ queryClient, store }, uuid, request));
};

/**
 * Returns a function that requests a code for the pictures of the aggregated portfolio. It resolves
 * to null if that fails.
 */
export const useGetAggregatedCode = () => {
  const queryClient = useQueryClient();
  return async () => {
    const answer = await queryClient.mutate(GET_AGGREGATED_SHARING_CODE).catch(() => null);
    return answer?.data?.shareAggregatedDashboard?.code ?? null;
  };
};

interface CountOptions {
  code: string;
  fetchPolicy?: 'cache-first' | 'cache-and-network' | 'network-only' | 'no-cache';
}

/** How often an event was logged for a shared portfolio. */
export const useSharedDashboardEventsCount = ({
  code,
  eventName,
  fetchPolicy,
}: CountOptions & { eventName: string }) => {
  const { data, loading } = useQuery(GET_SHARED_DASHBOARD_EVENTS_COUNT, {
    variables: { code, eventName },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    skip: !code,
  });
  return { count: data?.count ?? 0, loading };
};

export const useSharedDashboardViewsCount = (options: CountOptions) =>
  useSharedDashboardEventsCount({ ...options, eventName: EVENTS.SHARED_DASHBOARD_VIEWED });
