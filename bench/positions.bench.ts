/*
 * Recalculates portfolios of 200 and 2000 positions in this process, without a browser. Each round
 * applies a new price to the result of the previous round, as a running application would, and
 * times only the recalculation that follows.
 */
import { updatePositionsValue } from '../libs/portfolio/src/calculation/live-prices.ts';
import { getRecalculatedDashboard } from '../libs/portfolio/src/calculation/portfolio.ts';
import { type Measurement, median } from './measurement.ts';

const ROUNDS = 200;
const CURRENCY = 'EUR';

/** Measures how long the application recalculates a whole portfolio, as after each change. */
const measurement: Measurement = {
  title: 'All figures of a portfolio',
  async run() {
    return [200, 2000].map((count) => {
      let dashboard = getRecalculatedDashboard(createDashboard(count));
      const times = Array.from({ length: ROUNDS }, (_, round) => {
        // Differs in each round, so that no round recalculates unchanged input. The values run
        // from 1 to 200.
        const quote = { isin: '0', value: round + 1 };
        const positions = updatePositionsValue(dashboard.positions, quote, CURRENCY);
        // Starts after the price has been applied, so that `updatePositionsValue` isn't counted.
        const start = performance.now();
        dashboard = getRecalculatedDashboard({ ...dashboard, positions });
        return performance.now() - start;
      });
      // The last round, 199, sets the price to 200, which equals `ROUNDS`. Position 0 holds one
      // unit, so its value has to be the same number.
      if (dashboard.positions[0]?.current_value !== ROUNDS) {
        throw new Error('The newest price is missing.');
      }
      return `${count} positions`.padEnd(16).concat(median(times).toFixed(2).padStart(6), ' ms');
    });
  },
};

export default measurement;

function createDashboard(count: number) {
  return {
    positions: Array.from({ length: count }, (_, index) => ({
      isin: `${index}`,
      closed: null,
      eodBase: 95,
      instrument: { category: 'stock' as const, logo: '', name: `Stock ${index}`, ticker: 'S' },
      lastValue: { value: 100, timestamp: '2024-05-09T10:00:00Z' },
      realized_gain_purchase_price: 0,
      realized_gain_selling_price: 0,
      units: 1,
      unrealized_gain_purchase_price: 90,
    })),
    timeseries: Array.from({ length: 150 }, (_, value) => ({ cash_in: 0, value })),
  };
}
