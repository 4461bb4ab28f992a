/*
 * Prepares an instrument's key figures for display. The dividends and the earnings per share are
 * read from the instrument, `getKPIS` calculates the raw numbers, and these are then formatted for
 * the current language and given translated titles. The raw figures are returned next to the
 * texts.
 */
import type { DividendFrequency } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { getFormattedValue } from '../get-formatted-value';
import { CAGR_PERIODS } from '../key-figures';
import {
  getDividends,
  getEarningsPerShare,
  type InstrumentWithFundamentals,
} from './get-dividends';
import { getKPIS } from './kpis';

type Instrument = InstrumentWithFundamentals & { dividend_frequency?: DividendFrequency | null };

/**
 * The key figures of an instrument's dividends with their texts. `price` is the price of one unit.
 */
export const useInstrumentDividendsKpis = (
  instrument: Instrument | null | undefined,
  price: number | null,
  currency: string,
) => {
  const { t, i18n } = useTranslation();
  const format = (value: number | null, unit?: string) =>
    getFormattedValue(value, i18n.language, unit);

  const dividends = getDividends(instrument);
  const frequency = instrument?.dividend_frequency;
  const kpis = getKPIS(dividends, price, getEarningsPerShare(instrument));
  // The figures are calculated before this check, so `kpis` has the same shape for an instrument
  // without dividends, and only the lists to display are empty.
  if (dividends.length === 0) return { fields: [], growth: [], kpis };

  // Each `id` is also the last part of the translation key of its title.
  const fields = [
    { id: 'yield_ttm', value: format(kpis.yield_ttm) },
    { id: 'annual_ttm', value: format(kpis.ttm, currency) },
    { id: 'payout_freq', value: frequency ? t(`instrument:payout_freq_${frequency}`) : null },
    { id: 'payout_ratio', value: format(kpis.ratio) },
  ] as const;
  return {
    kpis,
    fields: fields.map((field) => ({ ...field, title: t(`instrument:${field.id}`) })),
    growth: CAGR_PERIODS.map((period) => {
      const { value, growthType } = kpis.cagr[period];
      return {
        title: t(`instrument:cagr_growth_${period}`),
        growthType: growthType && t(`instrument:cagr_growth_${growthType}`),
        formattedValue: format(value),
        value,
      };
    }),
  };
};
