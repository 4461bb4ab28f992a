import type { InstrumentCategoryEnum, TransactionFragment } from '@korvane/gql';
import { prefetchDashboards, select } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast, useAbortableEffect } from '@korvane/utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { isFormOpen } from '../../../navigation/open-transaction-form';
import type { RootState } from '../../../store';
import {
  clearTransactionForm,
  keepTransactionForm,
  type TransactionFormDraft,
  transactionFormDraftSelector,
} from '../../../store/drafts-slice';
import { useUserId } from '../../../store/selectors/user';
import { useTransactionFormContext } from './model/form-context';
import type { FormInstrument, TransactionFormValues } from './model/types';
import { type SaveRequest, useStoredEntries } from './model/use-stored-entries';

/* Restores the form's values that `useKeepUnsaved` has kept. */

/** The unsaved values of a form, and the category of their tab. */
export type FormDraft = {
  category: InstrumentCategoryEnum;
  values: Partial<TransactionFormValues>;
  /** The requests that may have stored a transaction with these values. */
  requests?: readonly SaveRequest[];
  /** Whether the last of them has these values, not former ones. */
  isRequested?: boolean;
  /** The key of the route whose form had these values. */
  routeKey?: string;
};

type Purpose = {
  /** The transaction that is edited, if any. */
  transaction: TransactionFragment | undefined;
  /** The instrument for which a new transaction is entered, if it was chosen before. */
  instrument: FormInstrument | undefined;
  /** Closes the form after its transaction was saved. */
  close: () => void;
};

/** What was kept when the form opened. */
type Found = {
  accountId: number;
  /** What this form continues with. */
  draft?: TransactionFormDraft;
  /** What stays for another form. */
  other?: TransactionFormDraft;
  /** Whether it is certain that the draft isn't stored as a transaction already. */
  isChecked?: boolean;
};

const getKey = (transaction: TransactionFragment | undefined) => transaction && `${transaction.id}`;
const read = (kept: TransactionFormDraft | undefined) => kept?.values as FormDraft | undefined;

/**
 * Returns the kept values for this form, and functions that replace and delete them. The form is
 * shown once `isReady`.
 */
export const useFormDraft = ({ transaction, instrument, close }: Purpose) => {
  const { t } = useTranslation();
  const { dispatch, getState } = useStore<RootState>();
  const accountId = useUserId();
  const { currentUUID, routeKey, setCurrentUUID } = useTransactionFormContext();
  const checkIsStored = useIsStored();

  /** A form with contents of its own doesn't continue those of another one. */
  const isMeant = (kept: TransactionFormDraft) => {
    const { routeKey: writtenIn, values } = kept.values as FormDraft;
    if (kept.transactionUuid !== getKey(transaction)) return false;
    if (writtenIn === routeKey) return true;
    if (writtenIn && isFormOpen(writtenIn)) return false;
    if (transaction) return true;
    const isSameInstrument = !instrument || values.instrument?.symbol === instrument.symbol;
    return isSameInstrument && Boolean(kept.portfolioUuid) === Boolean(currentUUID);
  };
  const kept = useSelector(transactionFormDraftSelector);
  const [found, setFound] = useState<Found>();
  // The account may be known only after the form has opened. Later, the form keeps its own values.
  if (!found && accountId) {
    setFound(kept && isMeant(kept) ? { accountId, draft: kept } : { accountId, other: kept });
  }
  const draft = read(found?.draft);
  const isReady = !draft?.isRequested || Boolean(found?.isChecked);

  const portfolioUuid = isReady ? found?.draft?.portfolioUuid : undefined;
  useEffect(() => {
    if (portfolioUuid) setCurrentUUID(portfolioUuid);
  }, [portfolioUuid, setCurrentUUID]);

  const forget = () => {
    const slot = getState().drafts.transactionForm;
    if (!slot || ![routeKey, draft?.routeKey].includes(read(slot)?.routeKey)) return;
    dispatch(found?.other ? keepTransactionForm(found.other) : clearTransactionForm());
  };

  const decide = useEffectEvent((isStored?: boolean) => {
    if (!found) return;
    const { accountId, draft: other } = found;
    if (isStored === undefined) Toast.error({ text: t('transactions:add_unsure') });
    if (isStored) {
      forget();
      Toast.success({ text: t('transactions:add_success') });
      // Another form was opened to enter another transaction, so it stays.
      if (draft?.routeKey === routeKey) {
        dispatch(select(other?.portfolioUuid));
        close();
      }
    }
    // If it is unknown, the draft stays for another form.
    setFound(
      isStored === false
        ? { ...found, isChecked: true }
        : { accountId, ...(!isStored && { other }) },
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it checks the draft once.
  useAbortableEffect(
    (signal) => {
      if (isReady || !draft?.requests) return;
      checkIsStored(draft.requests)
        .catch((error) => void Logger.error(error))
        .then((isStored) => signal.aborted || decide(isStored ?? undefined));
    },
    [isReady],
  );

  return {
    draft: isReady ? draft : undefined,
    isReady,
    forget,
    keep: (values: FormDraft) =>
      found &&
      dispatch(
        keepTransactionForm({
          accountId: found.accountId,
          portfolioUuid: currentUUID ?? undefined,
          transactionUuid: getKey(transaction),
          values: { ...values, routeKey },
        }),
      ),
  };
};

/**
 * Returns a function that checks whether the last request has stored a transaction. If another one
 * has, it still has to be corrected or deleted, and the form does that when it is saved.
 */
const useIsStored = () => {
  const queryClient = useQueryClient();
  const { findStored } = useStoredEntries();
  return async (requests: readonly SaveRequest[]) => {
    await prefetchDashboards(queryClient);
    const stored: SaveRequest[] = [];
    for (const request of requests) {
      const { ids, isCertain } = await findStored(request);
      if (request.id || (isCertain && ids.length > 0)) stored.push(request);
    }
    return stored.length === 1 && stored[0] === requests.at(-1) && !stored[0]?.id;
  };
};
