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
import { isAnswerMissing, mayBeDone, useQueryClient } from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { deleteEntryOnce } from '../../deletion/delete-once';
import { LOOK_UP } from './short-waits';
import { useCountInPieces } from './use-bonds-effect';
import { toChange } from './use-payload';

/** Returns a function that updates a transaction. */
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

/** A request for the current transaction, and the ID of the stored transaction once it is known. */
interface SaveRequest {
  payload: TransactionCreateInput;
  /** The idempotency key of the request. */
  key: string;
  id?: number;
}

/**
 * Stores the form's transaction once, even if it is saved several times or into different
 * portfolios. Repeated requests happen when a response is lost after the server has stored the
 * transaction, or when a saved form is saved again. `startNext` starts a new transaction.
 */
export const useBookOnce = (category: InstrumentCategoryEnum) => {
  const queryClient = useQueryClient();
  const countInPieces = useCountInPieces(category);
  const getUUID = useDashboardUUID();
  const update = useEditTransaction(category);
  const refreshPortfolios = useRefreshPortfolios();
  /** All requests that may have been stored, oldest first. */
  const requests = useRef<SaveRequest[]>([]);
  /**
   * Cache keys of transactions that don't belong to the current one, even if their values are
   * equal.
   */
  const unrelatedKeys = useRef(new Set<string>());
  const getKey = (id: number) => queryClient.getCacheKey({ __typename: 'Transaction', id }) ?? '';

  const create = async ({ payload, key }: SaveRequest) => {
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
        !unrelatedKeys.current.has(getKey(id)) &&
        !requests.current.some((known) => known.id === id) &&
        price === payload.price &&
        units === payload.units &&
        Date.parse(timestamp) === Date.parse(payload.timestamp),
    )?.id;
  };

  const forget = (request: SaveRequest) => {
    requests.current = requests.current.filter((other) => other !== request);
  };

  /**
   * Looks up which requests were stored, and deletes all but the last one in the given portfolio.
   * Throws if the lookup fails.
   */
  const settle = async (dashboard: number) => {
    for (const request of requests.current)
      if (!request.id) request.id = await find(request.payload);
    const booked = requests.current.filter(({ id }) => id);
    // The last request has the values that the user wants.
    const wanted = booked.filter(({ payload }) => payload.dashboard === dashboard).at(-1);
    for (const request of booked) {
      if (request === wanted || !request.id) continue;
      await deleteEntryOnce(queryClient, request.id);
      forget(request);
      const uuid = getUUID(request.payload.dashboard);
      if (uuid) refreshPortfolios([uuid]).catch(Logger.error);
    }
    return wanted?.id;
  };

  const book = async (payload: TransactionCreateInput) => {
    const { dashboard } = payload;
    if (requests.current.length === 0) {
      for (const key of Object.keys(queryClient.getCache().extract()))
        unrelatedKeys.current.add(key);
    }
    const booked = await settle(dashboard);
    if (booked) return update(booked, toChange(payload));

    const same = requests.current.find((sent) => isEqual(sent.payload, payload));
    const request: SaveRequest = { payload, key: same?.key ?? createId() };
    requests.current.push(request);
    try {
      request.id = await create(request);
    } catch (error) {
      if (!mayBeDone(error)) forget(request);
      else request.id = await find(payload).catch(() => undefined);
      // With the same key, the API could repeat its failure.
      if (!isAnswerMissing(error)) request.key = createId();
      if (!request.id) throw error;
    }
    // The server may have handled earlier requests in the meantime.
    return requests.current.length > 1 ? settle(dashboard).catch(() => request.id) : request.id;
  };

  const startNext = () => {
    for (const { id } of requests.current) if (id) unrelatedKeys.current.add(getKey(id));
    requests.current = [];
  };
  return { book, startNext };
};
