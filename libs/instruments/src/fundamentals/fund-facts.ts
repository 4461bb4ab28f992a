import { ISO2 } from '@korvane/settings/countries';
import { type Translate, toUncheckedKey } from '@korvane/translations';
import { formatPercent, formatToCompactCurrency, includes, type Nullish } from '@korvane/utils';
import { type Fundamentals, getInstrumentOriginalCurrency } from '../vocabulary/fundamentals';
import { type InstrumentField, type Texts, translateField } from './field';

export interface FundSource {
  currency: string | Nullish;
  fundamentals: Fundamentals | Nullish;
  language: string;
  symbol: string;
  t: Translate;
}

/**
 * Creates a function that reads one field of a fund. The field is left out if the fund doesn't have
 * the property.
 */
const createFact =
  <Value>(
    id: string,
    property: string,
    texts: Texts,
    getValue: (value: Value, source: FundSource) => string | undefined,
  ) =>
  (source: FundSource): InstrumentField | undefined => {
    const { fundamentals, t } = source;
    if (!fundamentals || !(property in fundamentals)) return undefined;
    const value = getValue((fundamentals as Record<string, unknown>)[property] as Value, source);
    return value === undefined ? undefined : { id, ...translateField(t, texts), value };
  };

const translateOrOther = (name: string | Nullish, t: Translate) =>
  t(toUncheckedKey(`tools:${name}`), { defaultValue: t('tools:other') });

export const getCosts = createFact<number | Nullish>(
  'costs',
  'kiid_ongoing_charge',
  { title: 'costs', description: 'ter_explanation' },
  (charge, { language }) => formatPercent((charge ?? 0) / 100, { locale: language }),
);

export const getFundVolume = createFact<number | Nullish>(
  'fund_volume',
  'fund_size',
  { title: 'fund_volume' },
  (size, { currency, language }) => formatToCompactCurrency(size, { currency, locale: language }),
);

export const getAssetClass = createFact<string | Nullish>(
  'asset_class',
  'asset_class',
  { title: 'asset_class' },
  (name, { t }) => translateOrOther(name, t),
);

export const getDistributing = createFact<boolean | Nullish>(
  'distributing',
  'is_distributing',
  { title: 'distributing' },
  (isDistributing, { t }) => t(isDistributing ? 'tools:Inc' : 'tools:Acc'),
);

const REPLICATION_METHODS = ['swap', 'full', 'optimized'] as const;

export const getReplicationMethod = createFact<string | Nullish>(
  'replication_method',
  'replication_method',
  { title: 'replication_method', description: 'replication_method_description' },
  (name, { t }) => {
    const method = name?.toLowerCase() ?? '';
    return includes(REPLICATION_METHODS, method)
      ? t(`tools:replication_method_${method}`)
      : undefined;
  },
);

export const getRegion = createFact<string | Nullish>(
  'region',
  'region',
  { title: 'region' },
  (name, { t }) => translateOrOther(name, t),
);

/** The three-letter code of the country whose two letters start the ISIN. */
export const getDomicile = (symbol: string): string | undefined => ISO2[symbol.slice(0, 2)];

export const getCountryBased = ({ symbol, t }: FundSource): InstrumentField | undefined => {
  const country = getDomicile(symbol);
  // Some ISINs start with letters that don't belong to a country.
  if (!country) return undefined;
  return {
    id: 'country_based',
    ...translateField(t, { title: 'country_based' }),
    value: t(`countries:${country}`),
  };
};

export const getFundFacts = (source: Omit<FundSource, 'currency'>) => {
  const currency = getInstrumentOriginalCurrency(source.fundamentals);
  const read = (getFact: (source: FundSource) => InstrumentField | undefined) =>
    getFact({ ...source, currency });
  return {
    costs: read(getCosts),
    fundVolume: read(getFundVolume),
    assetClass: read(getAssetClass),
    distributing: read(getDistributing),
    replicationMethod: read(getReplicationMethod),
    region: read(getRegion),
    countryBased: read(getCountryBased),
  };
};
