import { DELETE_TRANSACTION } from '@korvane/portfolio';
import { deleteOnce, type QueryClient } from '@korvane/query';

/** Deletes a transaction. Succeeds as well if the transaction has been deleted already. */
export const deleteEntryOnce = (queryClient: QueryClient, id: number) =>
  deleteOnce(queryClient, {
    mutation: DELETE_TRANSACTION,
    variables: { id },
    result: { deleteTransaction: true },
  });
