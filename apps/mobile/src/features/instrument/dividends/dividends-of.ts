import { type InstrumentDetails, paysDividends } from '@korvane/instruments';
import type { Nullish } from '@korvane/utils';

type Dividend = NonNullable<
  Extract<NonNullable<InstrumentDetails['fundamentals']>, { dividends: unknown }>['dividends']
>[number];

const NONE: readonly Dividend[] = [];

/** Paid, announced and expected ones; none for what pays none by its nature. */
export const getInstrumentDividends = (
  instrument: InstrumentDetails | Nullish,
): readonly Dividend[] => {
  const fundamentals = paysDividends(instrument) ? instrument?.fundamentals : undefined;
  return (fundamentals && 'dividends' in fundamentals && fundamentals.dividends) || NONE;
};
