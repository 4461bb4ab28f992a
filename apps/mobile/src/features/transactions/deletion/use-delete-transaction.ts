import { isAggregated, useConfirmedDashboardDeletion } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, sleep, Toast, useConfirmation, useMountEffect } from '@korvane/utils';
import { useRef, useState } from 'react';
import {
  hideTransaction,
  showTransaction,
} from '../../../components/transactions/gone-transactions';
import { useDashboardUUID } from '../../../components/transactions/use-dashboard-uuid';
import { getTransactionEventParams } from '../form/model/transaction-events';
import { useReadAgain } from '../use-read-again';
import { deleteEntryOnce } from './delete-once';
import { useIsOnlyEntry } from './use-is-only-entry';

type Options = {
  id: number;
  /** The title of the question, and the text of its cancel button. */
  title?: string;
  buttonText?: string;
  /** Awaited before `loading` becomes false. */
  onCompleted: () => void | Promise<void>;
};

const LONGEST_CHECK_MS = 1000;

/**
 * Deletes a transaction after the user has confirmed it. Returns the question to render and the
 * function that opens it. Deleting the only transaction also deletes its portfolio, and the
 * question says so.
 */
export const useDeleteTransaction = ({ id, title, buttonText, onCompleted }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const checkIsOnly = useIsOnlyEntry();
  const deleteDashboard = useConfirmedDashboardDeletion({ showToastOnError: true });
  const readAgain = useReadAgain();
  const [loading, setLoading] = useState(false);
  /** Whether the question is about deleting the portfolio. */
  const [isOnly, setOnly] = useState(false);
  const check = useRef<Promise<boolean>>(undefined);

  const getParams = () => getTransactionEventParams(queryClient, id);
  const getPortfolio = () => {
    const { dashboard } = getParams();
    const uuid = getUUID(dashboard);
    if (uuid && !isAggregated(uuid)) return uuid;
    throw new Error(`'Invalid dashboard uuid: "${uuid}" for id: "${dashboard}"'`);
  };

  /** Returns whether the transaction was deleted. */
  const deleteWhatWasMeant = async () => {
    const uuid = getPortfolio();
    const isOnlyNow = await checkIsOnly(id, uuid);
    check.current = Promise.resolve(isOnlyNow);
    if (isOnlyNow && !isOnly) {
      // The user has only agreed to delete the transaction, not the portfolio.
      ask();
      return false;
    }
    if (isOnlyNow) return deleteDashboard(uuid);
    await deleteEntryOnce(queryClient, id);
    return true;
  };

  const accept = async () => {
    const params = getParams();
    setLoading(true);
    hideTransaction(id);
    const isDeleted = await deleteWhatWasMeant().catch((error) => {
      Logger.error(error);
      Toast.error();
      // The server may have deleted it although the request failed.
      readAgain(getUUID(params.dashboard));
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
  const [confirmation, open] = useConfirmation({
    accept,
    buttonText,
    title,
    ...(isOnly && {
      title: t('dashboard:delete_confirmation_modal_title'),
      text: t('dashboard:delete_portfolio_text'),
      acceptButtonText: t('dashboard:delete_portfolio'),
    }),
  });

  useMountEffect(() => {
    const prepare = async () => checkIsOnly(id, getPortfolio());
    check.current = prepare().catch(() => false);
  });
  const ask = async () => {
    // If the check takes longer, the question may be opened a second time.
    setOnly((await Promise.race([check.current, sleep(LONGEST_CHECK_MS)])) ?? false);
    open();
  };
  return [confirmation, ask, { loading }] as const;
};
