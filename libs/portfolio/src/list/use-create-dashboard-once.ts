import type { DashboardCreateInput } from '@korvane/gql';
import { lookUp, useQueryClient } from '@korvane/query';
import { createId } from '@korvane/utils';
import { useRef } from 'react';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { getDashboards } from './dashboards';
import { useCreateDashboard } from './use-create-dashboard';

const LOOK_UP = lookUp(5000);

/**
 * Gives a function that makes a portfolio, and only one, however often it has to be tried; without an
 * answer there is none yet.
 */
export const useCreateDashboardOnce = () => {
  const queryClient = useQueryClient();
  const createDashboard = useCreateDashboard();
  /** The portfolios there were before the first try. */
  const former = useRef<ReadonlySet<number>>(null);
  /** Of the tries that have brought none yet. */
  const key = useRef<string>(undefined);

  /** A try may have succeeded although its answer got lost. */
  const findCreated = async ({ kind, name }: DashboardCreateInput) => {
    const { data } = await queryClient.query(GET_DASHBOARDS, LOOK_UP);
    return data?.dashboards?.find(
      (dashboard) =>
        dashboard.kind === kind && dashboard.name === name && !former.current?.has(dashboard.id),
    );
  };

  return async (payload: DashboardCreateInput) => {
    const earlier = former.current && (await findCreated(payload));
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
