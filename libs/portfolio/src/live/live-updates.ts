import type { Quote } from '@korvane/instruments';
import { throttle } from 'es-toolkit/function';
import { updatePositionValue } from '../calculation/live-prices';
import { getRecalculatedDashboard, Portfolio } from '../calculation/portfolio';
import type { DashboardRecord } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { type Dispatch, getDashboard, type RootState } from '../store/dashboard-state';

export interface Pace {
  runAfterInteractions: (task: () => void) => unknown;
  /** Milliseconds between two changes of the positions, and between two of the whole record. */
  positionsUpdateMs: number;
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
  let recalculatedAt = 0;

  const apply = () => {
    isPlanned = false;
    // Read at the last moment: the record may have been replaced since.
    const record = getDashboard(getState(), uuid);
    // While a portfolio is being loaded anew, its prices wait.
    if (record.positions.length === 0 || isInTwoCurrencies(record)) return;

    const positions = record.positions.map((position) => {
      const quote = quotes.get(position.isin);
      return quote
        ? updatePositionValue(position, quote, record.currency ?? quote.currency)
        : position;
    });
    quotes = new Map();
    if (positions.every((position, index) => position === record.positions[index])) return;

    const isWhole = Date.now() - recalculatedAt >= breakdownsUpdateMs;
    if (isWhole) recalculatedAt = Date.now();
    const work = isWhole ? getRecalculatedDashboard : getTotals;
    dispatch(setPortfolio({ ...work({ ...record, positions }), uuid }));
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

/** After a change of the currency, the new series may come before the new contents. */
const isInTwoCurrencies = ({ currency, series, timeseries }: DashboardRecord) =>
  timeseries.length > 0 && series?.currency !== currency;

const getTotals = ({ is_covered, positions, timeseries }: DashboardRecord) => {
  const eod = Portfolio.calculate.eod({ positions });
  const total = Portfolio.calculate.total({ positions });
  const returns = Portfolio.calculate.returns(eod, total, timeseries, is_covered);
  return { positions, eod, total, returns };
};
