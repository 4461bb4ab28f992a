/*
 * Works out the figures that the pictures show from a book: returns, dividends, held instruments
 * and a comparison with other members. The caller hands over one `PictureSubject`, and nothing is
 * kept between calls. Periods are cut by comparing dates as text. The daily curve is also the base
 * for the best instrument and the community returns, which build further books and run them
 * through the same code, so a change to the curve moves those figures too.
 */
import type { Account } from '../accounts/account.ts';
import type { Book } from '../figures/book.ts';
import { readDividends } from '../figures/dividends.ts';
import { readPerformance } from '../figures/performance.ts';
import { readPortfolio } from '../figures/positions.ts';
import { readSeries } from '../figures/series.ts';
import { currentValue } from '../figures/valuation.ts';
import { marketOf } from '../portfolios/assets.ts';
import { sumOf } from '../portfolios/books.ts';
import { listCounted } from '../portfolios/own-portfolios.ts';
import type { View } from '../portfolios/views.ts';
import type { Services } from '../services.ts';

/** Calendar dates, both included. */
export interface Range {
  end: string;
  start: string;
}

/**
 * `currency` matters where further books are summed, as in `findBest` and `readCommunity`. The
 * given `book` is used as it is.
 */
export interface PictureSubject {
  book: Book;
  currency: string;
  now: number;
  services: Services;
  view: View;
}

/** The return from the first day to the end of this day, as a fraction. */
export interface CurvePoint {
  date: string;
  value: number;
}

/**
 * Dates are compared as text, so '9999' lies after a date such as '2025-12-31'.
 */
const ALWAYS: Range = { end: '9999', start: '' };

/** The time-weighted return of each day; empty without holdings. */
export function readCurve({ book, now }: Pick<PictureSubject, 'book' | 'now'>, range = ALWAYS) {
  let value = 0;
  return readPerformance(book, currentValue(book, now))
    .timeseries.filter(({ date }) => isWithin(date, range))
    .map(({ date, relative_return }): CurvePoint => {
      // Compounds the daily returns, so the days have to come oldest first: 0.1 and then 0.2 give
      // 1.1 * 1.2 - 1 = 0.32. The range is applied before this step, which makes a curve for one
      // year start from zero again.
      value = (1 + value) * (1 + relative_return) - 1;
      return { date, value };
    });
}

/** The all-time return, as the portfolio's page shows it. */
export function readReturn({ book, now }: PictureSubject): number | undefined {
  const series = readSeries(book, 'all', currentValue(book, now), now);
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last) {
    return undefined;
  }
  // Money paid in counts as invested, money taken out doesn't lower the base. With 100 at first,
  // 50 paid in and 180 at the end, the return is (180 - 100 - 50) / 150 = 0.2.
  const base = first.value + Math.max(last.cash_in, 0);
  return base ? (last.value - first.value - last.cash_in) / base : 0;
}

/** The received dividends after taxes, with the amounts before taxes as `gross`. */
export function readReceived({ book }: PictureSubject, range = ALWAYS) {
  // Announced payments that are still to come are dropped here, before the range is applied.
  const paid = book.incomes.filter(({ payDay }) => payDay <= book.terms.today);
  return readDividends({ ...book, incomes: paid })
    .filter(({ pay_date }) => isWithin(pay_date, range))
    .map(({ amount, isin, pay_date, taxes }) => ({
      amount: amount - taxes,
      gross: amount,
      isin,
      pay_date,
    }));
}

export const sum = (amounts: readonly { amount: number }[]) =>
  amounts.reduce((total, { amount }) => total + amount, 0);

/** The symbols of held instruments, the most valuable first. */
export function listHeld({ book, now }: PictureSubject): string[] {
  return readPortfolio(book, now)
    .positions.filter(({ units }) => units > 0)
    .sort((one, other) => other.units * other.quote.value - one.units * one.quote.value)
    .map(({ isin }) => isin);
}

export const findInstrument = (isin: string, { services, view }: PictureSubject) =>
  marketOf(view.owner.id, services).find(isin);

/**
 * The instrument with the highest return. Custom instruments are left out, because their values are
 * private.
 */
export function findBest(subject: PictureSubject, range: Range) {
  const { book, currency, now, services, view } = subject;
  const returns = book.positions
    .filter(({ symbol }) => services.market.find(symbol))
    .flatMap(({ symbol }) => {
      // A book with the transactions of a single instrument makes its curve the return of that
      // instrument alone. The portfolios are copied, so those of the view keep all their
      // transactions.
      const alone = view.portfolios.map((portfolio) => ({
        ...portfolio,
        transactions: portfolio.transactions.filter(({ isin }) => isin === symbol),
      }));
      const own = sumOf(alone, view.owner.id, currency, services, view.share?.cover);
      const curve = readCurve({ book: own, now }, range);
      // A curve that stays at zero throughout the range counts as not held.
      const isHeld = curve.some(({ value }) => value !== 0);
      return isHeld ? [{ curve, isin: symbol, value: curve.at(-1)?.value ?? 0 }] : [];
    });
  return returns.sort((one, other) => other.value - one.value)[0];
}

/** The returns of all other members in the period, the lowest first. */
export function readCommunity(
  { currency, now, services, view }: PictureSubject,
  range: Range,
): number[] {
  return services.store.state.accounts
    .filter(({ id, suspended }) => id !== view.owner.id && !suspended)
    .flatMap((account) => readMember(account, { currency, now, services }, range))
    .sort((one, other) => one - other);
}

function readMember(
  account: Account,
  { currency, now, services }: Pick<PictureSubject, 'currency' | 'now' | 'services'>,
  range: Range,
): number[] {
  const portfolios = listCounted(account, services).filter(({ is_sample }) => !is_sample);
  const book = sumOf(portfolios, account.id, currency, services);
  const value = readCurve({ book, now }, range).at(-1)?.value;
  // A return of zero is left out like a missing one, so it doesn't count as a member in the
  // comparison.
  return value ? [value] : [];
}

/**
 * Comparing text gives the right order only for dates with the year first and padded months and
 * days.
 */
const isWithin = (date: string, { end, start }: Range) => date >= start && date <= end;
