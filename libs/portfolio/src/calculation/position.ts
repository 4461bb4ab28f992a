// The modules of this folder are measured on Node as they are, so they name each other in full.
import type { InstrumentCategoryEnum } from '@korvane/gql';

/** What a unit costs, and since when. */
export interface Price {
  value: number;
  timestamp?: string | null;
}

/** What figures are made of; whatever else a position has is kept. */
export interface PositionData {
  isin: string;
  /** A negative number: more was sold than bought. */
  units: number;
  /** When the last unit was sold; a position that was bought again is open. */
  closed?: string | null;
  lastValue?: Price | null;
  quote?: Price | null;
  unrealized_gain_purchase_price: number;
  realized_gain_purchase_price: number;
  realized_gain_selling_price: number;
  /** What today's return is measured against; absent where nothing was held today. */
  eodBase?: number;
  name?: string;
  title?: string;
  instrument?: {
    category: InstrumentCategoryEnum;
    logo?: string | null;
    logo_dark?: string | null;
    name?: string;
    ticker?: string | null;
  } | null;
}

export interface Return {
  /** Money. */
  absolute: number;
  /** A fraction. */
  relative: number;
}

export interface PositionReturns {
  all: Return;
  intraday: Return;
}

export interface PositionFigures {
  title: string;
  category: InstrumentCategoryEnum;
  logo: string | null;
  logo_dark: string | null;
  ticker: string;
  current_value: number;
  realizedGains: number;
  realizedGainsRelative: number;
  returns: PositionReturns;
}
