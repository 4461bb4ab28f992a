import type { Language } from '@korvane/translations';
import { formatDate, formatNumber, isNullish, type Nullish } from '@korvane/utils';

/** The locale in which forms write and read numbers, whatever the language of the interface is. */
export const INTERNAL_NUMBER_LOCALE = 'en' satisfies Language;

export const getTransactionMonth = (timestamp: string, language?: string) =>
  formatDate(timestamp, 'month', language);
export const getTransactionDay = (timestamp: string, language?: string) =>
  formatDate(timestamp, 'dayInNumbers', language);

/** The number of new units for the number of old ones. */
export const formatRatio = (ratio: number) =>
  ratio > 1 ? `${ratio}:1` : `1:${Math.round(1 / ratio)}`;

export const formatToNonGroupingCurrency = (value: number | Nullish) =>
  isNullish(value)
    ? ''
    : formatNumber(value, { locale: INTERNAL_NUMBER_LOCALE, useGrouping: false });
