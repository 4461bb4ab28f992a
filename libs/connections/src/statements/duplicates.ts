import type {
  CheckDuplicatesTransactionsQuery,
  TransactionCheckDuplicatesInput,
} from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { dayjs } from '@korvane/utils';
import { chunk, partition } from 'es-toolkit/array';
import type { ConvertedTransaction } from './conversion';
import { GET_DUPLICATED_TRANSACTIONS } from './documents';

type Key = TransactionCheckDuplicatesInput['transactions'][number];
type Answer = NonNullable<CheckDuplicatesTransactionsQuery['result']>;

const MAX_PER_REQUEST = 250;

const toKey = ({ isin, transaction_type, timestamp, units }: ConvertedTransaction): Key => ({
  isin: isin ?? '',
  transaction_type: transaction_type ?? '',
  timestamp: timestamp ?? '',
  units: String(units),
});

export const getDuplicatesTransactionsPayload = (
  transactions: readonly ConvertedTransaction[],
) => ({ payload: { transactions: transactions.map(toKey) } });

/**
 * A key that is equal for transactions with the same instrument, type, second and number of units.
 */
export const identify = ({
  isin,
  transaction_type,
  timestamp,
  units,
}: Pick<ConvertedTransaction, keyof Key> | Key) =>
  [isin, transaction_type, dayjs(timestamp).format(), Number(units)].join(' ');

/** Returns the reported transactions and the others. */
export const getDuplicatesFromResponse = (
  reported: Answer['duplicates'],
  transactions: readonly ConvertedTransaction[],
) => {
  const known = new Set(reported.map(identify));
  return partition(transactions, (transaction) => known.has(identify(toKey(transaction))));
};

/**
 * Returns a function that requests which transactions exist already. It rejects when that fails,
 * because duplicates would be saved as new transactions.
 */
export const useDuplicatedTransactions = () => {
  const queryClient = useQueryClient();
  return async (transactions: readonly ConvertedTransaction[], chunkSize = MAX_PER_REQUEST) => {
    const duplicates: Answer['duplicates'] = [];
    for (const some of chunk(transactions, chunkSize)) {
      const { data } = await queryClient.query(GET_DUPLICATED_TRANSACTIONS, {
        variables: getDuplicatesTransactionsPayload(some),
        fetchPolicy: 'no-cache',
      });
      if (!data?.result) throw new Error('The search for duplicates has no result.');
      duplicates.push(...data.result.duplicates);
    }
    return duplicates;
  };
};

/**
 * Finds transactions that another file contains too, because the periods of statements may overlap.
 * Equal lines in one file are separate transactions.
 */
export const getRepeated = (files: readonly (readonly ConvertedTransaction[])[]) => {
  const repeated = new Set<ConvertedTransaction>();
  const counts = new Map<string, number>();
  for (const transactions of files) {
    const own = new Map<string, number>();
    for (const transaction of transactions) {
      const key = identify(toKey(transaction));
      const count = (own.get(key) ?? 0) + 1;
      own.set(key, count);
      if (count <= (counts.get(key) ?? 0)) repeated.add(transaction);
    }
    for (const [key, count] of own) counts.set(key, Math.max(count, counts.get(key) ?? 0));
  }
  return repeated;
};
