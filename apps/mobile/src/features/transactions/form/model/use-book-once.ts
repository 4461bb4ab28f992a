import type { TransactionCreateInput } from '@korvane/gql';
import {
  CREATE_TRANSACTION,
  GET_DASHBOARD_TRANSACTIONS,
  UPDATE_TRANSACTION,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useRef } from 'react';
import { TRANSACTION_QUERIES } from '../../transaction-queries';
import { useDashboardUUID } from './use-dashboard-uuid';

/** Gives a function that changes a transaction, which stays in its portfolio. */
export const useUpdateTransaction = () => {
  const queryClient = useQueryClient();
  return async (id: number, { dashboard: _, ...payload }: TransactionCreateInput) => {
    await queryClient.mutate(UPDATE_TRANSACTION, {
      variables: { id, payload },
      refetchQueries: TRANSACTION_QUERIES,
    });
    return id;
  };
};

/**
 * Books what the form holds as one transaction, however often that is tried: an answer may get lost
 * after the server has heard, and a saved form may be saved again. `startNext` begins another.
 */
export const useBookOnce = () => {
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const update = useUpdateTransaction();
  /** What was last sent of the present entry, and the transaction it became. */
  const last = useRef<{ payload: TransactionCreateInput; id?: number }>(null);
  const ids = useRef(new Set<number>());

  const create = async (payload: TransactionCreateInput) => {
    const { data } = await queryClient.mutate(CREATE_TRANSACTION, {
      variables: { payload },
      refetchQueries: TRANSACTION_QUERIES,
    });
    return data?.transaction?.id;
  };

  const find = async (payload: TransactionCreateInput) => {
    const { isin, transaction_type } = payload;
    const uuid = getUUID(payload.dashboard);
    if (!uuid) return;
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
      variables: { uuid, isin__in: [isin], transaction_type__in: [transaction_type] },
      fetchPolicy: 'network-only',
    });
    return data?.transactions?.results?.find(
      ({ id, price, timestamp, units }) =>
        !ids.current.has(id) &&
        price === payload.price &&
        units === payload.units &&
        Date.parse(timestamp) === Date.parse(payload.timestamp),
    )?.id;
  };

  const book = async (payload: TransactionCreateInput) => {
    const earlier = last.current;
    const isSamePlace = earlier?.payload.dashboard === payload.dashboard;
    const known =
      earlier && isSamePlace ? (earlier.id ?? (await find(earlier.payload))) : undefined;
    last.current = { payload, id: known };
    const id = known
      ? await update(known, payload)
      : await create(payload).catch(async (error) => {
          const heard = await find(payload);
          if (heard) return heard;
          throw error;
        });
    last.current = { payload, id };
    if (id) ids.current.add(id);
    return id;
  };

  const startNext = () => {
    last.current = null;
  };
  return { book, startNext };
};
