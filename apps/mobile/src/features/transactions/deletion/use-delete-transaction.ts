import {
  DELETE_TRANSACTION,
  GET_DASHBOARD_TRANSACTIONS,
  isAggregated,
  useConfirmedDashboardDeletion,
  useGetTransactionsCount,
} from '@korvane/portfolio';
import { getQueryErrorStatusCode, useQueryClient } from '@korvane/query';
import { Analytics, Logger, Toast, useConfirmation } from '@korvane/utils';
import { useState } from 'react';
import { getTransactionEventParams } from '../form/model/transaction-events';
import { useDashboardUUID } from '../form/model/use-dashboard-uuid';
import { hideTransaction, showTransaction } from './gone-transactions';
import { refetchLists } from './refetch-lists';

type Options = {
  id: number;
  /** Of the question, and of the button that backs out. */
  title?: string;
  buttonText?: string;
  /** What it does is a part of the deletion, which is loading until then. */
  onCompleted: () => void | Promise<void>;
};

/**
 * Deletes an entry once the person has agreed. Gives the question, to be placed on the screen, and
 * the function that asks it.
 */
export const useDeleteTransaction = ({ id, title, buttonText, onCompleted }: Options) => {
  const queryClient = useQueryClient();
  const deleteEntry = useDeleteEntry();
  const [loading, setLoading] = useState(false);

  const accept = async () => {
    const params = getTransactionEventParams(queryClient, id);
    setLoading(true);
    hideTransaction(id);
    const isDeleted = await deleteEntry(id, params.dashboard).catch((error) => {
      Logger.error(error);
      Toast.error();
      return false;
    });
    if (isDeleted) {
      await onCompleted();
      Analytics.log(Analytics.EVENTS.TRANSACTION_DELETED, params);
    } else {
      showTransaction(id);
    }
    setLoading(false);
  };
  const [confirmation, open] = useConfirmation({ accept, title, buttonText });
  return [confirmation, open, { loading }] as const;
};

/** Answers whether the entry has gone. The last one takes its portfolio along. */
const useDeleteEntry = () => {
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const deleteDashboard = useConfirmedDashboardDeletion({ showToastOnError: true });
  // What the cache remembers may be older than an import, and a whole portfolio depends on it.
  const count = useGetTransactionsCount({ fetchPolicy: 'network-only' });

  const isListed = async (id: number, uuid: string) => {
    const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
      fetchPolicy: 'no-cache',
      variables: { uuid },
    });
    return Boolean(data?.transactions?.results?.some((entry) => entry?.id === id));
  };
  // Another device may have been faster, or the answer to a first try was lost.
  const deleteOnce = (id: number) =>
    queryClient.mutate(DELETE_TRANSACTION, { variables: { id } }).catch((error) => {
      if (getQueryErrorStatusCode({ error }) !== 404) throw error;
    });

  return async (id: number, dashboard: number) => {
    const uuid = getUUID(dashboard);
    if (!uuid || isAggregated(uuid)) {
      throw new Error(`'Invalid dashboard uuid: "${uuid}" for id: "${dashboard}"'`);
    }
    const transactionsCount = await count(uuid);
    if (transactionsCount <= 0) {
      throw new Error(`Invalid transactions count: ${transactionsCount}`);
    }
    // What is left may be another entry, which must not go with the portfolio.
    if (transactionsCount === 1 && (await isListed(id, uuid))) return deleteDashboard(uuid);

    await deleteOnce(id);
    refetchLists(queryClient);
    return true;
  };
};
