import type {
  InstrumentCategoryEnum,
  TransactionCreateInput,
  TransactionUpdateInput,
} from '@korvane/gql';
import {
  CREATE_TRANSACTION,
  reserveDashboard,
  UPDATE_TRANSACTION,
  useRefreshPortfolios,
} from '@korvane/portfolio';
import {
  getGraphQlNativeErrorStatusCode,
  isAnswerMissing,
  mayBeDone,
  useQueryClient,
} from '@korvane/query';
import { createId, Logger } from '@korvane/utils';
import { union } from 'es-toolkit/array';
import { isEqual } from 'es-toolkit/predicate';
import { useRef } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { deleteEntryOnce } from '../../deletion/delete-once';
import type { TransactionFormOptions } from './types';
import { useCountInPieces } from './use-bonds-effect';
import { toChange } from './use-payload';
import { getFirstRequests, type SaveRequest, useStoredEntries } from './use-stored-entries';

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

/** Thrown if the transaction may be stored. The cause is why that is unknown. */
export class UnsureBooking extends Error {}

/** Resolves to nothing if the transaction or its portfolio was deleted, because that is certain. */
const throwUnsure = async (cause: unknown) => {
  if (getGraphQlNativeErrorStatusCode(cause) === 404) return undefined;
  throw new UnsureBooking('The transaction may be stored', { cause });
};

type Options = Pick<TransactionFormOptions, 'defaultCategory' | 'onRequest' | 'requests'>;

/**
 * Stores the form's transaction once, even if it is saved several times or into different
 * portfolios. Repeated requests happen when a response is lost after the server has stored the
 * transaction, or when a saved form is saved again. `startNext` starts a new transaction.
 *
 * To recognise its own transaction among equal ones, it has to know the earlier ones: call
 * `listEarlier` as soon as portfolio and instrument are chosen.
 */
export const useBookOnce = ({ defaultCategory: category, onRequest, ...restored }: Options) => {
  const queryClient = useQueryClient();
  const countInPieces = useCountInPieces(category);
  const getUUID = useDashboardUUID();
  const update = useEditTransaction(category);
  const refreshPortfolios = useRefreshPortfolios();
  const { findStored, getEarlier, has, list } = useStoredEntries();
  /** All requests that may have been stored, oldest first. */
  const requests = useRef((restored.requests ?? []).map((request) => ({ ...request })));
  /** The IDs of transactions that this form has stored before the current one. */
  const finished = useRef<readonly number[]>([]);
  const getKnownIds = () => requests.current.flatMap(({ id }) => id ?? []);

  /** Returns the ID of the transaction. `same` is an earlier request with the same key. */
  const create = async (request: SaveRequest, same?: SaveRequest): Promise<number | undefined> => {
    const { payload, key } = request;
    const { data } = await queryClient.mutate(CREATE_TRANSACTION, {
      variables: { payload: await countInPieces(payload) },
      context: { idempotencyKey: key },
    });
    const id = data?.transaction?.id;
    // The API may repeat its answer to the earlier one, whose transaction is deleted by now.
    if (!same || (await has(payload, id).catch(throwUnsure))) return id;
    same.key = createId();
    request.key = same.key;
    return create(request);
  };

  /** Returns the ID of the transaction that the request has stored, if any. */
  const find = async (request: SaveRequest) => {
    const others = [...request.others, ...getKnownIds()];
    const { ids, isCertain } = await findStored({ ...request, others });
    if (isCertain || ids.length === 0) return ids[0];
    // The next attempt leaves them alone, and stores another one.
    Object.assign(request, { others: [...others, ...ids], isComplete: true });
    throw new Error('An equal transaction exists, perhaps since before the request');
  };

  const forget = (request: SaveRequest) => {
    requests.current = requests.current.filter((other) => other !== request);
  };

  /**
   * Looks up which requests were stored, and deletes all but the last one in the given portfolio.
   * Throws if the lookup fails.
   */
  const settle = async (dashboard: number) => {
    for (const request of requests.current) if (!request.id) request.id = await find(request);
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

  const store = async (payload: TransactionCreateInput) => {
    const { dashboard } = payload;
    const booked = await settle(dashboard).catch(throwUnsure);
    const updated = booked && (await update(booked, toChange(payload)).catch(throwUnsure));
    if (updated) return updated;

    const same = requests.current.find((sent) => isEqual(sent.payload, payload));
    const { others, isComplete } = getEarlier(payload);
    const request: SaveRequest = {
      payload,
      key: same?.key ?? createId(),
      others: [...finished.current, ...others],
      isComplete,
    };
    requests.current.push(request);
    await onRequest?.();
    try {
      request.id = await create(request, same);
    } catch (error) {
      const isLost = isAnswerMissing(error);
      // With the same key, the API could repeat its failure.
      if (!isLost) request.key = createId();
      if (!mayBeDone(error)) forget(request);
      else request.id = await find(request).catch(throwUnsure);
      // Without keys, the API stores both a late request and its repetition.
      if (!request.id && isLost && !queryClient.isRepeatable()) await throwUnsure(error);
      if (!request.id) throw error;
    }
    // The server may have handled earlier requests in the meantime.
    return requests.current.length > 1 ? settle(dashboard).catch(() => request.id) : request.id;
  };

  /** Continues the requests of a former form that has created the portfolio for this transaction. */
  const book = async (payload: TransactionCreateInput) => {
    const { dashboard } = payload;
    const first = getFirstRequests(queryClient);
    const begun = first.get(dashboard) ?? [];
    if (begun.some((request) => isEqual(request.payload, payload))) {
      requests.current = union(begun, requests.current);
    }
    try {
      const id = await store(payload);
      first.delete(dashboard);
      return id;
    } catch (error) {
      if (first.has(dashboard)) first.set(dashboard, requests.current);
      const uuid = getUUID(dashboard);
      const mayBeStored = error instanceof UnsureBooking || isAnswerMissing(error);
      if (uuid && mayBeStored) reserveDashboard(queryClient, uuid);
      throw error;
    }
  };

  const startNext = () => {
    finished.current = [...finished.current, ...getKnownIds()];
    requests.current = [];
  };
  /** The store makes what it gets unchangeable, so this is a copy. */
  const getRequests = () => requests.current.map((request) => ({ ...request }));
  return { book, startNext, getRequests, listEarlier: list };
};
