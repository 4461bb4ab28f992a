import type { TransactionCreateInput } from '@korvane/gql';
import { useMemo } from 'react';
import { TRANSACTION_TYPE_SWITCHER } from '../vocabulary/kinds';
import type { ImportedActivity } from './file-items';

/** A transaction from a line of a statement, without its portfolio. */
export type ConvertedTransaction = Omit<TransactionCreateInput, 'dashboard'>;

const getTransactionType = ({ type }: Pick<ImportedActivity, 'type'>) =>
  TRANSACTION_TYPE_SWITCHER[type.toLowerCase()];

export const validateTransaction = (activity: ImportedActivity) =>
  Boolean(getTransactionType(activity) && activity.isin);

/** Numbers aren't rounded, because some coins have very small prices. */
export const convertToTransaction = (activity: ImportedActivity): ConvertedTransaction => {
  const { company, currency, datetime, fee, isin, price, shares, tax } = activity;
  return {
    isin: isin ?? '',
    transaction_type: getTransactionType(activity) ?? '',
    timestamp: datetime,
    price,
    costs: fee || 0,
    units: shares,
    taxes: tax || 0,
    security_name: company || '',
    is_timestamp_estimated: false,
    costs_currency: currency,
    price_currency: currency,
    taxes_currency: currency,
  };
};

export const useConvertedTransactions = (activities?: readonly ImportedActivity[]) =>
  useMemo(
    () => (activities ?? []).filter(validateTransaction).map(convertToTransaction),
    [activities],
  );
