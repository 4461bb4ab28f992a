// Measurements run this folder on Node without a build, so its modules import each other with their
// file extensions.
import type { InstrumentCategoryEnum } from '@korvane/gql';

/** The price of a unit, and its time. */
export interface Price {
  value: number;
  timestamp?: string | null;
}

/** The fields that figures are calculated from. Other fields of a position are kept. */
export interface PositionData {
  isin: string;
  /** Negative if more was sold than bought. */
  units: number;
  /** When the last unit was sold. Empty if the position is open, also when it was bought again. */
  closed?: string | null;
  lastValue?: Price | null;
  quote?: Price | null;
  unrealized_gain_purchase_price: number;
  realized_gain_purchase_price: number;
  realized_gain_selling_price: number;
  /** The value that today's return is compared with. Missing if nothing was held today. */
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
  /** An amount of money. */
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
