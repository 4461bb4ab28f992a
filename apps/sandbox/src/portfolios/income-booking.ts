import { DAY_MS, dayNumber } from '../calendar.ts';
import { DAYS_AROUND_PAY_DATE, unitsAtStart } from '../figures/income.ts';
import type { Instrument } from '../market/instrument.ts';
import type { Services } from '../services.ts';
import { bookOf } from './books.ts';
import { timeOn } from './entries.ts';
import { createIncome, listUnitIncomes } from './investing.ts';
import type { Portfolio, Transaction } from './portfolio.ts';

declare module '../state/state.ts' {
  interface State {
    /** The time until which dividends and interest were booked. */
    incomes: { until: string };
  }
}

type Payment = ReturnType<typeof listUnitIncomes>[number] & { instrument: Instrument; time: Date };

const MINUTE_MS = 60_000;

/**
 * Books dividends and interest since the last call, with a notice for the owners. Purchases that
 * are entered for earlier days get no dividends, because their owners may enter these as well.
 */
export function createIncomeBooking(services: Services): () => void {
  const { clock, market, store } = services;
  /**
   * The last minute in which payments were searched. The function is called with every request, and
   * the search is slow.
   */
  let checked: number | undefined;

  return () => {
    const now = clock.now();
    const minute = Math.floor(now.getTime() / MINUTE_MS);
    if (minute === checked) {
      return;
    }
    checked = minute;
    const since = new Date(store.state.incomes.until);
    const payments = market.instruments.flatMap((instrument) =>
      listUnitIncomes(instrument, dayNumber(now.toISOString()))
        .map((income) => ({
          ...income,
          instrument,
          time: timeOn(income.payDay, instrument.symbol),
        }))
        .filter(({ time }) => time >= since && time < now),
    );
    if (payments.length === 0) {
      return;
    }
    store.note((state) => {
      for (const portfolio of state.portfolios) {
        const received = payments.flatMap((payment) => receive(payment, portfolio, services));
        if (received.length > 0) {
          portfolio.transactions = [...portfolio.transactions, ...received];
        }
      }
      state.incomes = { until: now.toISOString() };
    });
  };
}

function receive(payment: Payment, portfolio: Portfolio, services: Services): Transaction[] {
  const { exDay, instrument, time, type } = payment;
  const own = portfolio.transactions.filter(({ isin }) => isin === instrument.symbol);
  const known = own.filter(({ transaction_type }) => transaction_type === type);
  const isKnown = known.some(
    ({ timestamp }) =>
      Math.abs(Date.parse(timestamp) - time.getTime()) <= DAYS_AROUND_PAY_DATE * DAY_MS,
  );
  if (own.length === 0 || isKnown) {
    return [];
  }
  const { positions, terms } = bookOf(portfolio, instrument.currency, services);
  const position = positions.find(({ symbol }) => symbol === instrument.symbol);
  const units = unitsAtStart(position, exDay, terms);
  return units > 0
    ? [
        {
          ...createIncome(instrument, payment, units, taxedShare(known.at(-1))),
          booked: time.toISOString(),
          source: 'SYSTEM',
        },
      ]
    : [];
}

/** The share of taxes in the last dividend, which is used for the next one. */
function taxedShare(last: Transaction | undefined): number {
  const gross = Number(last?.units) * Number(last?.price);
  return gross > 0 ? Math.min(Number(last?.taxes) / gross, 1) : 0;
}
