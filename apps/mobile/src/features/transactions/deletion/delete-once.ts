import { DELETE_TRANSACTION } from '@korvane/portfolio';
import { getQueryErrorStatusCode, type QueryClient } from '@korvane/query';

/**
 * Deletes a transaction. That it has gone already is no failure: another device may have been faster,
 * or the answer to a first try was lost.
 */
export const deleteOnce = async (queryClient: QueryClient, id: number) => {
  try {
    await queryClient.mutate(DELETE_TRANSACTION, { variables: { id } });
  } catch (error) {
    if (getQueryErrorStatusCode({ error }) !== 404) throw error;
  }
};
