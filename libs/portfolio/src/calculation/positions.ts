import { sumBy } from 'es-toolkit/math';
import type { PositionData, PositionFigures, PositionReturns, Return } from './position.ts';
import { divide, toReturn } from './returns.ts';

const NO_RETURN: Return = { absolute: 0, relative: 0 };

const isOpen = ({ closed }: Pick<PositionData, 'closed'>) => !closed;

/**
 * Without any price, the purchase price is used. A price of 0 means that the position is worthless.
 */
const getCurrentValue = (position: PositionData) => {
  const { lastValue, quote, units } = position;
  if (units < 0) return 0;
  if (!lastValue && !quote) return position.unrealized_gain_purchase_price;
  return units * (lastValue?.value || quote?.value || 0);
};

type Valued = Pick<PositionData, 'eodBase' | 'units' | 'unrealized_gain_purchase_price'> &
  Pick<PositionFigures, 'current_value'>;

export const getPositionReturns = (position: Valued): PositionReturns => {
  const since = (base: number | undefined) =>
    base === undefined || position.units < 0
      ? NO_RETURN
      : toReturn(position.current_value - base, base);
  return {
    all: since(position.unrealized_gain_purchase_price),
    intraday: since(position.eodBase),
  };
};

/** Calculates the value and the returns of a position at its current price. */
export const revalue = <Position extends PositionData>(position: Position) => {
  const valued = { ...position, current_value: getCurrentValue(position) };
  return Object.assign(valued, { returns: getPositionReturns(valued) });
};

export const calculatePosition = <Position extends PositionData>(
  position: Position,
): Position & PositionFigures => {
  const { instrument, name, realized_gain_purchase_price: purchasePrice, title } = position;
  const realizedGains = position.realized_gain_selling_price - purchasePrice;
  return Object.assign(revalue(position), {
    title: title || name || instrument?.name || '',
    category: instrument?.category ?? 'stock',
    logo: instrument?.logo ?? null,
    logo_dark: instrument?.logo_dark ?? null,
    ticker: instrument?.ticker ?? '',
    realizedGains,
    realizedGainsRelative: divide(realizedGains, purchasePrice),
  });
};

/** The value that today's return of a position is compared with. */
interface PositionDay {
  isin: string;
  simple_base: number;
}

/** Adds to each position the value that today's return is compared with. */
export const getPositionsWithEod = <Position extends { isin: string }>(
  positions: readonly Position[],
  intraday: readonly PositionDay[],
): (Position & { eodBase?: number })[] => {
  const bases = new Map(intraday.map(({ isin, simple_base }) => [isin, simple_base]));
  return positions.map((position) => ({ ...position, eodBase: bases.get(position.isin) }));
};

/** The positions that were sold completely, and those that were sold in part. */
export const getAllPositions = <Position extends PositionData>(positions: readonly Position[]) => ({
  sold: positions.filter((position) => !isOpen(position)).map(calculatePosition),
  partial: positions
    .filter((position) => isOpen(position) && position.realized_gain_purchase_price > 0)
    .map(calculatePosition),
});

export const getOpenPositions = <Position extends Pick<PositionData, 'closed'>>(
  positions: readonly Position[],
) => positions.filter(isOpen);

type Calculated = Pick<PositionData, 'closed'> & Pick<PositionFigures, 'current_value' | 'returns'>;

/** The open positions, each with its share of the total value. */
export const getRatioBasedPositions = <Position extends Calculated>(
  positions: readonly Position[],
) => {
  const open = getOpenPositions(positions);
  const total = sumBy(open, ({ current_value }) => current_value);
  return open.map((position) => ({
    ...position,
    breakdown: {
      ratio: divide(position.current_value, total),
      returns: position.returns.all,
    },
  }));
};
