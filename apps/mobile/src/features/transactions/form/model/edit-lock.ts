import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { includes } from '@korvane/utils';
import { useEffect, useRef, useState } from 'react';
import { TransactionFormField } from './types';

/** Whether some fields of a transaction can't be edited. Currently all can. */
export const isTransactionEditLocked = (_category: InstrumentCategoryEnum, _type: string) => false;

const LOCKED_DIVIDENDS_FIELDS = [
  TransactionFormField.TYPE,
  TransactionFormField.NAME,
  TransactionFormField.INSTRUMENT,
  TransactionFormField.DESTINATION_ADDRESS,
  TransactionFormField.UNITS,
  TransactionFormField.TIMESTAMP,
  TransactionFormField.PRICE,
  TransactionFormField.CURRENT_PRICE,
];

interface LockOptions {
  field: TransactionFormField;
  category: InstrumentCategoryEnum;
  transactionType: string;
}

export const getFieldLocked = ({ field, category, transactionType }: LockOptions) =>
  isTransactionEditLocked(category, transactionType)
    ? { locked: includes(LOCKED_DIVIDENDS_FIELDS, field) }
    : {};

const LOCKED_MESSAGE_TIMEOUT = 5000;

/** Shows for a few seconds, after each tap on a locked field, why it can't be edited. */
export const useLockedClickWarning = () => {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    onClick() {
      clearTimeout(timer.current);
      setIsShown(true);
      timer.current = setTimeout(() => setIsShown(false), LOCKED_MESSAGE_TIMEOUT);
    },
    error: isShown
      ? { status: 'error', statusMessage: t('transactions:dividend_editing_warning') }
      : null,
  };
};
