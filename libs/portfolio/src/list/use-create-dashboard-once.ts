import type { DashboardCreateInput } from '@korvane/gql';
import { lookUp, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { useRef } from 'react';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { GET_DASHBOARD_TRANSACTIONS_COUNT } from '../documents/transactions';
import { getDashboards, prefetchDashboards } from './dashboards';
import { useCreateDashboard } from './use-create-dashboard';

const LOOK_UP = lookUp(5000);

/**
 * By payload, the uuid of the portfolio that this window has created last. An empty one from
 * another window or device may be about to get the transactions of a long import.
 */
const latest = new Map<string, string>();

/**
 * Returns a function that creates a portfolio. If an attempt fails and the function is called
 * again, it first looks for the portfolio, so that only one is created. It also returns one
 * that stayed empty, because its first transactions were refused.
 */
export const useCreateDashboardOnce = () => {
  const queryClient = useQueryClient();
  const createDashboard = useCreateDashboard();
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

  /** Finds the last one that was created like this, if it is still empty. */
  const findEmpty = async (payload: DashboardCreateInput) => {
    const uuid = latest.get(JSON.stringify(payload));
    if (!uuid) return undefined;
    await prefetchDashboards(queryClient);
    const dashboard = getDashboards(queryClient).find((other) => other.uuid === uuid);
    if (dashboard?.originalName !== payload.name || dashboard.connection) return undefined;
    const request = { ...LOOK_UP, variables: { uuid } };
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS_COUNT, request);
    return data?.getDashboardTransactions?.count === 0 ? dashboard : undefined;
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
    if (created) {
      key.current = undefined;
      latest.set(JSON.stringify(payload), created.uuid);
    }
    return created;
  };
};
