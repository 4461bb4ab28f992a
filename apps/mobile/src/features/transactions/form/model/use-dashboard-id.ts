import { DashboardKind } from '@korvane/gql';
import { getDashboards, prefetchDashboards, useCreateDashboardOnce } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTransactionFormContext } from './form-context';
import type { TransactionFormOptions, TransactionFormValues } from './types';

type Options = Pick<TransactionFormOptions, 'broker' | 'name' | 'portfolioUUID'>;

/**
 * Returns a function that resolves to the ID of the portfolio for a transaction. If there is none,
 * it creates one, and only one, however often it is called.
 */
export const useDashboardId = ({ portfolioUUID, name = 'Individual', broker = 'N/A' }: Options) => {
  const queryClient = useQueryClient();
  const createOnce = useCreateDashboardOnce();
  const { setCurrentUUID } = useTransactionFormContext();

  return async ({ dashboard = 0 }: Pick<TransactionFormValues, 'dashboard'>) => {
    const known = getDashboards(queryClient);
    // Another device may have deleted the last portfolio, so that only the sample is left.
    if (dashboard > 0 && (known.length === 0 || known.some(({ id }) => id > 0))) return dashboard;
    await prefetchDashboards(queryClient);
    const given = getDashboards(queryClient).find(({ uuid }) => uuid === portfolioUUID);
    if (given && given.id > 0) return given.id;
    const created = await createOnce({ name, kind: DashboardKind.MANUAL, broker });
    if (!created) return -1;
    setCurrentUUID(created.uuid);
    return created.id;
  };
};
