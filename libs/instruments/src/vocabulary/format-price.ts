import { formatNumber, formatPercent, type Nullish } from '@korvane/utils';

export interface PriceFormat {
  locale: string;
  /** The currency of the price; "N/A" if the price isn't an amount of money. */
  currency?: string | Nullish;
  /** Whether the price is quoted in percent, as for bonds. */
  isPercent?: boolean;
}

/** Formats a price as an amount, or as a percentage if it's quoted that way. */
export const formatPrice = (price: number, { currency, isPercent, locale }: PriceFormat) =>
  isPercent
    ? formatPercent(price / 100, { locale, minimumFractionDigits: 2 })
    : formatNumber(price, { locale, currency });
