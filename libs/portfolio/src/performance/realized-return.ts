import { is } from '@korvane/instruments';
import { sumBy } from 'es-toolkit/math';
import type { Return } from '../calculation/position';
import { toReturn } from '../calculation/returns';
import type { Position } from '../record/position';

export type SoldPart = Partial<
  Pick<Position, 'category' | 'original_currency' | 'realized_gain_purchase_price'>
>;

/**
 * The gain of all sales, relative to the purchase price of what was sold. Withdrawals count as sales,
 * because a currency can gain. Those in the displayed currency can't, and would only lower the
 * percentage.
 */
export const toRealizedReturn = (
  gain: number,
  positions: readonly SoldPart[],
  currency: string | undefined,
): Return => {
  const sold = positions.filter(
    ({ category, original_currency }) => !is.cash(category) || original_currency !== currency,
  );
  return toReturn(
    gain,
    sumBy(sold, ({ realized_gain_purchase_price: price = 0 }) => price),
  );
};
