/*
 * Sends the mutation that creates a portfolio and turns its outcome into a value, so callers check
 * for null instead of catching errors.
 */
import type { DashboardCreateInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useCallback } from 'react';
import { CREATE_DASHBOARD, GET_DASHBOARDS } from '../documents/dashboards';
import type { DashboardOverview } from '../record/dashboard-overview';

/** Returns a function that creates a portfolio. It resolves to null if that fails. */
export const useCreateDashboard = () => {
  const queryClient = useQueryClient();
  return useCallback(
    async (
      payload: DashboardCreateInput,
      idempotencyKey?: string,
    ): Promise<DashboardOverview | null> => {
      try {
        // `useCreateDashboardOnce` passes the same key for repeated attempts.
        const { data } = await queryClient.mutate(CREATE_DASHBOARD, {
          variables: { payload },
          context: { idempotencyKey, changesOtherQueries: true },
          refetchQueries: [GET_DASHBOARDS],
        });
        return data?.dashboard ? { ...data.dashboard } : null;
      } catch (error) {
        // After a lost answer, the portfolio may exist despite the null, so
        // `useCreateDashboardOnce` then searches the server's list.
        Logger.error(error);
        return null;
      }
    },
    [queryClient],
  );
};
