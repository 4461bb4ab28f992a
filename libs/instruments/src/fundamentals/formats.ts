import {
  formatDate,
  formatNumberWithMaxFraction,
  formatToCompact,
  formatToCompactCurrency,
  formatToCurrency,
  type Nullish,
} from '@korvane/utils';

export interface FormatContext {
  locale: string;
  /** The currency in which prices are shown. */
  currency: string | Nullish;
  /** The currency of the instrument's own reports. */
  ownCurrency: string | Nullish;
}

type Format = (value: never, context: FormatContext) => string | number | Nullish;

/** Formats for the values of fundamentals. */
export const FORMATS = {
  reported: (value: number, { locale, ownCurrency: currency }) =>
    formatToCompactCurrency(value, { currency, locale }),
  amount: (value: number, { currency, locale }) => formatToCurrency(value, { currency, locale }),
  count: (value: number, { locale }) => formatToCompact({ value, locale }),
  number: (value: number, { locale }) => formatNumberWithMaxFraction({ value, locale }),
  date: (value: string, { locale }) => formatDate(value, 'dateInNumbers', locale),
  plain: (value: string | number) => value,
} satisfies Record<string, Format>;
