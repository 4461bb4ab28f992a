import type { TransactionFragment } from '@korvane/gql';
import { getLatestTransaction } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { useDashboardUUID } from './use-dashboard-uuid';

type Entry = Partial<Pick<TransactionFragment, 'dashboard' | 'instrument'>>;

/** Opens a transaction in the form, except those without a portfolio, such as splits. */
export const useOpenTransaction = (entry: Entry) => {
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  return useAuthPermission(() => {
    const portfolioUUID = getUUID(entry.dashboard);
    if (!portfolioUUID || !entry.instrument) return;
    // Only complete transactions have both fields.
    const transaction = getLatestTransaction(entry as TransactionFragment, queryClient.getCache());
    openTransactionForm(portfolioUUID, { transaction });
  });
};
