import { TransactionType } from '@korvane/gql';
import { GET_DASHBOARD_TRANSACTIONS_COUNT } from '@korvane/portfolio';
import { isAnswerMissing, mayBeDone, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { chunk } from 'es-toolkit/array';
import { useRef } from 'react';
import type { ConvertedTransaction } from './conversion';
import { BULK_TRANSACTIONS_IMPORT } from './documents';
import { getDuplicatesFromResponse, useDuplicatedTransactions } from './duplicates';
import { isSaved, markSaved, markUnsure } from './saved-lines';

/** The portfolio that gets the transactions. */
export type TargetPortfolio = { id: number; uuid: string };

export type ImportOptions = {
  /**
   * The transactions are known duplicates, so a search for duplicates can't tell whether they were
   * saved.
   */
  areKnown?: boolean;
  chunkSize?: number;
};

/** Transactions of a request without an answer. They may be saved or not. */
interface Unanswered extends Pick<ImportOptions, 'areKnown'> {
  transactions: ConvertedTransaction[];
  /** The payload as text. */
  request: string;
  uuid: string;
  /**
   * The number of transactions in the portfolio if they were saved. Undefined if it couldn't be
   * loaded.
   */
  size?: number;
}

const MAX_PER_REQUEST = 100;

/** Thrown after a lost answer when it is unknown whether the transactions were saved. */
export class UnsureImport extends Error {}

/**
 * Saves transactions in several requests and stops at the first failure. Saved transactions aren't
 * sent again, even after a lost answer: the number of transactions in the portfolio shows whether
 * they were saved. If it can't be loaded, the API's search for duplicates is used.
 */
export const useImportTransactions = () => {
  const queryClient = useQueryClient();
  const findDuplicates = useDuplicatedTransactions();
  const unanswered = useRef<Unanswered>(undefined);
  /**
   * The idempotency keys of requests without an answer. A slow server may still process the first
   * of two equal ones.
   */
  const keys = useRef(new Map<string, string>());

  /** Resolves to undefined when it can't be loaded. The import continues without it. */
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

  /** Resolves to undefined when it is unknown. The search for duplicates doesn't find dividends. */
  const checkWhetherSaved = async ({ areKnown, size, transactions, uuid }: Unanswered) => {
    const held = size === undefined ? undefined : await getSize(uuid);
    if (size !== undefined && held !== undefined) return held >= size;
    const findable = transactions.filter(
      ({ transaction_type }) => !areKnown && transaction_type !== TransactionType.DIVIDEND,
    );
    const [found, missing] = getDuplicatesFromResponse(await findDuplicates(findable), findable);
    const isInPart = found.length > 0 && missing.length > 0;
    return findable.length === 0 || isInPart ? undefined : missing.length === 0;
  };

  /** Called before each new attempt. */
  const settle = async () => {
    const open = unanswered.current;
    if (!open) return;
    const wasSaved = await checkWhetherSaved(open);
    if (wasSaved) {
      keys.current.delete(open.request);
      markSaved(open.transactions);
    }
    if (wasSaved === undefined) markUnsure(open.transactions);
    unanswered.current = undefined;
  };

  const importTransactions = async (
    transactions: readonly ConvertedTransaction[],
    { id, uuid }: TargetPortfolio,
    { areKnown, chunkSize = MAX_PER_REQUEST }: ImportOptions = {},
  ) => {
    await settle();
    let size = await getSize(uuid);
    const rest = transactions.filter((transaction) => !isSaved(transaction));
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
        // With the same key, the API could repeat a failure.
        if (!isAnswerMissing(error)) keys.current.delete(request);
        if (!mayBeDone(error)) throw error;
        const open = { areKnown, request, size, transactions: some, uuid };
        // Usually this gives an answer, and no second attempt is needed.
        const wasSaved = await checkWhetherSaved(open).catch(() => false);
        if (!wasSaved) {
          unanswered.current = open;
          throw wasSaved === undefined
            ? new UnsureImport('It is unknown whether the transactions were saved', {
                cause: error,
              })
            : error;
        }
      }
      keys.current.delete(request);
      markSaved(some);
    }
  };

  return { importTransactions, settle };
};
