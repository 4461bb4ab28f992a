/*
 * Derives the figures of one position from the positions in the answer and a current price. The
 * positions are first joined with the intraday data, then revalued at the price and calculated;
 * `getPosition` picks the one of the instrument and adds taxes, costs and dividends for the total
 * return.
 */
import type { GetDashboardPositionByInstrumentQuery } from '@korvane/gql';
import {
  getPositionsWithEod,
  getTotalReturn,
  Portfolio,
  updatePositionsValue,
} from '@korvane/portfolio';
import type { Nullish } from '@korvane/utils';

type Answer = GetDashboardPositionByInstrumentQuery;
type PositionOfInstrument = NonNullable<Answer['dashboard']>['positions'][number];

interface Valuation {
  currency: string;
  currentPrice: number;
  intraday: Answer['intraday'] | Nullish;
  positions: readonly PositionOfInstrument[] | Nullish;
  symbol: string;
}

interface Extras {
  /** In the given currency, and of this instrument only. */
  totalDividends: number;
  taxes: number;
  costs: number;
}

/** A gain or loss; `relative` is in percent. */
interface Gain {
  absolute: number;
  relative: number;
}

export interface InstrumentPositionFigures {
  buyIn: number;
  averageBuyIn: number;
  returns: Gain;
  realizedReturn: Gain;
  totalReturn: Gain;
  splits: NonNullable<PositionOfInstrument['splits']>;
  units: number;
  total: number;
}

/**
 * Takes the symbol first, so that the result fits into `find`. Positions carry it as their `isin`.
 */
export const findDashboardPosition =
  (symbol: string) =>
  ({ isin }: { isin: string }) =>
    isin === symbol;

/** Calculates the positions at the given price. */
export const calculatePortfolioPositions = ({
  currency,
  currentPrice,
  intraday,
  positions,
  symbol,
}: Valuation) => {
  // Null for positions or intraday data counts as an empty list.
  const withEod = getPositionsWithEod(positions ?? [], intraday ?? []);
  const quote = { isin: symbol, value: currentPrice };
  return Portfolio.calculate.base({ positions: updatePositionsValue(withEod, quote, currency) })
    .positions;
};

/**
 * Turns a fraction into percent, so 0.125 becomes 12.5; a missing gain or part becomes 0.
 */
const toGain = ({ absolute = 0, relative = 0 }: Partial<Gain> = {}): Gain => ({
  absolute,
  relative: relative * 100,
});

/** Returns the figures of the user's position in an instrument. */
export const getPosition = ({
  totalDividends,
  taxes,
  costs,
  ...valuation
}: Valuation & Extras): InstrumentPositionFigures | undefined => {
  const position = calculatePortfolioPositions(valuation).find(
    findDashboardPosition(valuation.symbol),
  );
  // No position is different from one with zeros, so callers have to handle `undefined`.
  if (!position) return undefined;

  const { realizedGains, realizedGainsRelative, returns, splits, units } = position;
  const buyIn = position.unrealized_gain_purchase_price;
  // With 4 units bought for 500, the average is 125. For 0 units the divisor is 1, which avoids
  // `NaN` and `Infinity`.
  return {
    buyIn,
    averageBuyIn: buyIn / (units || 1),
    returns: toGain(returns.all),
    realizedReturn: toGain({ absolute: realizedGains, relative: realizedGainsRelative }),
    totalReturn: toGain(
      getTotalReturn([position], returns.all, buyIn, {
        taxes,
        costs,
        dividendsReceived: totalDividends,
      }),
    ),
    splits: splits ?? [],
    units,
    total: position.current_value,
  };
};
