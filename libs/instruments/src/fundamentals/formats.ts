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
  /** In which prices are shown. */
  currency: string | Nullish;
  /** In which the instrument's own reports are written. */
  ownCurrency: string | Nullish;
}

type Format = (value: never, context: FormatContext) => string | number | Nullish;

/** How the figures of fundamentals are written. */
export const FORMATS = {
  reported: (value: number, { locale, ownCurrency: currency }) =>
    formatToCompactCurrency(value, { currency, locale }),
  amount: (value: number, { currency, locale }) => formatToCurrency(value, { currency, locale }),
  count: (value: number, { locale }) => formatToCompact({ value, locale }),
  number: (value: number, { locale }) => formatNumberWithMaxFraction({ value, locale }),
  date: (value: string, { locale }) => formatDate(value, 'dateInNumbers', locale),
  plain: (value: string | number) => value,
} satisfies Record<string, Format>;
