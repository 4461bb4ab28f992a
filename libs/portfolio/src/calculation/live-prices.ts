import type { PositionData, Price } from './position.ts';
import { revalue } from './positions.ts';

interface LivePrice extends Price {
  isin: string;
  currency?: string;
}

export const isOlder = (price: Price, than: Price | null | undefined) =>
  Date.parse(price.timestamp ?? '') < Date.parse(than?.timestamp ?? '');

/** Applies a live price to a position, unless the price is older, 0, or in another currency. */
export const updatePositionValue = <Position extends PositionData>(
  position: Position,
  quote: Omit<LivePrice, 'isin'>,
  currency: string,
): Position => {
  const { lastValue } = position;
  const isForeign = quote.currency && quote.currency !== currency;
  if (!quote.value || isForeign || isOlder(quote, lastValue)) return position;
  const timestamp = quote.timestamp ?? lastValue?.timestamp ?? null;
  return revalue({ ...position, lastValue: { ...lastValue, value: quote.value, timestamp } });
};

export const updatePositionsValue = <Position extends PositionData>(
  positions: readonly Position[],
  quote: LivePrice,
  currency: string,
) =>
  positions.map((position) =>
    position.isin === quote.isin ? updatePositionValue(position, quote, currency) : position,
  );
