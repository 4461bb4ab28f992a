import { DashboardKind } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboards,
  prefetchDashboards,
  useCreateDashboard,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useRef } from 'react';
import { useTransactionFormContext } from './form-context';
import { LOOK_UP } from './short-waits';
import type { TransactionFormOptions, TransactionFormValues } from './types';

type Options = Pick<TransactionFormOptions, 'broker' | 'name' | 'portfolioUUID'>;

/**
 * Gives a function that answers with the number of the portfolio for an entry. Without one it makes
 * one, and only one, however often it is asked.
 */
export const useDashboardId = ({ portfolioUUID, name = 'Individual', broker = 'N/A' }: Options) => {
  const queryClient = useQueryClient();
  const createDashboard = useCreateDashboard();
  const { setCurrentUUID } = useTransactionFormContext();
  /** The portfolios there were before the first try to make one. */
  const former = useRef<ReadonlySet<number>>(null);

  /** A try may have succeeded although its answer got lost. */
  const findCreated = async () => {
    const { data } = await queryClient.query(GET_DASHBOARDS, {
      ...LOOK_UP,
    });
    return data?.dashboards?.find(
      (dashboard) =>
        dashboard.kind === DashboardKind.MANUAL &&
        dashboard.name === name &&
        !former.current?.has(dashboard.id),
    );
  };

  const createOnce = async () => {
    const earlier = former.current && (await findCreated());
    if (!former.current) {
      former.current = new Set(getDashboards(queryClient).map(({ id }) => id));
    }
    const created =
      earlier ||
      (await createDashboard({ name, kind: DashboardKind.MANUAL, broker })) ||
      (await findCreated());
    if (!created) return -1;
    setCurrentUUID(created.uuid);
    return created.id;
  };

  return async ({ dashboard = 0 }: Pick<TransactionFormValues, 'dashboard'>) => {
    if (dashboard > 0) return dashboard;
    await prefetchDashboards(queryClient);
    const given = getDashboards(queryClient).find(({ uuid }) => uuid === portfolioUUID);
    return given && given.id > 0 ? given.id : createOnce();
  };
};
