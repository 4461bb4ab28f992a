import { Currency } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type InstrumentPrice = { currency?: string | null; timestamp?: string | null };

interface Prices {
  eodValue: InstrumentPrice | Nullish;
  lastValue: InstrumentPrice | Nullish;
}

/** Fields of an instrument that the API doesn't send. They are derived from its prices. */
export const getPriceFacts = ({ eodValue, lastValue }: Prices) => ({
  currency: lastValue?.currency || eodValue?.currency || Currency.NOT_AVAILABLE,
  noIntradayData: Boolean(lastValue?.timestamp) && lastValue?.timestamp === eodValue?.timestamp,
});
