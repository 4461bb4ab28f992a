/*
 * Supplies a blank instrument, mostly zeros, empty texts and empty lists, so that code can read
 * its nested fields without checking for an instrument.
 */
import { Currency, DividendFrequency, InstrumentCategoryEnum } from '@korvane/gql';

/**
 * Both eodValue and lastValue refer to this one object, so changing it in place would change both.
 */
const NO_PRICE = { value: 0, currency: '', timestamp: '' };

/** Used for positions that have no instrument yet. */
export const DEFAULT_INSTRUMENT = {
  category: InstrumentCategoryEnum.STOCK,
  codes: null,
  currency: Currency.EUR,
  dividend_frequency: DividendFrequency.ANNUALLY,
  notified: false,
  eodValue: NO_PRICE,
  lastValue: NO_PRICE,
  fundamentals: { description: '' },
  keywords: [],
  logo: '',
  logo_dark: '',
  name: '',
  short_name: '',
  symbol: '',
  ticker: '',
  performance: { currency: '', periods: [] },
  tags: [],
  timeSeries: [],
  noIntradayData: false,
  parent_instrument: { logo: '', logo_dark: '', short_name: '', symbol: '' },
};
