import type { DashboardCreateInput } from '@korvane/gql';
import { lookUp, useQueryClient } from '@korvane/query';
import { createId, dayjs, Logger } from '@korvane/utils';
import { useRef } from 'react';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { useGetTransactionsCount } from '../transactions/use-transactions';
import { getDashboards, prefetchDashboards } from './dashboards';
import { useCreateDashboard } from './use-create-dashboard';

const LOOK_UP = lookUp(5000);

/**
 * Returns a function that creates a portfolio. If an attempt fails and the function is called
 * again, it first looks for the portfolio, so that only one is created. It also returns a recent one
 * that stayed empty, because its first transactions were refused.
 */
export const useCreateDashboardOnce = () => {
  const queryClient = useQueryClient();
  const createDashboard = useCreateDashboard();
  const count = useGetTransactionsCount({ fetchPolicy: 'network-only' });
  /** Ids of the portfolios that existed before the first attempt. */
  const former = useRef<ReadonlySet<number>>(null);
  /** The idempotency key that all attempts share until one succeeds. */
  const key = useRef<string>(undefined);

  /** Finds the portfolio if an attempt succeeded but its answer was lost. */
  const findCreated = async ({ kind, name }: DashboardCreateInput) => {
    const { data } = await queryClient.query(GET_DASHBOARDS, LOOK_UP);
    return data?.dashboards?.find(
      (dashboard) =>
        dashboard.kind === kind && dashboard.name === name && !former.current?.has(dashboard.id),
    );
  };

  const findEmpty = async ({ kind, name }: DashboardCreateInput) => {
    // An older one may have been emptied by its owner, and has settings of its own.
    const since = dayjs().subtract(1, 'week');
    await prefetchDashboards(queryClient);
    for (const dashboard of getDashboards(queryClient)) {
      const { connection, created, originalName, uuid } = dashboard;
      const isSame = dashboard.kind === kind && originalName === name && !connection;
      if (isSame && since.isBefore(created) && (await count(uuid)) === 0) return dashboard;
    }
    return undefined;
  };

  return async (payload: DashboardCreateInput) => {
    const earlier =
      (former.current && (await findCreated(payload))) ||
      (await findEmpty(payload).catch(Logger.error));
    if (!former.current) {
      former.current = new Set(getDashboards(queryClient).map(({ id }) => id));
    }
    if (!key.current) key.current = createId();
    const created =
      earlier || (await createDashboard(payload, key.current)) || (await findCreated(payload));
    if (created) key.current = undefined;
    return created;
  };
};
