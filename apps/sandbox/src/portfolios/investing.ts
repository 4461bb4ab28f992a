import { addMonths, DAY_MS, dayNumber, dayText, workdayFrom } from '../calendar.ts';
import type { Instrument } from '../market/instrument.ts';
import type { Market } from '../market/market.ts';
import { createEntry, GERMAN_TAX, timeOn } from './entries.ts';
import type { Transaction } from './portfolio.ts';

/** A trade: the number of months ago, and the amount in euros or the share of the position. */
export type SeededTrade = [
  monthsAgo: number,
  deed: 'buys' | 'saves monthly since' | 'sells',
  symbol: string,
  amount: number,
];

interface Order {
  day: number;
  euros?: number;
  share?: number;
}

const COSTS_OF_AN_ORDER = 1;

/** Creates the transactions of trades at the prices of their days, with all dividends since. */
export function invest(deeds: readonly SeededTrade[], now: Date, market: Market): Transaction[] {
  const today = Math.floor(now.getTime() / DAY_MS);
  return [...Map.groupBy(deeds, ([, , symbol]) => symbol)].flatMap(([symbol, own]) => {
    const instrument = market.find(symbol);
    const orders = own
      .flatMap((deed) => listOrders(deed, today))
      .filter(({ day }) => day < today)
      .sort((one, other) => one.day - other.day);
    return instrument
      ? trade(instrument, orders, today, market).filter(
          ({ timestamp }) => new Date(timestamp) < now,
        )
      : [];
  });
}

function listOrders([monthsAgo, deed, , amount]: SeededTrade, today: number): Order[] {
  const day = workdayFrom(addMonths(today, -monthsAgo));
  switch (deed) {
    case 'buys':
      return [{ day, euros: amount }];
    case 'sells':
      return [{ day, share: amount }];
    case 'saves monthly since':
      return Array.from({ length: monthsAgo + 1 }, (_, month) => ({
        day: workdayFrom(addMonths(today, month - monthsAgo)),
        euros: amount,
      }));
  }
}

function trade(
  instrument: Instrument,
  orders: readonly Order[],
  today: number,
  market: Market,
): Transaction[] {
  const { category, currency, symbol } = instrument;
  const decimals = { bond: 0, crypto: 6 }[category] ?? 4;
  const moves: { day: number; units: number }[] = [];
  let paid = 0;

  /** In the units of that day, before later splits. */
  const unitsBefore = (day: number) =>
    moves
      .filter((move) => move.day < day)
      .reduce((sum, { day: then, units }) => sum + units * splitsBetween(then, day), 0);
  const splitsBetween = (then: number, day: number) =>
    market.unitsSince(symbol, then) / market.unitsSince(symbol, day);

  const trades = orders.flatMap(({ day, euros = 0, share = 0 }): Transaction[] => {
    const time = timeOn(day, symbol);
    const price = market.priceAt(symbol, time) ?? 0;
    const wanted = share
      ? unitsBefore(day) * share
      : (euros * market.rate('EUR', currency, time)) / (price || 1);
    const units = Number(wanted.toFixed(decimals));
    if (!price || !units) {
      return [];
    }
    const gain = units * price - paid * share;
    paid += share ? -paid * share : units * price;
    moves.push({ day, units: share ? -units : units });
    return [
      createEntry(instrument, share ? 'SELLING' : 'BUYING', time, units.toFixed(decimals), price, {
        costs: share || euros >= 500 ? COSTS_OF_AN_ORDER : 0,
        taxes: share ? Math.max(gain, 0) * GERMAN_TAX : 0,
      }),
    ];
  });

  const incomes = listUnitIncomes(instrument, today).flatMap((income) => {
    const units = Number(unitsBefore(income.exDay).toFixed(decimals));
    return units > 0 ? [createIncome(instrument, income, units, GERMAN_TAX)] : [];
  });
  return [...trades, ...incomes];
}

/** Creates the transaction of a payment. A dividend is stored for each unit, a coupon as a whole. */
export function createIncome(
  instrument: Instrument,
  { amount, payDay, type }: ReturnType<typeof listUnitIncomes>[number],
  units: number,
  taxRate: number,
): Transaction {
  const sum = units * amount;
  const [count, price] = type === 'COUPON' ? [1, Number(sum.toFixed(2))] : [units, amount];
  const time = timeOn(payDay, instrument.symbol);
  return createEntry(instrument, type, time, String(count), price, { taxes: sum * taxRate });
}

/** The dividends and coupons of one unit until a day. */
export function listUnitIncomes({ dividends, facts }: Instrument, today: number) {
  const paid = dividends.map(({ amount, ex_date, pay_date }) => ({
    amount,
    exDay: dayNumber(ex_date),
    payDay: dayNumber(pay_date),
    type: 'DIVIDEND' as const,
  }));
  const { coupon, issued = '', maturity = '' } = facts ?? {};
  const years = coupon ? Number(dayText(today).slice(0, 4)) - Number(issued.slice(0, 4)) : 0;
  const coupons = Array.from({ length: years }, (_, year) => {
    const day = dayNumber(`${Number(issued.slice(0, 4)) + 1 + year}${maturity.slice(4)}`);
    return { amount: Number(coupon), exDay: day, payDay: day, type: 'COUPON' as const };
  });
  return [...paid, ...coupons].filter(({ payDay }) => payDay <= today);
}
