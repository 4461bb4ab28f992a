import { GET_DASHBOARD_TRANSACTIONS, useGetTransactionsCount } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { LOOK_UP } from '../form/model/short-waits';

/**
 * Returns a function that asks the server whether a transaction is the only one of its portfolio.
 */
export const useIsOnlyEntry = () => {
  const queryClient = useQueryClient();
  // The cached count may be outdated, and a wrong one would delete a whole portfolio.
  const count = useGetTransactionsCount({ fetchPolicy: 'network-only' });

  return async (id: number, uuid: string) => {
    const transactionsCount = await count(uuid);
    if (transactionsCount <= 0) {
      throw new Error(`Invalid transactions count: ${transactionsCount}`);
    }
    if (transactionsCount > 1) return false;
    // The remaining transaction may be a different one, which must not be deleted with the
    // portfolio.
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
      ...LOOK_UP,
      variables: { uuid },
    });
    return Boolean(data?.transactions?.results?.some((entry) => entry?.id === id));
  };
};
