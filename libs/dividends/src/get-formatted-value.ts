import { formatNumber, formatPercent, getPrecision, isNullish, type Nullish } from '@korvane/utils';

/** A key figure as text: an amount in its currency, anything else as a percentage. */
export const getFormattedValue = (value: number | Nullish, locale: string, currency?: string) => {
  if (isNullish(value)) return null;
  // Small amounts are those of one unit. A small percentage needs no more digits than its neighbour.
  return currency
    ? formatNumber(value, { currency, locale, maximumFractionDigits: getPrecision(value) })
    : formatPercent(value, { locale });
};
