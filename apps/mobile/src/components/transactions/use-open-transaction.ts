import type { TransactionFragment } from '@korvane/gql';
import { getLatestTransaction } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { useDashboardUUID } from './use-dashboard-uuid';

type Entry = Partial<Pick<TransactionFragment, 'dashboard' | 'instrument'>>;

/** Opens an entry in the form. What belongs to no portfolio, such as a split, has nothing to change. */
export const useOpenTransaction = (entry: Entry) => {
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  return useAuthPermission(() => {
    const portfolioUUID = getUUID(entry.dashboard);
    if (!portfolioUUID || !entry.instrument) return;
    // Only entries name both, and they come whole.
    const transaction = getLatestTransaction(entry as TransactionFragment, queryClient.getCache());
    openTransactionForm(portfolioUUID, { transaction });
  });
};
