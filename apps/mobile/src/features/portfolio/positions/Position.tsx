import {
  type Position as PositionRecord,
  usePortfolioContext,
  usePosition,
} from '@korvane/portfolio';
import { usePeriods } from '../../../store/selectors/settings';
import { BasePosition } from './BasePosition';

/** A row that follows its own position; a live price redraws only what it has moved. */
export const Position = ({ isin }: { isin: string }) => {
  const { uuid, covered } = usePortfolioContext();
  const timespan = usePeriods().positions;
  const position = usePosition(uuid, isin, hasSameFigures);
  if (!position) return null;
  const { returns, units } = position;
  return (
    <BasePosition
      {...position}
      amount={units}
      covered={covered}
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
