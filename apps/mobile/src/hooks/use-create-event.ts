import { AnalyticsEventTrackDocument } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';

/** What the API itself counts. */
export const UserAnalytic = {
  ACTIVITY_VISITED: 'activity_visited',
  AD_CLICKED: 'ad_clicked',
  SHARED_DASHBOARD_VIEWED: 'shared_dashboard_viewed',
} as const;

export type TrackedEvent = {
  event_name: (typeof UserAnalytic)[keyof typeof UserAnalytic];
  /** -1 for a guest. */
  user_id?: number;
  data?: Record<string, unknown>;
};

/** Tells the API what somebody has done. Nobody waits for it, or notices when it fails. */
export const useCreateEvent = () => {
  const queryClient = useQueryClient();
  return (payload: TrackedEvent) => {
    queryClient
      .mutate(AnalyticsEventTrackDocument, { fetchPolicy: 'no-cache', variables: { payload } })
      .catch(() => {});
  };
};
