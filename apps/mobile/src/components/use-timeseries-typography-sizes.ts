import { isAbsoluteReturn, type ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { formatNumber } from '@korvane/utils';
import { useCurrency } from '../store/selectors/settings';

type Figures = { returnType: ReturnType; returnValue: number; totalValue: number };

/** Two figures side by side are drawn smaller the longer they are together. */
export const useTimeseriesTypographySizes = ({ returnType, returnValue, totalValue }: Figures) => {
  const currency = useCurrency();
  const { i18n } = useTranslation();
  const locale = i18n.language;
  // With the digits that are shown.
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
