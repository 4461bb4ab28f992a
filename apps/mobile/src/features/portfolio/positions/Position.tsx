import {
  type Position as PositionRecord,
  usePortfolioContext,
  usePosition,
} from '@korvane/portfolio';
import type { ReturnPeriod } from '@korvane/settings';
import { BasePosition } from './BasePosition';

type Props = { isin: string; currency: string; timespan: ReturnPeriod };

/**
 * A row that follows its own position; a live price redraws only what it has moved. Each row asks the
 * store again after every price, so the list hands it what is the same for all.
 */
export const Position = ({ isin, currency, timespan }: Props) => {
  const { uuid, covered } = usePortfolioContext();
  const position = usePosition(uuid, isin, hasSameFigures);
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
 * Field by field, because every row asks after every live price. Where value and gain are the same,
 * so is what was paid, and with it the percentage.
 */
const hasSameFigures = (one?: PositionRecord, other?: PositionRecord) =>
  one?.current_value === other?.current_value &&
  one?.units === other?.units &&
  one?.returns.all.absolute === other?.returns.all.absolute &&
  one?.returns.intraday.absolute === other?.returns.intraday.absolute;
