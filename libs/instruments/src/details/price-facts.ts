import { Currency } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type Price = { currency?: string | null; timestamp?: string | null };

interface Prices {
  eodValue: Price | Nullish;
  lastValue: Price | Nullish;
}

/** What the API doesn't say of an instrument itself, but with its prices. */
export const getPriceFacts = ({ eodValue, lastValue }: Prices) => ({
  currency: lastValue?.currency || eodValue?.currency || Currency.NOT_AVAILABLE,
  noIntradayData: Boolean(lastValue?.timestamp) && lastValue?.timestamp === eodValue?.timestamp,
});
