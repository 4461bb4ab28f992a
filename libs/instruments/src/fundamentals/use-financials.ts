import { useUserLanguageSelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { partition } from 'es-toolkit/array';
import { composeBaseFields } from './base-fields';
import { composeCryptoFields, composeSupplies } from './crypto';
import { composeSpans } from './spans';

type BaseOptions = Parameters<typeof composeBaseFields>[0];
type SpanOptions = Parameters<typeof composeSpans>[0];

type FieldsOptions = Pick<BaseOptions, 'eod' | 'fundamentals' | 'timeseries'> &
  Pick<SpanOptions, 'currency' | 'isPercent'>;

const PRICES = ['open', 'close'];

export const useFinancialFields = ({
  currency,
  eod,
  fundamentals,
  isPercent,
  timeseries,
}: FieldsOptions) => {
  const { t, i18n } = useTranslation();
  const locale = i18n.language;
  const formatterPayload = { currency, isPercent, locale };
  const base = composeBaseFields({ eod, formatterPayload, fundamentals, t, timeseries });
  const [prices, fields] = partition(base, ({ id }) => PRICES.includes(id));
  return { cryptoFields: composeCryptoFields({ fundamentals, locale, t }), fields, prices };
};

type SpansOptions = Omit<SpanOptions, 'barGap' | 'locale' | 't'> &
  Partial<Pick<SpanOptions, 'barGap'>>;

export const useFinancialSpans = ({ barGap = 15, ...options }: SpansOptions) => {
  const { t, i18n } = useTranslation();
  return composeSpans({ ...options, barGap, locale: i18n.language, t });
};

export const useFinancialSupplies = ({ fundamentals }: Pick<BaseOptions, 'fundamentals'>) => {
  const { t } = useTranslation();
  return composeSupplies({ fundamentals, language: useUserLanguageSelector(), t });
};

/** All figures that the page of an instrument shows. */
export const useFinancials = (options: FieldsOptions & SpansOptions) => ({
  ...useFinancialFields(options),
  spans: useFinancialSpans(options),
  supplies: useFinancialSupplies(options),
});
