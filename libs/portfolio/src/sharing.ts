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
import type { RootState } from './store/dashboard-state';

interface ShareOptions {
  /** Viewers see how the portfolio does, but not how large it is. */
  covered: boolean;
  /** Viewers don't see whose it is. */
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

/** What asks for the code of a portfolio, or of all as one. */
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

/** Shares a portfolio by hand, which is counted, and returns its new code. */
export const shareDashboard = async (
  { queryClient, store }: { queryClient: QueryClient; store: { getState(): RootState } },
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

/** The last code that was asked for, and the function that asks for one. */
const useCode = (getCode: (request?: ShareRequest) => Promise<string>) => {
  const [code, setCode] = useState('');
  const share = async (request?: ShareRequest) => {
    const next = await getCode(request);
    setCode(next);
    return next;
  };
  return [code, share] as const;
};

/** The last code under which the portfolio was shared, and what asks for one. */
export const useGetSharedDashboardCode = (uuid: string) => {
  const queryClient = useQueryClient();
  return useCode((request) => getSharedCode(queryClient, uuid, request));
};

/** The same for a portfolio that is shared by hand, which is counted. */
export const useShareDashboard = (uuid: string) => {
  const queryClient = useQueryClient();
  const store = useStore<RootState>();
  return useCode((request) => shareDashboard({ queryClient, store }, uuid, request));
};

/** For pictures of all portfolios as one; without a code there are none. */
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

/** How often something happened to a shared portfolio. */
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
