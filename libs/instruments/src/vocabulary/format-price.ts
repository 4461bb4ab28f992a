import { formatNumber, formatPercent, type Nullish } from '@korvane/utils';

export interface PriceFormat {
  locale: string;
  /** The currency of the price; "N/A" where it is no amount of money. */
  currency?: string | Nullish;
  /** The price is quoted in per cent, as bonds are. */
  isPercent?: boolean;
}

/** A price as its market writes it. */
export const formatPrice = (price: number, { currency, isPercent, locale }: PriceFormat) =>
  isPercent
    ? formatPercent(price / 100, { locale, minimumFractionDigits: 2 })
    : formatNumber(price, { locale, currency });
