import type { TransactionFragment, TransactionUpdateInput } from '@korvane/gql';
import type { QueryClientCache } from '@korvane/query';
import { mapValues } from 'es-toolkit/object';
import { TRANSACTION } from '../documents/transactions';

const describe = (id: number, cache: QueryClientCache) => ({
  fragment: TRANSACTION,
  fragmentName: 'Transaction',
  id: cache.identify({ __typename: 'Transaction', id }),
});

/**
 * Writes each transaction to the cache, so that screens can read it by its id. They aren't written
 * as a list, because the whole list would be read again for each further page.
 */
export const rememberTransactions = (
  list: readonly TransactionFragment[],
  cache: QueryClientCache,
) =>
  cache.batch({
    update() {
      for (const data of list) cache.writeFragment({ ...describe(data.id, cache), data });
    },
  });

/**
 * Applies a change to the cached transaction, because the answer to a change has only few fields,
 * and the lists may be reloaded late.
 */
export const rememberChange = (
  id: number,
  { destination, ...changed }: TransactionUpdateInput,
  cache: QueryClientCache,
) => {
  const { address } = destination ?? {};
  const fields = {
    ...changed,
    ...(destination && {
      destination: address ? { __typename: 'BlockchainDestination', address } : null,
    }),
  };
  cache.safeModify({
    __typename: 'Transaction',
    keyFields: { id },
    fields: mapValues(fields, (value) => () => value),
  });
};

/** The newest version of a transaction. Lists may still have an older one. */
export const getLatestTransaction = <Entry extends { id: number }>(
  entry: Entry,
  cache: QueryClientCache,
) => cache.readFragment<TransactionFragment>(describe(entry.id, cache)) ?? entry;
