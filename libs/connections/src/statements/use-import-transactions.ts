import { reserveDashboard } from '@korvane/portfolio';
import { isAnswerMissing, mayBeDone, useQueryClient } from '@korvane/query';
import { createId } from '@korvane/utils';
import { chunk, pull } from 'es-toolkit/array';
import { type ImportRequest, separate, type TargetPortfolio, type Transactions } from './attempts';
import { BULK_TRANSACTIONS_IMPORT } from './documents';
import { useAttempt } from './use-attempt';

export type ImportOptions = Pick<ImportRequest, 'areKnown'> & { chunkSize?: number };

/**
 * Returns the portfolio, and creates it if necessary. An import that goes on names the one in which
 * it has begun.
 */
export type GetDashboard = (begun?: TargetPortfolio) => Promise<TargetPortfolio>;

export const MAX_PER_REQUEST = 100;

/** Thrown after a lost answer when it is unknown whether the transactions were saved. */
export class UnsureImport extends Error {}

/**
 * Saves transactions in several requests and stops at the first failure. The next call goes on from
 * there: it repeats a request without an answer unless that has saved its transactions.
 */
export const useImportTransactions = () => {
  const queryClient = useQueryClient();
  const { getCurrent, getSize, checkWhetherSaved, settle, finish } = useAttempt();

  /** Resolves to the uuid of the portfolio. */
  const importTransactions = async (
    transactions: Transactions,
    getDashboard: GetDashboard,
    { areKnown, chunkSize = MAX_PER_REQUEST }: ImportOptions = {},
  ) => {
    const attempt = getCurrent();
    const { id, uuid } = await getDashboard(attempt.target);
    attempt.target = { id, uuid };
    if (attempt.requests.length === 0) attempt.formerSize = await getSize();

    let rest = transactions;
    const requests: ImportRequest[] = [];
    for (const request of attempt.requests) {
      const [own, others] = separate(rest, request.transactions);
      if (request.isSaved || own.length < request.transactions.length) continue;
      rest = others;
      if (await checkWhetherSaved(request)) request.isSaved = true;
      else requests.push(request);
    }
    for (const some of chunk(rest, chunkSize)) {
      requests.push({ areKnown, key: createId(), transactions: some });
    }

    for (const request of requests) {
      if (!attempt.requests.includes(request)) attempt.requests.push(request);
      const payload = {
        transactions: request.transactions.map((one) => ({ ...one, dashboard: id })),
      };
      try {
        await queryClient.mutate(BULK_TRANSACTIONS_IMPORT, {
          variables: { payload },
          context: { idempotencyKey: request.key },
          fetchPolicy: 'no-cache',
        });
      } catch (error) {
        const isAnswered = !isAnswerMissing(error);
        // With the same key, the API could repeat a failure.
        if (isAnswered) request.key = createId();
        // Usually this gives an answer, and no second attempt is needed.
        const isSaved = mayBeDone(error) && (await checkWhetherSaved(request).catch(() => null));
        if (!isSaved) {
          if (isAnswered && isSaved === false) pull(attempt.requests, [request]);
          else reserveDashboard(queryClient, uuid);
          const isRepeatable = isAnswered || queryClient.isRepeatable();
          throw isSaved === undefined || !isRepeatable
            ? new UnsureImport('Some transactions may be saved', { cause: error })
            : error;
        }
      }
      request.isSaved = true;
    }
    return uuid;
  };

  return { importTransactions, settle, finish };
};
