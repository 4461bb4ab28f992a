import { isAnswerMissing, useQueryClient } from '@korvane/query';
import { chunk } from 'es-toolkit/array';
import { useRef } from 'react';
import { isBooked, markBooked } from './booked';
import type { ConvertedTransaction } from './conversion';
import { COUNT_TRANSACTIONS } from './count-transactions';
import { BULK_TRANSACTIONS_IMPORT } from './documents';

/** Where an import goes. */
export type TargetPortfolio = { id: number; uuid: string };

/** A hundred that may or may not have been booked: their answer got lost. */
interface Unanswered {
  transactions: ConvertedTransaction[];
  uuid: string;
  /** How many the portfolio holds if they were. */
  size: number;
}

const MOST_AT_ONCE = 100;
const TIME_LIMIT = 60_000;

/**
 * Books transactions, some at a time, and ends with the first that fail. What was booked isn't sent
 * again, also if nobody heard of it: then the portfolio has grown by as many as were sent.
 */
export const useImportTransactions = () => {
  const queryClient = useQueryClient();
  const unanswered = useRef<Unanswered>(undefined);

  const getSize = async (uuid: string) => {
    const { data } = await queryClient.query(COUNT_TRANSACTIONS, {
      variables: { uuid },
      fetchPolicy: 'no-cache',
    });
    if (!data?.transactions) throw new Error('Nobody could say what the portfolio holds');
    return data.transactions.count;
  };

  const isThere = async ({ uuid, size }: Unanswered) => (await getSize(uuid)) >= size;

  /** To be called before somebody tries again. */
  const settle = async () => {
    const open = unanswered.current;
    if (open && (await isThere(open))) markBooked(open.transactions);
    unanswered.current = undefined;
  };

  const importTransactions = async (
    transactions: readonly ConvertedTransaction[],
    { id, uuid }: TargetPortfolio,
    chunkSize = MOST_AT_ONCE,
  ) => {
    await settle();
    let size = await getSize(uuid);
    const rest = transactions.filter((transaction) => !isBooked(transaction));
    for (const some of chunk(rest, chunkSize)) {
      size += some.length;
      try {
        await queryClient.mutate(BULK_TRANSACTIONS_IMPORT, {
          variables: { payload: { transactions: some.map((one) => ({ ...one, dashboard: id })) } },
          context: { timeLimit: TIME_LIMIT },
          fetchPolicy: 'no-cache',
        });
      } catch (error) {
        if (!isAnswerMissing(error)) throw error;
        const open = { transactions: some, uuid, size };
        // Mostly that can be told at once, and then nobody has to try again.
        if (!(await isThere(open).catch(() => false))) {
          unanswered.current = open;
          throw error;
        }
      }
      markBooked(some);
    }
  };

  return { importTransactions, settle };
};
