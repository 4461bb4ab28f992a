import type { InstrumentDividend } from './insights';

export type InstrumentWithFundamentals = { fundamentals?: object | null };

/** Only some kinds of instruments have these fields. */
type Known = {
  dividends?: readonly InstrumentDividend[] | null;
  earnings_per_share?: number | null;
};

const NO_DIVIDENDS: readonly InstrumentDividend[] = [];

/** The dividends of an instrument, the latest first. */
export const getDividends = (instrument: InstrumentWithFundamentals | null | undefined) =>
  getFundamentals(instrument)?.dividends ?? NO_DIVIDENDS;

export const getEarningsPerShare = (instrument: InstrumentWithFundamentals | null | undefined) =>
  getFundamentals(instrument)?.earnings_per_share ?? null;

const getFundamentals = (instrument: InstrumentWithFundamentals | null | undefined) =>
  instrument?.fundamentals as Known | null | undefined;
