import type { QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { TRANSACTION_QUERIES } from '../transaction-queries';

/** After a deletion, which has succeeded whatever becomes of this. */
export const refetchLists = (queryClient: QueryClient) =>
  void queryClient.refetchQueries(TRANSACTION_QUERIES).catch(Logger.error);
