import type { TransactionFragment } from '@korvane/gql';
import { GET_AGGREGATED_DASHBOARD, useDashboardRefetch } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, type Nullish } from '@korvane/utils';

/**
 * Gives a function that asks anew what is held of an instrument, and of the one that the changed
 * transaction was about.
 */
export const usePositionChange = (transaction?: TransactionFragment | null) => {
  const queryClient = useQueryClient();
  return (symbol: string | Nullish) => {
    const symbols = [transaction?.instrument?.symbol, symbol];
    queryClient
      .refetchQueries([GET_AGGREGATED_DASHBOARD], {
        onQueryUpdated: ({ variables }) => symbols.includes(variables?.symbol),
      })
      .catch(Logger.error);
  };
};

/** Gives a function that asks anew for all that a transaction changes. */
export const useDashboardRefetchAfterTransaction = (transaction?: TransactionFragment | null) => {
  const { refetchDashboard } = useDashboardRefetch();
  const refetchPosition = usePositionChange(transaction);
  return async (uuid: string | Nullish, symbol: string) => {
    if (uuid) await refetchDashboard(uuid);
    refetchPosition(symbol);
  };
};
