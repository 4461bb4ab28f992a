import type { TransactionFragment } from '@korvane/gql';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { useDashboardUUID } from './use-dashboard-uuid';

type Entry = Partial<Pick<TransactionFragment, 'dashboard' | 'instrument'>>;

/** Opens an entry in the form. What belongs to no portfolio, such as a split, has nothing to change. */
export const useOpenTransaction = (transaction: Entry) => {
  const getUUID = useDashboardUUID();
  return useAuthPermission(() => {
    const portfolioUUID = getUUID(transaction.dashboard);
    if (!portfolioUUID || !transaction.instrument) return;
    // Only entries name both, and they come whole.
    openTransactionForm(portfolioUUID, { transaction: transaction as TransactionFragment });
  });
};
