import { fetchTransactionsOf, GET_DASHBOARDS, reserveDashboard } from '@korvane/portfolio';
import { isAnswerMissing, lookUp, mayBeDone, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { chunk, uniq } from 'es-toolkit/array';
import { useRef } from 'react';
import { usePortfolioImportContext } from '../context/import-context';
import {
  createAttempt,
  getAttempt,
  type ImportRequest,
  separate,
  type TargetPortfolio,
  type Transactions,
} from './attempts';
import { BULK_TRANSACTIONS_IMPORT } from './documents';

/**
 * Returns the portfolio, and creates it if necessary. An import that goes on names the one in which
 * it has begun.
 */
export type GetDashboard = (begun?: TargetPortfolio) => Promise<TargetPortfolio>;

export const MAX_PER_REQUEST = 100;

/** Thrown if the transactions may be saved, or may still be. */
export class UnsureImport extends Error {}

/**
 * Saves transactions in several requests and stops at the first failure. If the same transactions are
 * imported again, `begin` finds out what the portfolio has got since the first attempt.
 */
export const useImportTransactions = () => {
  const queryClient = useQueryClient();
  const { portfolioUUID: chosen } = usePortfolioImportContext();
  const current = useRef(createAttempt());

  /** Loads what the portfolio has got of these instruments since the import has begun. */
  const fetchNew = async (transactions: Transactions) => {
    const { chosen: filled, former, target } = current.current;
    const uuid = filled || target?.uuid;
    if (!uuid) return [];
    const isins = uniq(transactions.map(({ isin }) => isin ?? ''));
    const list = await fetchTransactionsOf(queryClient, uuid, isins);
    for (const isin of filled ? isins : []) {
      const ids = list.filter((one) => one.isin === isin).map(({ id }) => id);
      if (!former.has(isin)) former.set(isin, ids);
    }
    return list.filter(({ id, isin }) => !former.get(isin)?.includes(id));
  };

  const isDeleted = async ({ uuid }: TargetPortfolio) => {
    const { data } = await queryClient.query(GET_DASHBOARDS, lookUp());
    return data?.dashboards?.every((dashboard) => dashboard.uuid !== uuid);
  };

  /**
   * Continues the unfinished import of these transactions, if there is one. Returns those that it has
   * saved, and those about which the user has to decide.
   */
  const begin = async (transactions: Transactions) => {
    const attempt = getAttempt(queryClient, transactions, chosen);
    current.current = attempt;
    if (attempt.target && (await isDeleted(attempt.target))) {
      Object.assign(attempt, createAttempt(chosen));
    }
    const found = await fetchNew(transactions);
    const [saved, open] = separate(transactions, found);
    Object.assign(attempt, { found: found.map(({ id }) => id), saved });
    // The last request may still be carried out. If it can't be repeated as it was, its transactions
    // could be saved twice.
    const sent = attempt.doubtful?.transactions ?? [];
    const [unsure] = separate(open, sent);
    if (unsure.length === 0) attempt.doubtful = undefined;
    const isRepeatable = queryClient.isRepeatable() && unsure.length === sent.length;
    return { attempt, saved, unsure: isRepeatable ? [] : unsure };
  };

  /** Resolves to the id of the first transaction, or to undefined if the answer was lost. */
  const send = async ({ key, transactions }: ImportRequest, { id, uuid }: TargetPortfolio) => {
    const attempt = current.current;
    const payload = { transactions: transactions.map((one) => ({ ...one, dashboard: id })) };
    /** Undefined if the portfolio can't be loaded. */
    const checkWhetherSaved = async () => {
      const all = [...attempt.saved, ...transactions];
      const found = await fetchNew(all).catch(Logger.error);
      return found && separate(all, found)[1].length === 0;
    };
    const save = async () => {
      const { data } = await queryClient.mutate(BULK_TRANSACTIONS_IMPORT, {
        variables: { payload },
        context: { idempotencyKey: key },
        fetchPolicy: 'no-cache',
      });
      return data?.importTransactions?.[0]?.id;
    };
    return save().catch(async (error) => {
      const isSaved = mayBeDone(error) && (await checkWhetherSaved());
      if (isSaved) return undefined;
      const isLost = isAnswerMissing(error);
      if (isSaved === false && !isLost) throw error;
      // With the same key, the API could repeat a failure.
      attempt.doubtful = { transactions, key: isLost ? key : createId() };
      reserveDashboard(queryClient, uuid);
      throw new UnsureImport('The transactions may be saved', { cause: error });
    });
  };

  /** Resolves to the uuid of the portfolio. */
  const importTransactions = async (transactions: Transactions, getDashboard: GetDashboard) => {
    const attempt = current.current;
    const { id, uuid } = await getDashboard(attempt.target);
    const target = { id, uuid };
    attempt.target = target;

    const { doubtful } = attempt;
    const [own, others] = separate(transactions, doubtful?.transactions ?? []);
    const isWhole = doubtful && own.length === doubtful.transactions.length;
    const fresh = chunk(isWhole ? others : transactions, MAX_PER_REQUEST).map((some) => ({
      transactions: some,
      key: createId(),
    }));
    for (const request of isWhole ? [doubtful, ...fresh] : fresh) {
      const first = await send(request, target);
      if (request === doubtful) {
        // With a former key, the API repeats its answer, also if the transactions were deleted since, or
        // were found already.
        const isOld =
          first &&
          (attempt.found.includes(first) || (await fetchNew(own)).every((one) => one.id !== first));
        if (isOld) await send({ ...request, key: createId() }, target);
        attempt.doubtful = undefined;
      }
      attempt.saved = [...attempt.saved, ...request.transactions];
    }
    return uuid;
  };

  /** Once an import is finished, its files can be imported again. */
  const finish = () => void Object.assign(current.current, createAttempt());

  return { importTransactions, begin, finish };
};
