import { useTranslation } from '@korvane/translations';
import { formatNumber, readDecimal } from '@korvane/utils';
import type { TransactionFormValues } from './types';

/** Returns the formatted total amount. */
export const useAmount = ({ price, units, currencies }: TransactionFormValues) => {
  const { i18n } = useTranslation();
  const amount = readDecimal(price)
    ?.times(readDecimal(units) ?? 0)
    .toNumber();
  return formatNumber(amount, { currency: currencies.price, locale: i18n.language });
};
