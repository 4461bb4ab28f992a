import { TransactionType } from '@korvane/gql';
import { GET_DASHBOARD_TRANSACTIONS_COUNT, GET_DASHBOARDS } from '@korvane/portfolio';
import { lookUp, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useRef } from 'react';
import { usePortfolioImportContext } from '../context/import-context';
import {
  type Attempt,
  getAttempt,
  type ImportRequest,
  separate,
  type Transactions,
} from './attempts';
import { getDuplicatesFromResponse, useDuplicatedTransactions } from './duplicates';

/** The import that the screen has begun or continues, and how to find out what it has saved. */
export const useAttempt = () => {
  const queryClient = useQueryClient();
  const findDuplicates = useDuplicatedTransactions();
  const { portfolioUUID: chosen } = usePortfolioImportContext();
  const current = useRef<Attempt>({ requests: [] });

  /** Resolves to undefined when it can't be loaded. The import continues without it. */
  const getSize = async () => {
    const variables = { uuid: current.current.target?.uuid ?? '' };
    const answer = await queryClient
      .query(GET_DASHBOARD_TRANSACTIONS_COUNT, { variables, fetchPolicy: 'no-cache' })
      .catch(Logger.error);
    return answer?.data?.getDashboardTransactions?.count;
  };

  /**
   * How many transactions the portfolio has beside those that it had before, and those that were
   * saved since. Resolves to undefined when it is unknown.
   */
  const countOthers = async () => {
    const { formerSize, requests } = current.current;
    const size = formerSize === undefined ? undefined : await getSize();
    if (formerSize === undefined || size === undefined) return undefined;
    const saved = requests.filter(({ isSaved }) => isSaved);
    return size - formerSize - saved.flatMap(({ transactions }) => transactions).length;
  };

  /**
   * Resolves to undefined when it is unknown. The search for duplicates doesn't find dividends, and
   * other transactions may have been added since.
   */
  const checkWhetherSaved = async ({ areKnown, transactions }: ImportRequest) => {
    const count = await countOthers();
    const isCounted = count !== undefined;
    if (isCounted && count < transactions.length) return false;
    const findable = transactions.filter(
      ({ transaction_type }) => !areKnown && transaction_type !== TransactionType.DIVIDEND,
    );
    const [found, missing] = getDuplicatesFromResponse(await findDuplicates(findable), findable);
    if (missing.length === 0) return isCounted || found.length > 0 || undefined;
    return isCounted || found.length > 0 ? undefined : false;
  };

  /** If the server can't be asked, the import shows whether the portfolio still exists. */
  const isDeleted = async (uuid: string) => {
    const answer = await queryClient.query(GET_DASHBOARDS, lookUp()).catch(Logger.error);
    return answer?.data?.dashboards?.every((dashboard) => dashboard.uuid !== uuid);
  };

  /**
   * Continues the unfinished import of these transactions, if there is one. Returns its requests,
   * and finds out which of them have saved their transactions.
   */
  const settle = async (transactions: Transactions) => {
    const attempt = getAttempt(queryClient, transactions, chosen);
    current.current = attempt;
    if (attempt.target && (await isDeleted(attempt.target.uuid))) attempt.target = undefined;
    // The user has deleted what was saved, and wants it again.
    if (!attempt.target || ((await countOthers()) ?? 0) < 0) attempt.requests = [];
    for (const request of attempt.requests) {
      if (request.isSaved) continue;
      const [, unwanted] = separate(request.transactions, transactions);
      const isSaved = await checkWhetherSaved(request);
      const isRepeatable = queryClient.isRepeatable() && unwanted.length === 0;
      request.isSaved = isSaved || isRepeatable ? isSaved : undefined;
    }
    return attempt.requests;
  };

  return {
    getCurrent: () => current.current,
    getSize,
    checkWhetherSaved,
    settle,
    /** Once an import is finished, its files can be imported again. */
    finish() {
      current.current.requests = [];
    },
  };
};
