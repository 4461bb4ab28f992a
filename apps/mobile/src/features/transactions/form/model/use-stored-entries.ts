import type { TransactionCreateInput, TransactionFragment } from '@korvane/gql';
import { GET_DASHBOARD_TRANSACTIONS, isAggregated } from '@korvane/portfolio';
import { askUntilAnswered, keepBySession, lookUp, useQueryClient } from '@korvane/query';
import { Logger, useAbortableEffect } from '@korvane/utils';
import { useReducer, useState } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { EVERY_RETURN, useForegroundTransition } from '../../../../hooks/use-foreground-transition';
import { LOOK_UP } from './short-waits';

/** A request to store a transaction. */
export interface SaveRequest {
  payload: TransactionCreateInput;
  /** The idempotency key of the request. */
  key: string;
  /** The ID of the stored transaction once it is known. */
  id?: number;
  /** The IDs of equal transactions that other requests have stored. */
  others: readonly number[];
  /** Whether `others` contains all that existed before the request. */
  isComplete: boolean;
}

/**
 * By portfolio, the requests for the first transaction of a new one, until it is stored. Whoever
 * enters the same transaction in another form continues them.
 */
export const getFirstRequests = keepBySession(() => new Map<number, readonly SaveRequest[]>());

type Entries = readonly TransactionFragment[];

/** Lists what portfolios have of an instrument, to recognise the transaction of a request. */
export const useStoredEntries = () => {
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  /** The latest answers by portfolio and instrument; undefined until the first one. */
  const [lists] = useState(() => new Map<string, Entries | undefined>());

  const list = async (uuid: string, isin: string, options = lookUp()) => {
    const place = `${uuid} ${isin}`;
    lists.set(place, lists.get(place));
    let entries: Entries = [];
    for (let hasMore = true; hasMore; ) {
      const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
        ...options,
        variables: { uuid, isin__in: [isin], offset: entries.length },
      });
      if (!data?.transactions) throw new Error('The answer contains no transactions.');
      // The cache joins the pages.
      ({ hasMore, results: entries } = data.transactions);
    }
    lists.set(place, entries);
    return entries;
  };

  return {
    list,

    /** Returns the equal transactions that are known before a request is sent. */
    getEarlier(payload: TransactionCreateInput): Pick<SaveRequest, 'others' | 'isComplete'> {
      const place = `${getUUID(payload.dashboard)} ${payload.isin}`;
      const known = lists.get(place);
      return {
        others: findEqual(known ?? [], payload),
        // Without a question, the portfolio or the asset is created with this transaction.
        isComplete: Boolean(known) || !lists.has(place),
      };
    },

    /** Whether the portfolio has the transaction with this ID. */
    async has({ dashboard, isin }: TransactionCreateInput, id: number | undefined) {
      const uuid = getUUID(dashboard);
      const entries = uuid ? await list(uuid, isin, LOOK_UP) : [];
      return entries.some((entry) => entry.id === id);
    },

    /**
     * Looks up the transactions that a request may have stored. They are only certain if it is known
     * which ones existed before.
     */
    async findStored({ payload, others, isComplete }: SaveRequest) {
      const uuid = getUUID(payload.dashboard);
      if (!uuid) return { ids: [], isCertain: true };
      const findNew = (entries: Entries) =>
        findEqual(entries, payload).filter((id) => !others.includes(id));
      const former = lists.get(`${uuid} ${payload.isin}`);
      const ids = findNew(await list(uuid, payload.isin, LOOK_UP));
      // An answer that came after the request is as good if it contains no equal transaction.
      return { ids, isCertain: isComplete || (former && findNew(former).length === 0) };
    },
  };
};

const findEqual = (entries: Entries, payload: TransactionCreateInput) =>
  entries
    .filter(
      ({ price, timestamp, transaction_type, units }) =>
        transaction_type === payload.transaction_type &&
        price === payload.price &&
        units === payload.units &&
        Date.parse(timestamp) === Date.parse(payload.timestamp),
    )
    .map(({ id }) => id);

interface Options extends Pick<ReturnType<typeof useStoredEntries>, 'list'> {
  /** The portfolio. */
  uuid: string | undefined;
  isin: string | undefined;
}

/**
 * Lists the transactions as soon as portfolio and instrument are chosen. Does it again on each
 * return to the application, because another device may have added some.
 */
export const useEarlyList = ({ uuid, isin, list }: Options) => {
  const [visit, countVisit] = useReducer((count: number) => count + 1, 0);
  useForegroundTransition(countVisit, EVERY_RETURN);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `visit` only starts it again.
  useAbortableEffect(
    (signal) => {
      if (!uuid || isAggregated(uuid) || !isin) return;
      const isWanted = () => !signal.aborted;
      askUntilAnswered(() => list(uuid, isin), { isWanted }).catch(Logger.error);
    },
    [uuid, isin, visit],
  );
};
