import type { Account } from '../accounts/account.ts';
import { type Calendar, createCalendar } from '../calendar.ts';
import { addBooks } from '../figures/aggregate.ts';
import { type Book, type PortfolioBook, workOutBook } from '../figures/book.ts';
import type { Terms } from '../figures/entry.ts';
import { createPrices, type Prices } from '../figures/prices.ts';
import type { Market } from '../market/market.ts';
import { dayOf as marketDayOf } from '../market/trading-hours.ts';
import type { Services } from '../services.ts';
import { marketOf } from './assets.ts';
import type { Portfolio } from './portfolio.ts';

/** The computed figures of one sandbox. */
interface Shelf {
  /** The last books of each portfolio, by their parameters. */
  books: WeakMap<Portfolio, Map<string, PortfolioBook>>;
  /** By owner and currency. */
  prices: Map<string, Prices>;
  /** By the first of the added books. */
  sums: WeakMap<Book, { parts: readonly Book[]; sum: Book }>;
}

const shelves = new WeakMap<Market, Shelf>();
/** By time zone. */
const calendars = new Map<string, Calendar>();

/** The calendar of an account; without an account, that of the market. */
export function calendarOf(account: Account | undefined): Calendar {
  const timeZone = account?.time_zone ?? 'Europe/Berlin';
  const calendar = calendars.get(timeZone) ?? createCalendar(timeZone);
  calendars.set(timeZone, calendar);
  return calendar;
}

/**
 * The figures of a portfolio, cached until a transaction, a setting or the day changes. A cover
 * hides the real amounts.
 */
export function bookOf(
  portfolio: Portfolio,
  currency: string,
  services: Services,
  cover?: number | null,
): Book {
  const { owner, tax_allowance, tax_allowance_currency, tax_allowance_enabled, transactions } =
    portfolio;
  const account = services.store.state.accounts.find(({ id }) => id === owner);
  const taxes = {
    allowance: tax_allowance_enabled ? tax_allowance : 0,
    currency: tax_allowance_currency ?? account?.currency ?? currency,
    rate: account?.taxes_enabled ? (account.tax_rate ?? 0) : 0,
  };
  const terms = { ...termsOf(owner, currency, services, taxes), ...(cover && { cover }) };
  const key = [currency, ...Object.values(taxes), account?.time_zone, cover].join(' ');

  const { books } = shelfOf(services.market);
  const kept = books.get(portfolio) ?? new Map<string, PortfolioBook>();
  books.set(portfolio, kept);
  const known = kept.get(key);
  const former = known?.terms.today === terms.today ? known : undefined;
  if (former?.transactions === transactions) {
    return former;
  }
  const book = workOutBook(transactions, terms, former);
  kept.set(key, book);
  return book;
}

/** The combined figures of several portfolios of one owner. */
export function sumOf(
  portfolios: readonly Portfolio[],
  owner: string,
  currency: string,
  services: Services,
  cover?: number | null,
): Book {
  const parts = portfolios.map((portfolio) => bookOf(portfolio, currency, services, cover));
  const [first = workOutBook([], termsOf(owner, currency, services))] = parts;
  if (parts.length < 2) {
    return first;
  }
  const { sums } = shelfOf(services.market);
  const known = sums.get(first);
  if (known?.parts.length === parts.length && known.parts.every((part, at) => part === parts[at])) {
    return known.sum;
  }
  const sum = addBooks(parts, first.terms);
  sums.set(first, { parts, sum });
  return sum;
}

export function termsOf(
  owner: string,
  currency: string,
  services: Services,
  taxes = { allowance: 0, currency, rate: 0 },
): Terms {
  const { clock, market, quotes, store } = services;
  const { prices: known } = shelfOf(market);
  const key = `${owner} ${currency}`;
  const prices =
    known.get(key) ??
    // Uses the prices that were sent to subscribers last, so that both are the same.
    createPrices(marketOf(owner, services), currency, (isin) => quotes.latest({ currency, isin }));
  known.set(key, prices);
  const calendar = calendarOf(store.state.accounts.find(({ id }) => id === owner));
  return { prices, taxes, ...beginDay(calendar, clock.now().getTime()) };
}

/**
 * In time zones east of the market's, a new day begins before the last close. Until that close, it
 * counts as the day before.
 */
function beginDay(
  { dayOf, ...calendar }: Calendar,
  now: number,
): Pick<Terms, 'calendar' | 'today'> {
  const today = Math.min(dayOf(now), marketDayOf(now));
  return {
    calendar: {
      ...calendar,
      dayOf: (time) => (time > now ? dayOf(time) : Math.min(dayOf(time), today)),
    },
    today,
  };
}

function shelfOf(market: Market): Shelf {
  const shelf = shelves.get(market) ?? {
    books: new WeakMap(),
    prices: new Map(),
    sums: new WeakMap(),
  };
  shelves.set(market, shelf);
  return shelf;
}
