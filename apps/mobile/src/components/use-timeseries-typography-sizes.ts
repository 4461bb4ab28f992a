import { isAbsoluteReturn, type ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { formatNumber } from '@korvane/utils';
import { useCurrency } from '../store/selectors/settings';

type Figures = { returnType: ReturnType; returnValue: number; totalValue: number };

/** Text sizes for two values side by side. The longer they are together, the smaller the text. */
export const useTimeseriesTypographySizes = ({ returnType, returnValue, totalValue }: Figures) => {
  const currency = useCurrency();
  const { i18n } = useTranslation();
  const locale = i18n.language;
  // Formatted as shown, because the number of digits matters.
  const returnText = formatNumber(returnValue, {
    locale,
    ...(isAbsoluteReturn(returnType)
      ? { currency, price: totalValue }
      : { maximumFractionDigits: 2 }),
  });
  const length = returnText.length + formatNumber(totalValue, { currency, locale }).length;
  if (length > 32) return { returnValueSize: 'small', totalValueSize: 'medium' } as const;
  if (length > 22) return { returnValueSize: 'medium', totalValueSize: 'large' } as const;
  return { returnValueSize: 'large', totalValueSize: 'hero' } as const;
};
