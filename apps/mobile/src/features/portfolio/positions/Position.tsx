import {
  type Position as PositionRecord,
  usePortfolioContext,
  usePosition,
} from '@korvane/portfolio';
import type { ReturnPeriod } from '@korvane/settings';
import { BasePosition } from './BasePosition';

type Props = { isin: string; currency: string; timespan: ReturnPeriod };

/**
 * Renders one position and subscribes to it alone, so that a live price updates only the rows that
 * it changes. The list passes the props that are the same for all rows, because each row reads the
 * store after every price.
 */
export const Position = ({ isin, currency, timespan }: Props) => {
  const { uuid, covered } = usePortfolioContext();
  const position = usePosition(uuid, isin, looksTheSame);
  if (!position) return null;
  const { returns, units } = position;
  return (
    <BasePosition
      {...position}
      amount={units}
      covered={covered}
      currency={currency}
      invalid={units < 0}
      returns={returns[timespan]}
    />
  );
};

/**
 * Compares single fields, because it runs for every row after every live price. If value and return
 * are equal, the purchase price and the percentage are equal, too.
 */
const looksTheSame = (one?: PositionRecord, other?: PositionRecord) =>
  one?.title === other?.title &&
  one?.current_value === other?.current_value &&
  one?.units === other?.units &&
  one?.returns.all.absolute === other?.returns.all.absolute &&
  one?.returns.intraday.absolute === other?.returns.intraday.absolute;
