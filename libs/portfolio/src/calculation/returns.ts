import { sumBy } from 'es-toolkit/math';
import type { PositionData, PositionFigures, Return } from './position.ts';

/** The value of a portfolio at one time, and what was paid in since the start of the series. */
export interface SeriesPoint {
  value: number;
  cash_in: number;
}

/** Free units cost nothing, so they have an absolute return, but no percentage. */
export const divide = (amount: number, base: number) => (base === 0 ? 0 : amount / base);

export const toReturn = (amount: number, base: number): Return => ({
  absolute: amount,
  relative: divide(amount, base),
});

export const getAbsoluteReturn = (value: number, base: number, cashIn: number) =>
  value - base - cashIn;

/**
 * Withdrawals aren't subtracted from the invested amount, because a gain could turn into a loss.
 */
export const getRelativeReturn = (value: number, base: number, cashIn: number) =>
  divide(getAbsoluteReturn(value, base, cashIn), base + Math.max(cashIn, 0));

/**
 * The return since the first point. The last value of the series is used if the total is hidden or
 * not loaded yet.
 */
export const getPortfolioReturnsWithTimeseries = (
  series: readonly SeriesPoint[],
  total: number,
  isCovered: boolean,
): Return => {
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last) return { absolute: 0, relative: 0 };
  const figures = [isCovered || !total ? last.value : total, first.value, last.cash_in] as const;
  return { absolute: getAbsoluteReturn(...figures), relative: getRelativeReturn(...figures) };
};

type Held = Pick<PositionFigures, 'returns'>;
type Traded = Pick<PositionFigures, 'realizedGains'> &
  Pick<PositionData, 'realized_gain_purchase_price'>;

/** The return of the open positions since they were bought, relative to their purchase price. */
export const getPortfolioAllTimeReturns = (open: readonly Held[], purchasePrice: number) =>
  toReturn(
    sumBy(open, ({ returns }) => returns.all.absolute),
    purchasePrice,
  );

interface Extras {
  taxes: number;
  costs: number;
  dividendsReceived: number;
}

/**
 * The return of everything that was ever bought. If all of it is sold, the purchase price of the
 * sold units is used for the percentage.
 */
export const getTotalReturn = (
  openAndSold: readonly Traded[],
  allTime: Return,
  purchasePrice: number,
  { taxes, costs, dividendsReceived }: Extras,
) => {
  const realized = sumBy(openAndSold, ({ realizedGains }) => realizedGains);
  const base =
    purchasePrice || sumBy(openAndSold, ({ realized_gain_purchase_price: price }) => price);
  return toReturn(
    allTime.absolute + realized + dividendsReceived - taxes - costs,
    base + taxes + costs,
  );
};
