import type { Quote } from '@korvane/instruments';
import { throttle } from 'es-toolkit/function';
import { updatePositionValue } from '../calculation/live-prices';
import { getRecalculatedDashboard, Portfolio } from '../calculation/portfolio';
import type { DashboardRecord } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { type Dispatch, getDashboard, type PortfolioRootState } from '../store/dashboard-state';

export interface Pace {
  runAfterInteractions: (task: () => void) => unknown;
  /** Milliseconds between two updates of the positions and the total. */
  positionsUpdateMs: number;
  /** Milliseconds between two recalculations of the whole record. */
  breakdownsUpdateMs: number;
}

interface Options extends Pace {
  uuid: string;
  dispatch: Dispatch;
  getState: () => PortfolioRootState;
}

/**
 * Applies live prices to the record of a portfolio. Prices that arrive close together are applied
 * in one update, while the device is idle.
 */
export const createLiveUpdates = ({
  uuid,
  dispatch,
  getState,
  runAfterInteractions,
  positionsUpdateMs,
  breakdownsUpdateMs,
}: Options) => {
  /** The newest price of each instrument that isn't applied yet. */
  let quotes = new Map<string, Quote>();
  let isPlanned = false;

  const recalculate = throttle(() => {
    runAfterInteractions(() => {
      const record = getDashboard(getState(), uuid);
      if (isReady(record)) dispatch(setPortfolio({ ...getRecalculatedDashboard(record), uuid }));
    });
  }, breakdownsUpdateMs);

  const apply = () => {
    isPlanned = false;
    // Read only now, because the record may have been replaced since the price arrived.
    const record = getDashboard(getState(), uuid);
    if (!isReady(record)) return;

    const positions = record.positions.map((position) => {
      const quote = quotes.get(position.isin);
      return quote
        ? updatePositionValue(position, quote, record.currency ?? quote.currency)
        : position;
    });
    quotes = new Map();
    if (positions.every((position, index) => position === record.positions[index])) return;

    dispatch(setPortfolio({ ...getMoved(record, positions), uuid }));
    recalculate();
  };

  const plan = throttle(() => {
    if (isPlanned) return;
    isPlanned = true;
    runAfterInteractions(apply);
  }, positionsUpdateMs);

  return {
    /** Applies the waiting prices. Called when new contents may have arrived. */
    resume() {
      if (quotes.size > 0) plan();
    },
    receive(quote: Quote) {
      quotes.set(quote.isin, quote);
      plan();
    },
  };
};

/**
 * Whether prices can be applied. They wait while the positions are missing, and after a change of
 * the currency while the series is in another currency than the contents.
 */
const isReady = ({ currency, positions, series, timeseries }: DashboardRecord) =>
  positions.length > 0 && (timeseries.length === 0 || series?.currency === currency);

/** The fields that change with a price. The last close and the purchase prices don't. */
const getMoved = (
  { eod, is_covered, timeseries }: DashboardRecord,
  positions: DashboardRecord['positions'],
) => {
  const total = Portfolio.calculate.total({ positions });
  return {
    positions,
    total,
    returns: Portfolio.calculate.returns(eod, total, timeseries, is_covered),
  };
};
