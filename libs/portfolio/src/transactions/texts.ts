import type { Language } from '@korvane/translations';
import { formatDate, formatNumber, isNullish, type Nullish } from '@korvane/utils';

/** Numbers in forms are written and read back in the same way, whatever the interface speaks. */
export const INTERNAL_NUMBER_LOCALE = 'en' satisfies Language;

export const getTransactionMonth = (timestamp: string, language?: string) =>
  formatDate(timestamp, 'month', language);
export const getTransactionDay = (timestamp: string, language?: string) =>
  formatDate(timestamp, 'dayInNumbers', language);

/** How many new units there are for how many old ones. */
export const formatRatio = (ratio: number) =>
  ratio > 1 ? `${ratio}:1` : `1:${Math.round(1 / ratio)}`;

export const formatToNonGroupingCurrency = (value: number | Nullish) =>
  isNullish(value)
    ? ''
    : formatNumber(value, { locale: INTERNAL_NUMBER_LOCALE, useGrouping: false });
