import { type InstrumentDetails, paysDividends } from '@korvane/instruments';
import type { Nullish } from '@korvane/utils';

type Dividend = NonNullable<
  Extract<NonNullable<InstrumentDetails['fundamentals']>, { dividends: unknown }>['dividends']
>[number];

const NONE: readonly Dividend[] = [];

/** Returns the paid, announced and expected dividends; empty for instruments that never pay any. */
export const getInstrumentDividends = (
  instrument: InstrumentDetails | Nullish,
): readonly Dividend[] => {
  const fundamentals = paysDividends(instrument) ? instrument?.fundamentals : undefined;
  return (fundamentals && 'dividends' in fundamentals && fundamentals.dividends) || NONE;
};
