import { useTranslation } from '@korvane/translations';
import { formatNumber } from '@korvane/utils';
import { useCurrency } from '../../../store/selectors/settings';

/** Returns a function that formats the dividend of one unit. */
export const useAmountFormat = () => {
  const locale = useTranslation().i18n.language;
  const currency = useCurrency();
  return (amount: number) => formatNumber(amount, { currency, locale, maximumFractionDigits: 3 });
};
