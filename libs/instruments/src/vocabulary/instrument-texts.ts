/*
 * Builds the texts that name an instrument, from its names, ticker, symbol and category.
 * getMetaText takes the name from getInstrumentName, picks a translation by category and fills in
 * the values.
 */
import { InstrumentCategoryEnum } from '@korvane/gql';
import type { TextName, Translate } from '@korvane/translations';
import { includes, type Nullish } from '@korvane/utils';

type Names = { short_name?: string | null; name?: string | null };

/**
 * An empty text counts as missing, hence || and not ??: a short_name of '' with the name 'A' gives
 * 'A'.
 */
export const getInstrumentName = (instrument: Names | Nullish, fallback = '') =>
  instrument?.short_name || instrument?.name || fallback;

type Instrument = Names & { category?: string; ticker?: string | null; symbol?: string };

/**
 * A category without an entry, such as a bond, appears in the text as its raw value.
 */
const CATEGORY_WORDS: Partial<Record<string, TextName<'seo'>>> = {
  [InstrumentCategoryEnum.ETF]: 'etf',
  [InstrumentCategoryEnum.STOCK]: 'stock',
  [InstrumentCategoryEnum.MUTUAL_FUND]: 'fund',
  [InstrumentCategoryEnum.DERIVATIVE]: 'derivate',
  [InstrumentCategoryEnum.INDEX]: 'index',
};

const WITH_OWN_TEXTS = [InstrumentCategoryEnum.CRYPTO, InstrumentCategoryEnum.ETF] as const;

/** Title and description of a shared link to the instrument. */
export const getMetaText = (instrument: Instrument, t: Translate) => {
  const { category, ticker, symbol } = instrument;
  const word = CATEGORY_WORDS[category ?? ''];
  // Becomes the end of the translation key: 'crypto' leads to seo:instrument_title_crypto, 'bond'
  // to seo:instrument_title.
  const ending = includes(WITH_OWN_TEXTS, category) ? (`_${category}` as const) : '';
  const values = {
    name: getInstrumentName(instrument),
    ticker: ticker ?? '',
    symbol,
    category: word ? t(`seo:${word}`) : category,
  };
  // Many instruments have no ticker.
  const clean = (text: string) => text.replace(' ()', '');
  return {
    title: clean(t(`seo:instrument_title${ending}`, values)),
    description: clean(t(`seo:instrument_description${ending}`, values)),
  };
};
