import type { DashboardCreateInput } from '@korvane/gql';
import { keepBySession, lookUp, type QueryClient, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { GET_DASHBOARD_TRANSACTIONS_COUNT } from '../documents/transactions';
import type { DashboardOverview } from '../record/dashboard-overview';
import { useCreateDashboard } from './use-create-dashboard';

const LOOK_UP = lookUp(5000);

/** A portfolio that this window has created, or has tried to create. */
interface Creation {
  /** The idempotency key that all attempts share until one succeeds. */
  key: string;
  /** Ids of the portfolios that existed before the first attempt. */
  former: ReadonlySet<number>;
  /** Undefined until the server has confirmed it. */
  uuid?: string;
}

/**
 * By session and payload, the last creation. Its portfolio is used again if it stayed empty, because
 * its first transactions were refused. An empty one from another window or device may be about to
 * get the transactions of a long import.
 */
const getCreations = keepBySession(() => new Map<string, Creation>());

/**
 * Call this after a request without an answer. The portfolio may look empty, but the server may
 * still store transactions in it, so no others are added.
 */
export const reserveDashboard = (queryClient: QueryClient, uuid: string) => {
  const known = getCreations(queryClient);
  for (const [payload, creation] of known) if (creation.uuid === uuid) known.delete(payload);
};

/**
 * Returns a function that creates a portfolio. If an attempt fails and the function is called
 * again, also on another screen, it first looks for the portfolio, so that only one is created.
 */
export const useCreateDashboardOnce = () => {
  const queryClient = useQueryClient();
  const createDashboard = useCreateDashboard();

  const load = async (options = LOOK_UP) => {
    const { data } = await queryClient.query(GET_DASHBOARDS, options);
    return data?.dashboards ?? [];
  };

  /** Finds the portfolio on the server, if it is still as it was created. */
  const findUnused = async (
    { former, uuid }: Creation,
    { kind, name }: DashboardCreateInput,
    dashboards: readonly DashboardOverview[],
  ) => {
    const found = dashboards.find(
      (one) =>
        one.kind === kind &&
        one.name === name &&
        !one.connection &&
        (uuid ? one.uuid === uuid : !former.has(one.id)),
    );
    if (!found) return undefined;
    const request = { ...LOOK_UP, variables: { uuid: found.uuid } };
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS_COUNT, request);
    return data?.getDashboardTransactions?.count === 0 ? found : undefined;
  };

  return async (payload: DashboardCreateInput) => {
    const known = getCreations(queryClient);
    const text = JSON.stringify(payload);
    const last = known.get(text);
    const dashboards = await load(lookUp());
    const unused = last && (await findUnused(last, payload, dashboards).catch(Logger.error));
    const creation: Creation =
      last && (unused || !last.uuid)
        ? last
        : { key: createId(), former: new Set(dashboards.map(({ id }) => id)) };
    known.set(text, creation);
    const created =
      unused ||
      (await createDashboard(payload, creation.key)) ||
      (await findUnused(creation, payload, await load()));
    creation.uuid = created?.uuid;
    return created;
  };
};
