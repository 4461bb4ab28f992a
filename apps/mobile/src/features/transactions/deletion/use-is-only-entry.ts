import { GET_DASHBOARD_TRANSACTIONS, useGetTransactionsCount } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { LOOK_UP } from '../form/model/short-waits';

/** Gives a function that asks the server whether a portfolio holds this entry and no other. */
export const useIsOnlyEntry = () => {
  const queryClient = useQueryClient();
  // What the cache remembers may be older than an import, and a whole portfolio depends on it.
  const count = useGetTransactionsCount({ fetchPolicy: 'network-only' });

  return async (id: number, uuid: string) => {
    const transactionsCount = await count(uuid);
    if (transactionsCount <= 0) {
      throw new Error(`Invalid transactions count: ${transactionsCount}`);
    }
    if (transactionsCount > 1) return false;
    // What is left may be another entry, which must not go with the portfolio.
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
      ...LOOK_UP,
      variables: { uuid },
    });
    return Boolean(data?.transactions?.results?.some((entry) => entry?.id === id));
  };
};
