import { sumBy } from 'es-toolkit/math';
import type { PositionData, PositionFigures, Return } from './position.ts';

/** What a portfolio was worth at a time, and what its owner had paid in since the first one. */
export interface SeriesPoint {
  value: number;
  cash_in: number;
}

/** Free units have no base: they gain an amount and no percentage. */
export const divide = (amount: number, base: number) => (base === 0 ? 0 : amount / base);

export const toReturn = (amount: number, base: number): Return => ({
  absolute: amount,
  relative: divide(amount, base),
});

export const getAbsoluteReturn = (value: number, base: number, cashIn: number) =>
  value - base - cashIn;

/** Money taken out doesn't lessen what was invested, or a gain would turn into a loss. */
export const getRelativeReturn = (value: number, base: number, cashIn: number) =>
  divide(getAbsoluteReturn(value, base, cashIn), base + Math.max(cashIn, 0));

/**
 * The return since the first row. Covered amounts, and those of a portfolio that isn't loaded yet,
 * are only known from the series itself.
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

/** What the units held have gained since they were bought, against their purchase price. */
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
 * Everything that was ever earned. Where all is sold, what it had cost stands in for the purchase
 * price of what is held.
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
