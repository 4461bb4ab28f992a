/** An instrument that can be held or used as a benchmark. */
export interface Instrument {
  symbol: string;
  category: string;
  currency: string;
  dividends: Dividend[];
  /** The row of the tables, by column; undefined for custom instruments. */
  facts?: Facts;
  name: string;
  short_name: string;
  splits: Split[];
  ticker: string;
}

export type Facts = Readonly<Record<string, string>>;

export interface Split {
  /** The first day with the new units. */
  start_date: string;
  /** New units for one old unit. */
  ratio: number;
}

export interface Dividend {
  id: string;
  /** Gross, for one unit as counted on `ex_date`, in `currency`. */
  amount: number;
  currency: string;
  ex_date: string;
  pay_date: string;
}
