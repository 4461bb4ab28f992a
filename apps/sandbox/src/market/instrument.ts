/** One thing a person can own, or compare with. */
export interface Instrument {
  symbol: string;
  category: string;
  currency: string;
  dividends: Dividend[];
  /** What the tables tell about it, by column. Assets that members describe have none. */
  facts?: Facts;
  name: string;
  short_name: string;
  splits: Split[];
  ticker: string;
}

export type Facts = Readonly<Record<string, string>>;

export interface Split {
  /** The first day on which units are counted anew. */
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
