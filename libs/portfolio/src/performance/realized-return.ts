import { is } from '@korvane/instruments';
import { partition } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';
import type { Return } from '../calculation/position';
import { divide } from '../calculation/returns';
import type { Position } from '../record/position';

export type SoldPart = Partial<
  Pick<Position, 'category' | 'realized_gain_purchase_price' | 'realizedGains'>
>;

/**
 * The gain of all sales, relative to the purchase price of what was sold. Money that is taken out of
 * an account isn't a sale, although its currency can gain: the percentage leaves it out.
 */
export const toRealizedReturn = (gain: number, positions: readonly SoldPart[]): Return => {
  const [accounts, others] = partition(positions, ({ category }) => is.cash(category));
  return {
    absolute: gain,
    relative: divide(
      gain - sumBy(accounts, ({ realizedGains = 0 }) => realizedGains),
      sumBy(others, ({ realized_gain_purchase_price: price = 0 }) => price),
    ),
  };
};
