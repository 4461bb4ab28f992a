import { formatNumber, getPrecision, isNullish, type Nullish } from '@korvane/utils';

/** A key figure as text: an amount in its currency, anything else as a percentage. */
export const getFormattedValue = (value: number | Nullish, locale: string, currency?: string) => {
  if (isNullish(value)) return null;
  return formatNumber(value, {
    currency,
    locale,
    maximumFractionDigits: getPrecision(currency ? value : value * 100),
    style: currency ? 'decimal' : 'percent',
  });
};
