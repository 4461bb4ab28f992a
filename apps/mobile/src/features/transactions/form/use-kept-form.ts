import { useAuth } from '@korvane/auth';
import type { InstrumentCategoryEnum, TransactionFragment } from '@korvane/gql';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '../../../store';
import {
  clearTransactionForm,
  keepTransactionForm,
  transactionFormDraftSelector,
} from '../../../store/drafts-slice';
import { useTransactionFormContext } from './model/form-context';
import type { TransactionFormState, TransactionFormValues } from './model/types';

/* Whoever is signed out by the server while they enter something finds it again after the login. */

/** What stood in the form, and on which tab. */
export type FormDraft = {
  category: InstrumentCategoryEnum;
  values: Partial<TransactionFormValues>;
};

const getKey = (transaction: TransactionFragment | undefined) => transaction && `${transaction.id}`;

/** What is left of the last session for this form. It is forgotten when the form is closed. */
export const useFormDraft = (transaction: TransactionFragment | undefined) => {
  const auth = useAuth();
  const dispatch = useDispatch();
  const { setCurrentUUID } = useTransactionFormContext();
  const kept = useSelector(transactionFormDraftSelector);
  const isMeant = kept && kept.transactionUuid === getKey(transaction);
  const [draft, setDraft] = useState(isMeant ? kept : undefined);
  // Who has signed in may be known only after the form has opened.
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

type Options = Pick<TransactionFormState, 'isChanged' | 'values'> & {
  category: InstrumentCategoryEnum;
  transaction: TransactionFragment | undefined;
  /** Its tab is the one that is shown, and goes before others. */
  isFocused: boolean;
  /** Nothing is left to be saved. */
  isStored: RefObject<boolean>;
};

/** The end of a session closes the form; what stood in it is kept for the same account. */
export const useKeepAtSessionEnd = ({
  category,
  isChanged,
  isFocused,
  isStored,
  transaction,
  values,
}: Options) => {
  const auth = useAuth();
  const { dispatch, getState } = useStore<RootState>();
  const { currentUUID } = useTransactionFormContext();
  const accountId = useSelector(({ auth: { user } }: RootState) => user?.id);
  const owner = useRef(accountId);
  useEffect(() => {
    // By the time it counts, the store has forgotten who it was.
    owner.current = accountId ?? owner.current;
  }, [accountId]);

  const keep = useEffectEvent(() => {
    if (auth.isLoggedIn() || !isChanged || isStored.current || !owner.current) return;
    if (!isFocused && getState().drafts.transactionForm) return;
    const draft: FormDraft = { category, values };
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
