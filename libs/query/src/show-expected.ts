import type { DocumentNode, OperationVariables } from '@apollo/client';
import { DataIds, type QueryClientCache } from './query-client-cache';

interface Expected {
  mutation: DocumentNode;
  variables?: OperationVariables;
  /** What the answer will say if all goes well. */
  result: object;
}

let count = 0;

/** Shows a change as if it had been answered already; gives what takes that away again. */
export const showExpected = (
  cache: QueryClientCache,
  { mutation: query, variables, result }: Expected,
) => {
  count += 1;
  const id = `expected ${count}`;
  const dataId = DataIds.ROOT_MUTATION;
  cache.recordOptimisticTransaction(
    (layer) => layer.write({ dataId, query, variables, result: { ...result } }),
    id,
  );
  return () => cache.removeOptimistic(id);
};
