import { useFragment } from '@korvane/query';
import { INSTRUMENT_WITH_EOD } from '../documents/fragments';
import { is } from '../vocabulary/categories';
import type { InstrumentDetails } from '../vocabulary/fundamentals';

const NOT_ASKED = { dividend_frequency: null, fundamentals: null, performance: null, tags: null };

/**
 * What a list has told of an instrument by now: its name and its price. Nothing of a bond, whose
 * price can't be read without its terms.
 */
export const useKnownInstrument = (
  symbol: string,
  currency: string,
): InstrumentDetails | undefined => {
  const { data } = useFragment({
    from: { __typename: 'Instrument', symbol },
    fragment: INSTRUMENT_WITH_EOD,
    variables: { currency },
  });
  return data && !is.bond(data.category) ? { ...data, ...NOT_ASKED } : undefined;
};
