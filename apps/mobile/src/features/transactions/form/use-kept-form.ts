import { useAuth } from '@korvane/auth';
import type { InstrumentCategoryEnum, TransactionFragment } from '@korvane/gql';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isFormOpen } from '../../../navigation/open-transaction-form';
import type { RootState } from '../../../store';
import {
  clearTransactionForm,
  keepTransactionForm,
  transactionFormDraftSelector,
} from '../../../store/drafts-slice';
import { useTransactionFormContext } from './model/form-context';
import type {
  TransactionFormActions,
  TransactionFormState,
  TransactionFormValues,
} from './model/types';

/* Keeps the form's values when the server ends the session, and restores them after the login. */

/** The form's values and the category of their tab. */
export type FormDraft = {
  category: InstrumentCategoryEnum;
  values: Partial<TransactionFormValues>;
  /** The key of the route whose form had these values. */
  routeKey?: string;
};

const getKey = (transaction: TransactionFragment | undefined) => transaction && `${transaction.id}`;

/** Returns the kept values for this form. They are deleted when the form is closed. */
export const useFormDraft = (transaction: TransactionFragment | undefined) => {
  const auth = useAuth();
  const dispatch = useDispatch();
  const { routeKey, setCurrentUUID } = useTransactionFormContext();
  const kept = useSelector(transactionFormDraftSelector);
  const writtenIn = (kept?.values as FormDraft | undefined)?.routeKey;
  const isOfOther = writtenIn && writtenIn !== routeKey && isFormOpen(writtenIn);
  const isMeant = kept && !isOfOther && kept.transactionUuid === getKey(transaction);
  const [draft, setDraft] = useState(isMeant ? kept : undefined);
  // The account may be known only after the form has opened.
  if (isMeant && !draft) setDraft(kept);

  const portfolioUuid = draft?.portfolioUuid;
  useEffect(() => {
    if (portfolioUuid) setCurrentUUID(portfolioUuid);
  }, [portfolioUuid, setCurrentUUID]);

  const forget = useEffectEvent(() => {
    if (draft && auth.isLoggedIn()) dispatch(clearTransactionForm());
  });
  useEffect(() => () => forget(), []);
  return draft?.values as FormDraft | undefined;
};

type Options = Pick<TransactionFormState, 'isChanged'> & {
  category: InstrumentCategoryEnum;
  transaction: TransactionFragment | undefined;
  getEntered: TransactionFormActions['getEntered'];
  /** Whether the form's tab is the selected one. Its values are kept before those of other tabs. */
  isFocused: boolean;
  /** Whether the current values are stored already. */
  isStored: RefObject<boolean>;
};

/**
 * Keeps unsaved values when the session ends and closes the form. They belong to the same account.
 */
export const useKeepAtSessionEnd = ({
  category,
  getEntered,
  isChanged,
  isFocused,
  isStored,
  transaction,
}: Options) => {
  const auth = useAuth();
  const { dispatch, getState } = useStore<RootState>();
  const { currentUUID, routeKey } = useTransactionFormContext();
  const accountId = useSelector(({ auth: { user } }: RootState) => user?.id);
  const owner = useRef(accountId);
  useEffect(() => {
    // The store clears the account before this hook runs its cleanup.
    owner.current = accountId ?? owner.current;
  }, [accountId]);

  const keep = useEffectEvent(() => {
    if (!auth.isLost() || !isChanged || isStored.current || !owner.current) return;
    if (!isFocused && getState().drafts.transactionForm) return;
    const draft: FormDraft = { category, values: getEntered(), routeKey };
    dispatch(
      keepTransactionForm({
        accountId: owner.current,
        portfolioUuid: currentUUID ?? undefined,
        transactionUuid: getKey(transaction),
        values: draft,
      }),
    );
  });
  useEffect(() => () => keep(), []);
};
