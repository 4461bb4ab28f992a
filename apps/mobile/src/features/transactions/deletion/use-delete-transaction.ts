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
  /** The title of the question, and the text of the button that backs out. */
  title?: string;
  buttonText?: string;
  /** What it does is a part of the deletion, which is loading until then. */
  onCompleted: () => void | Promise<void>;
};

const LONGEST_CHECK_MS = 1000;

/**
 * Deletes an entry once the person has agreed. Gives the question, to be placed on the screen, and
 * the function that asks it. The only entry takes its portfolio along, and then the question is about
 * that.
 */
export const useDeleteTransaction = ({ id, title, buttonText, onCompleted }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const checkIsOnly = useIsOnlyEntry();
  const deleteDashboard = useConfirmedDashboardDeletion({ showToastOnError: true });
  const readAgain = useReadAgain();
  const [loading, setLoading] = useState(false);
  /** What the question says, and so what the person agrees to. */
  const [isOnly, setOnly] = useState(false);
  const check = useRef<Promise<boolean>>(undefined);

  const getParams = () => getTransactionEventParams(queryClient, id);
  const getPortfolio = () => {
    const { dashboard } = getParams();
    const uuid = getUUID(dashboard);
    if (uuid && !isAggregated(uuid)) return uuid;
    throw new Error(`'Invalid dashboard uuid: "${uuid}" for id: "${dashboard}"'`);
  };

  /** Answers whether the entry has gone. */
  const deleteWhatWasMeant = async () => {
    const uuid = getPortfolio();
    const isOnlyNow = await checkIsOnly(id, uuid);
    check.current = Promise.resolve(isOnlyNow);
    if (isOnlyNow && !isOnly) {
      // So far, nobody has agreed to lose a portfolio.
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
      // The entry may have gone all the same.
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
    // The check is over by then; if not, whoever agrees may be asked once more.
    setOnly((await Promise.race([check.current, sleep(LONGEST_CHECK_MS)])) ?? false);
    open();
  };
  return [confirmation, ask, { loading }] as const;
};
