import type { DocumentNode, OperationVariables } from '@apollo/client';
import { DataIds, type QueryClientCache } from './query-client-cache';

interface Expected {
  mutation: DocumentNode;
  variables?: OperationVariables;
  /** The answer that a successful mutation gives. */
  result: object;
}

let count = 0;

/**
 * Writes the expected answer of a mutation to the cache before the API has answered. Returns a
 * function that removes it.
 */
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
