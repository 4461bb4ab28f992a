import { TransactionType } from '@korvane/gql';
import { GET_DASHBOARD_TRANSACTIONS_COUNT } from '@korvane/portfolio';
import { isAnswerMissing, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { chunk } from 'es-toolkit/array';
import { useRef } from 'react';
import { isBooked, markBooked, markUnsure } from './booked';
import type { ConvertedTransaction } from './conversion';
import { BULK_TRANSACTIONS_IMPORT } from './documents';
import { getDuplicatesFromResponse, useDuplicatedTransactions } from './duplicates';

/** Where an import goes. */
export type TargetPortfolio = { id: number; uuid: string };

export type ImportOptions = {
  /** They were duplicates before, so a search for duplicates can't tell whether they were booked. */
  areKnown?: boolean;
  chunkSize?: number;
};

/** A hundred that may or may not have been booked: their answer got lost. */
interface Unanswered extends Pick<ImportOptions, 'areKnown'> {
  transactions: ConvertedTransaction[];
  uuid: string;
  /** How many the portfolio holds if they were, unless it couldn't be counted before. */
  size?: number;
}

const MOST_AT_ONCE = 100;

/** The answer got lost, and nothing tells whether the transactions were booked. */
export class UnsureImport extends Error {}

/**
 * Books transactions, some at a time, and ends with the first that fail. What was booked isn't sent
 * again, even if the answer got lost: then the portfolio has grown by as many as were sent. If they
 * can't be counted, the API's search for duplicates finds them.
 */
export const useImportTransactions = () => {
  const queryClient = useQueryClient();
  const findDuplicates = useDuplicatedTransactions();
  const unanswered = useRef<Unanswered>(undefined);
  /** Under which each request was sent: a slow server may still get round to the first of two. */
  const keys = useRef(new Map<string, string>());

  /** Undefined if the API can't tell. The import goes on all the same. */
  const getSize = (uuid: string) =>
    queryClient
      .query(GET_DASHBOARD_TRANSACTIONS_COUNT, { variables: { uuid }, fetchPolicy: 'no-cache' })
      .then(
        ({ data }) => data?.getDashboardTransactions?.count,
        (error) => {
          Logger.error(error);
          return undefined;
        },
      );

  /** Undefined if it can't be told. A search for duplicates doesn't find dividends. */
  const isThere = async ({ areKnown, size, transactions, uuid }: Unanswered) => {
    const held = size === undefined ? undefined : await getSize(uuid);
    if (size !== undefined && held !== undefined) return held >= size;
    const findable = transactions.filter(
      ({ transaction_type }) => !areKnown && transaction_type !== TransactionType.DIVIDEND,
    );
    const [found, missing] = getDuplicatesFromResponse(await findDuplicates(findable), findable);
    const isInPart = found.length > 0 && missing.length > 0;
    return findable.length === 0 || isInPart ? undefined : missing.length === 0;
  };

  /** To be called before another try. */
  const settle = async () => {
    const open = unanswered.current;
    if (!open) return;
    const isBookedNow = await isThere(open);
    if (isBookedNow) markBooked(open.transactions);
    if (isBookedNow === undefined) markUnsure(open.transactions);
    unanswered.current = undefined;
  };

  const importTransactions = async (
    transactions: readonly ConvertedTransaction[],
    { id, uuid }: TargetPortfolio,
    { areKnown, chunkSize = MOST_AT_ONCE }: ImportOptions = {},
  ) => {
    await settle();
    let size = await getSize(uuid);
    const rest = transactions.filter((transaction) => !isBooked(transaction));
    for (const some of chunk(rest, chunkSize)) {
      if (size !== undefined) size += some.length;
      const payload = { transactions: some.map((one) => ({ ...one, dashboard: id })) };
      const request = JSON.stringify(payload);
      const idempotencyKey = keys.current.get(request) ?? createId();
      keys.current.set(request, idempotencyKey);
      try {
        await queryClient.mutate(BULK_TRANSACTIONS_IMPORT, {
          variables: { payload },
          context: { idempotencyKey },
          fetchPolicy: 'no-cache',
        });
      } catch (error) {
        if (!isAnswerMissing(error)) throw error;
        const open = { areKnown, size, transactions: some, uuid };
        // Mostly this is known at once, and no second try is needed.
        const isBookedNow = await isThere(open).catch(() => false);
        if (!isBookedNow) {
          unanswered.current = open;
          throw isBookedNow === undefined
            ? new UnsureImport('Nothing tells what was booked', { cause: error })
            : error;
        }
      }
      keys.current.delete(request);
      markBooked(some);
    }
  };

  return { importTransactions, settle };
};
