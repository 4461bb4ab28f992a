import { useFragment } from '@korvane/query';
import { INSTRUMENT_WITH_EOD } from '../documents/fragments';
import { is } from '../vocabulary/categories';
import type { InstrumentDetails } from '../vocabulary/fundamentals';

const NOT_ASKED = { dividend_frequency: null, fundamentals: null, performance: null, tags: null };

/**
 * The name and price of an instrument if a list has already loaded them. Undefined for bonds,
 * because their price can't be formatted without more details.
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
