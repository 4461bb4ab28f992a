import { DashboardKind, type TransactionCreateInput } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboards,
  prefetchDashboards,
  useCreateDashboardOnce,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { isEqual } from 'es-toolkit/predicate';
import { useTransactionFormContext } from './form-context';
import { LOOK_UP } from './short-waits';
import type { TransactionFormOptions, TransactionFormValues } from './types';
import { getFirstRequests } from './use-stored-entries';

type Options = Pick<TransactionFormOptions, 'broker' | 'name' | 'portfolioUUID'>;
type Payload = Omit<TransactionCreateInput, 'dashboard'>;

/**
 * Returns a function that resolves to the ID of the portfolio for a transaction. If there is none,
 * it creates one, and only one, however often it is called.
 */
export const useDashboardId = ({ portfolioUUID, name = 'Individual', broker = 'N/A' }: Options) => {
  const queryClient = useQueryClient();
  const createOnce = useCreateDashboardOnce();
  const { setCurrentUUID } = useTransactionFormContext();

  /** Finds the portfolio that another form has created for the same transaction. */
  const findBegun = async (payload: Payload) => {
    const begun = [...getFirstRequests(queryClient)].find(([dashboard, requests]) =>
      requests.some((request) => isEqual(request.payload, { ...payload, dashboard })),
    );
    if (!begun) return undefined;
    const { data } = await queryClient.query(GET_DASHBOARDS, LOOK_UP);
    return data?.dashboards?.find(({ id }) => id === begun[0]);
  };

  return async ({ dashboard = 0 }: Pick<TransactionFormValues, 'dashboard'>, payload: Payload) => {
    const known = getDashboards(queryClient);
    // Another device may have deleted the last portfolio, so that only the sample is left.
    if (dashboard > 0 && (known.length === 0 || known.some(({ id }) => id > 0))) return dashboard;
    await prefetchDashboards(queryClient);
    const given = getDashboards(queryClient).find(({ uuid }) => uuid === portfolioUUID);
    if (given && given.id > 0) return given.id;
    const begun = await findBegun(payload);
    const created = begun ?? (await createOnce({ name, kind: DashboardKind.MANUAL, broker }));
    if (!created) return -1;
    if (!begun) getFirstRequests(queryClient).set(created.id, []);
    setCurrentUUID(created.uuid);
    return created.id;
  };
};
