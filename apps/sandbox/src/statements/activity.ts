import type { DayOrder } from './dates.ts';

/** One line of a statement as the application gets it. */
export interface Activity {
  broker: string;
  company: string;
  /** Nothing where the statement doesn't say. */
  currency?: string;
  /** The day as the statement names it, which is the same day for every reader. */
  datetime: string;
  fee: number;
  isin: string;
  price: number;
  shares: number;
  tax: number;
  type: string;
}

/** One line as it stands in the statement, by what its texts mean. */
export type Line = Partial<Record<Meaning, string>> & {
  /** Whether the total is without costs, by what its column is called. */
  isGross?: boolean;
  /** Set where more is written than could be told apart. */
  isUnclear?: boolean;
  /** Where people find it. */
  place: string;
};

export const AMOUNTS = ['fee', 'price', 'shares', 'tax', 'total'] as const;
export type Amount = (typeof AMOUNTS)[number];

/** What an amount says besides its number. */
export interface Reading {
  isNegative: boolean;
  units: string[];
  value: number;
}

export type Meaning = Amount | 'currency' | 'date' | 'isin' | 'status' | 'symbol' | 'time' | 'type';

/** The lines of one statement, and what is true of all of them. */
export interface Statement {
  broker: string;
  /** Nothing if only the dates can tell it. */
  dayOrder?: DayOrder;
  lines: Line[];
  /** How numbers are written if none of them tells; nothing if that isn't known either. */
  usualDecimalSign: '.' | ',' | undefined;
}

/** The reason why a file can't be imported: a code that the application knows, or a sentence. */
export class UnreadableStatement extends Error {}

/** The application reports that the ISINs or the bank are unknown. */
export const NO_STATEMENT = 'not_found_isin';
/** The application reports that the file contains nothing to import. */
export const NOTHING_TO_IMPORT = 'wrong_document';
