import { addMonths, DAY_MS, workdayFrom } from '../calendar.ts';
import { decimal, toNumber } from '../figures/decimal.ts';
import { bookOf } from '../portfolios/books.ts';
import { timeOn } from '../portfolios/entries.ts';
import { createTransaction, type Portfolio, type Transaction } from '../portfolios/portfolio.ts';
import type { Services } from '../services.ts';
import type { Connection, Holding } from './connection.ts';

/** Smaller differences come from rounding and aren't booked. */
const LEAST_DIFFERENCE = decimal('0.000000001');

/**
 * Books the differences between a portfolio and the positions of its provider. A second call books
 * nothing. Positions that the provider doesn't list may be held elsewhere and stay.
 */
export function reconcile(connection: Connection, services: Services) {
  const { clock, store } = services;
  const portfolio = store.state.portfolios.find(({ uuid }) => uuid === connection.portfolio);
  const missing = portfolio
    ? connection.holdings.flatMap((holding) => bookDifference(holding, portfolio, services))
    : [];
  store.change(() => {
    connection.last_update = clock.now().toISOString();
    connection.pending = 0;
    if (portfolio && missing.length > 0) {
      portfolio.transactions = [...portfolio.transactions, ...missing];
    }
  });
}

function bookDifference(
  { monthsAgo, symbol, units }: Holding,
  portfolio: Portfolio,
  services: Services,
): Transaction[] {
  const { clock, market } = services;
  const now = clock.now();
  const instrument = market.find(symbol);
  const held = bookOf(portfolio, 'EUR', services).positions.find(
    (position) => position.symbol === symbol,
  )?.units;
  const difference = decimal(units) - (held ?? 0n);
  const size = difference < 0n ? -difference : difference;
  if (!instrument || size < LEAST_DIFFERENCE) {
    return [];
  }
  // The first purchase is dated back some time; later differences are booked today.
  const firstDay = workdayFrom(addMonths(Math.floor(now.getTime() / DAY_MS), -monthsAgo));
  const time = held === undefined && monthsAgo > 0 ? timeOn(firstDay, symbol) : now;
  const unitsThen = market.unitsSince(symbol, Math.floor(time.getTime() / DAY_MS));
  const isCoin = instrument.category === 'crypto';
  const type = difference > 0n ? (isCoin ? 'RECEIVE' : 'BUYING') : isCoin ? 'SEND' : 'SELLING';
  return [
    createTransaction(instrument.currency, {
      // The owner gets a notice about what is new, not about old holdings of a new connection.
      ...(time === now && { booked: now.toISOString() }),
      is_price_estimated: true,
      isin: symbol,
      price: String(market.priceAt(symbol, time) ?? 0),
      security_name: instrument.name,
      source: 'SYSTEM',
      timestamp: time.toISOString(),
      transaction_type: type,
      units: toPlainText(unitsThen === 1 ? toNumber(size) : toNumber(size) / unitsThen),
    }),
  ];
}

/** Writes a number without an exponent. */
function toPlainText(value: number): string {
  return value < 1e-6 ? value.toFixed(18) : String(value);
}
