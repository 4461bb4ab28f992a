import type { DayOrder } from './dates.ts';

/** One line of a statement as the application gets it. */
export interface Activity {
  broker: string;
  company: string;
  /** Undefined if the statement contains none. */
  currency?: string;
  /** The date as it is written in the statement, without a conversion to another time zone. */
  datetime: string;
  fee: number;
  isin: string;
  price: number;
  shares: number;
  tax: number;
  type: string;
}

/** The texts of one line of a statement, by their meaning. */
export type Line = Partial<Record<Meaning, string>> & {
  /** Whether the heading of the column says that the total is without costs. */
  isGross?: boolean;
  /** Whether the transaction has an unusual format, so that only its type is known. */
  isUnclear?: boolean;
  /** The position for error messages, such as "Line 3". */
  place: string;
};

export const AMOUNTS = ['fee', 'price', 'shares', 'tax', 'total'] as const;
export type Amount = (typeof AMOUNTS)[number];

/** An amount with its sign and its units. */
export interface Reading {
  isNegative: boolean;
  units: string[];
  value: number;
}

export type Meaning = Amount | 'currency' | 'date' | 'isin' | 'status' | 'symbol' | 'time' | 'type';

/** The lines of a statement, and the formats that apply to all of them. */
export interface Statement {
  broker: string;
  /** Undefined if the order must be found from the dates. */
  dayOrder?: DayOrder;
  lines: Line[];
  /** The decimal sign if the numbers don't show it; undefined if it is unknown. */
  usualDecimalSign: '.' | ',' | undefined;
}

/** The reason why a file can't be imported: a code that the application knows, or a sentence. */
export class UnreadableStatement extends Error {}

/** The application reports that the ISINs or the bank are unknown. */
export const NO_STATEMENT = 'not_found_isin';
/** The application reports that the file contains nothing to import. */
export const NOTHING_TO_IMPORT = 'wrong_document';
