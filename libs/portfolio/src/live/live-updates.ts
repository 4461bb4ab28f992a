import type { Quote } from '@korvane/instruments';
import { throttle } from 'es-toolkit/function';
import { updatePositionValue } from '../calculation/live-prices';
import { getRecalculatedDashboard, Portfolio } from '../calculation/portfolio';
import type { DashboardRecord } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { type Dispatch, getDashboard, type RootState } from '../store/dashboard-state';

export interface Pace {
  runAfterInteractions: (task: () => void) => unknown;
  /** Milliseconds between two changes of what moves with the prices. */
  positionsUpdateMs: number;
  /** The same between two times that the whole record is worked out anew. */
  breakdownsUpdateMs: number;
}

interface Options extends Pace {
  uuid: string;
  dispatch: Dispatch;
  getState: () => RootState;
}

/**
 * Brings live prices into the record of a portfolio: all that arrived in a while with one change,
 * and only when the device has a moment to spare.
 */
export const createLiveUpdates = ({
  uuid,
  dispatch,
  getState,
  runAfterInteractions,
  positionsUpdateMs,
  breakdownsUpdateMs,
}: Options) => {
  /** The newest price of each instrument that isn't in the record yet. */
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
    // Read at the last moment: the record may have been replaced since.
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
    /** To be called when there may be a place for the prices that wait. */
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
 * While a portfolio is being loaded anew, its prices wait. After a change of the currency, the new
 * series may come before the new contents.
 */
const isReady = ({ currency, positions, series, timeseries }: DashboardRecord) =>
  positions.length > 0 && (timeseries.length === 0 || series?.currency === currency);

/** All that a price can move; the last close and what was paid stay. */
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
