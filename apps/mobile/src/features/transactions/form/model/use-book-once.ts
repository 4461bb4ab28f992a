import type {
  InstrumentCategoryEnum,
  TransactionCreateInput,
  TransactionUpdateInput,
} from '@korvane/gql';
import {
  CREATE_TRANSACTION,
  GET_DASHBOARD_TRANSACTIONS,
  UPDATE_TRANSACTION,
  useRefreshPortfolios,
} from '@korvane/portfolio';
import { isAnswerMissing, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { deleteEntryOnce } from '../../deletion/delete-once';
import { LOOK_UP } from './short-waits';
import { useCountInPieces } from './use-bonds-effect';
import { toChange } from './use-payload';

/** Gives a function that changes a transaction. */
export const useEditTransaction = (category: InstrumentCategoryEnum) => {
  const queryClient = useQueryClient();
  const countInPieces = useCountInPieces(category);
  return async (id: number, payload: TransactionUpdateInput) => {
    await queryClient.mutate(UPDATE_TRANSACTION, {
      variables: { id, payload: await countInPieces(payload) },
    });
    return id;
  };
};

/** What was sent of the present entry, and the transaction it is known to have become. */
interface Try {
  payload: TransactionCreateInput;
  /** Under which it was sent. */
  key: string;
  id?: number;
}

/**
 * Books what the form holds as one transaction, however often that is tried and into whichever
 * portfolio: an answer may get lost after the server has heard, and a saved form may be saved again.
 * `startNext` begins another.
 */
export const useBookOnce = (category: InstrumentCategoryEnum) => {
  const queryClient = useQueryClient();
  const countInPieces = useCountInPieces(category);
  const getUUID = useDashboardUUID();
  const update = useEditTransaction(category);
  const refreshPortfolios = useRefreshPortfolios();
  /** All that may have been booked, the first one first. */
  const tries = useRef<Try[]>([]);
  /** Transactions that are no tries of the present entry, though they may look like it. */
  const others = useRef(new Set<string>());
  const getKey = (id: number) => queryClient.getCacheKey({ __typename: 'Transaction', id }) ?? '';

  const create = async ({ payload, key }: Try) => {
    const { data } = await queryClient.mutate(CREATE_TRANSACTION, {
      variables: { payload: await countInPieces(payload) },
      context: { idempotencyKey: key },
    });
    return data?.transaction?.id;
  };

  const find = async (payload: TransactionCreateInput) => {
    const { isin, transaction_type } = payload;
    const uuid = getUUID(payload.dashboard);
    if (!uuid) return;
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
      ...LOOK_UP,
      variables: { uuid, isin__in: [isin], transaction_type__in: [transaction_type] },
    });
    return data?.transactions?.results?.find(
      ({ id, price, timestamp, units }) =>
        !others.current.has(getKey(id)) &&
        !tries.current.some((known) => known.id === id) &&
        price === payload.price &&
        units === payload.units &&
        Date.parse(timestamp) === Date.parse(payload.timestamp),
    )?.id;
  };

  const forget = (one: Try) => {
    tries.current = tries.current.filter((other) => other !== one);
  };

  /**
   * Finds out what the tries have become, and leaves one transaction at most: in the portfolio that is
   * wanted now. It fails while that can't be told.
   */
  const settle = async (dashboard: number) => {
    for (const one of tries.current) if (!one.id) one.id = await find(one.payload);
    const booked = tries.current.filter(({ id }) => id);
    // The last one says what was meant in the end.
    const wanted = booked.filter(({ payload }) => payload.dashboard === dashboard).at(-1);
    for (const one of booked) {
      if (one === wanted || !one.id) continue;
      await deleteEntryOnce(queryClient, one.id);
      forget(one);
      const uuid = getUUID(one.payload.dashboard);
      if (uuid) refreshPortfolios([uuid]).catch(Logger.error);
    }
    return wanted?.id;
  };

  const book = async (payload: TransactionCreateInput) => {
    const { dashboard } = payload;
    if (tries.current.length === 0) {
      for (const key of Object.keys(queryClient.getCache().extract())) others.current.add(key);
    }
    const booked = await settle(dashboard);
    if (booked) return update(booked, toChange(payload));

    const same = tries.current.find((one) => isEqual(one.payload, payload));
    const present: Try = { payload, key: same?.key ?? createId() };
    tries.current.push(present);
    try {
      present.id = await create(present);
    } catch (error) {
      if (!isAnswerMissing(error)) forget(present);
      else present.id = await find(payload).catch(() => undefined);
      if (!present.id) throw error;
    }
    // A slow server may have got round to the earlier ones in the meantime.
    return tries.current.length > 1 ? settle(dashboard).catch(() => present.id) : present.id;
  };

  const startNext = () => {
    for (const { id } of tries.current) if (id) others.current.add(getKey(id));
    tries.current = [];
  };
  return { book, startNext };
};
