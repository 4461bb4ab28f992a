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
 * Each transaction goes into the cache by itself, for whoever knows only its number. As a list they
 * would be read as a whole again for each further page.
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

/** The answer to a change tells little of it, and the lists that tell all may be late. */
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

/** An entry as it was saved last; lists may still show it as it was before. */
export const getLatestTransaction = <Entry extends { id: number }>(
  entry: Entry,
  cache: QueryClientCache,
) => cache.readFragment<TransactionFragment>(describe(entry.id, cache)) ?? entry;
