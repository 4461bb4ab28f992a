import { InstrumentCategoryEnum } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

type Names = { short_name?: string | null; name?: string | null };

export const getInstrumentName = (instrument: Names | Nullish, fallback = '') =>
  instrument?.short_name || instrument?.name || fallback;

type Instrument = Names & { category?: string; ticker?: string | null; symbol?: string };
type Translate = (key: string, values?: Record<string, unknown>) => string;

const CATEGORY_WORDS: Partial<Record<string, string>> = {
  [InstrumentCategoryEnum.ETF]: 'etf',
  [InstrumentCategoryEnum.STOCK]: 'stock',
  [InstrumentCategoryEnum.MUTUAL_FUND]: 'fund',
  [InstrumentCategoryEnum.DERIVATIVE]: 'derivate',
  [InstrumentCategoryEnum.INDEX]: 'index',
};

const WITH_OWN_TEXTS: unknown[] = [InstrumentCategoryEnum.CRYPTO, InstrumentCategoryEnum.ETF];

/** What a link to the instrument says where it is shared. */
export const getMetaText = (instrument: Instrument, t: Translate) => {
  const { category, ticker, symbol } = instrument;
  const word = CATEGORY_WORDS[category ?? ''];
  const ending = WITH_OWN_TEXTS.includes(category) ? `_${category}` : '';
  const values = {
    name: getInstrumentName(instrument),
    ticker,
    symbol,
    category: word ? t(`seo:${word}`) : category,
  };
  return {
    title: t(`seo:instrument_title${ending}`, values),
    description: t(`seo:instrument_description${ending}`, values),
  };
};
