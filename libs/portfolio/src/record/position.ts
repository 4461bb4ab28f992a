/*
 * Puts together the position that the rest of the library works with, from the API's fragment and
 * the calculated figures, and an empty position with a neutral value for its fields.
 */
import { InstrumentCategoryEnum, type PositionFragment } from '@korvane/gql';
import { DEFAULT_INSTRUMENT } from '@korvane/instruments';
import type { PositionData, PositionFigures } from '../calculation/position';

/** An open or sold position in one instrument, with all its figures. */
export type Position = Omit<PositionFragment, 'original_currency'> &
  PositionFigures &
  Pick<PositionData, 'eodBase'> & {
    /** The currency in which the instrument is traded. */
    original_currency: string | null;
  };

/**
 * Both periods of the default position share this one object, so a change in place would show up
 * in both.
 */
const NO_RETURN = { absolute: 0, relative: 0 };

/**
 * The annotation makes a new required field an error until it has a value here.
 */
export const defaultPosition: Position = {
  capital_invested: 0,
  isin: '',
  instrument: { ...DEFAULT_INSTRUMENT, fundamentals: null },
  splits: [],
  units: 0,
  name: '',
  title: '',
  trades: 0,
  opened: '',
  closed: null,
  logo: null,
  logo_dark: null,
  ticker: '',
  category: InstrumentCategoryEnum.STOCK,
  current_value: 0,
  simple_base: 0,
  unrealized_gain_purchase_price: 0,
  realizedGains: 0,
  realizedGainsRelative: 0,
  realized_gain_purchase_price: 0,
  realized_gain_selling_price: 0,
  returns: { all: NO_RETURN, intraday: NO_RETURN },
  lastValue: null,
  quote: null,
  original_currency: null,
};
