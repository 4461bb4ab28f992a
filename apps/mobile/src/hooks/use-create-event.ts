import { AnalyticsEventTrackDocument } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';

/** The events that the API counts. */
export const UserAnalytic = {
  ACTIVITY_VISITED: 'activity_visited',
  AD_CLICKED: 'ad_clicked',
  SHARED_DASHBOARD_VIEWED: 'shared_dashboard_viewed',
} as const;

export type UserAnalyticEvent = {
  event_name: (typeof UserAnalytic)[keyof typeof UserAnalytic];
  /** -1 for a guest. */
  user_id?: number;
  data?: Record<string, unknown>;
};

/** Sends an event to the API. Callers don't wait for it, and failures are ignored. */
export const useCreateEvent = () => {
  const queryClient = useQueryClient();
  return (payload: UserAnalyticEvent) => {
    queryClient
      .mutate(AnalyticsEventTrackDocument, { fetchPolicy: 'no-cache', variables: { payload } })
      .catch(() => {});
  };
};
