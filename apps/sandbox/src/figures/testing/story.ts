/*
 * Turns a short text of events into a book, with a small market in place of real prices. readStory
 * collects closes, exchange rates, splits and transactions; workOutStory makes one book for each
 * portfolio and adds them up if there are several. The market keeps the maps of the story and
 * reads them at each call, so a test can change a price even after the book was made.
 */
import { createCalendar, DAY_MS, dayNumber, dayText } from '../../calendar.ts';
import type { Instrument } from '../../market/instrument.ts';
import type { Market } from '../../market/market.ts';
import { addBooks } from '../aggregate.ts';
import { type Book, workOutBook } from '../book.ts';
import { createPrices } from '../prices.ts';
import type { Transaction, TransactionType } from '../transaction.ts';

/** The prices, splits and transactions of one instrument until today. */
interface Story {
  closes: Map<string, number>;
  /** The value of a dollar in euros. */
  dollars: Map<string, number>;
  instrument: Instrument;
  today: string;
  /** By portfolio. */
  transactions: Map<string, Transaction[]>;
}

/**
 * Reads events such as "Jan 2 +10 @100; Feb 1 =110; Mar 1 COUPON 1 @3 tax 1": a purchase of 10 at
 * 100, which is also the close; a close, which is valid until the next one; and another
 * transaction. The last date is today. The default year is 2024.
 */
export function readStory(events: string, details: Partial<Instrument> = {}): Story {
  // One dollar sign anywhere puts all prices, fees and taxes of the story into dollars.
  const currency = events.includes('$') ? 'USD' : 'EUR';
  const story: Story = {
    closes: new Map(),
    dollars: new Map(),
    instrument: {
      symbol: 'STORY',
      category: 'stock',
      currency,
      dividends: [],
      name: 'Story',
      short_name: 'Story',
      splits: [],
      ticker: 'STO',
      ...details,
    },
    today: '',
    transactions: new Map(),
  };
  for (const event of events.split('; ')) {
    const [, year = 2024, date, portfolio = 'P', what = ''] =
      /^(\d{4} )?(\w{3} \d+) (?:([PQ]) )?(.+)$/.exec(event) ?? [];
    const day = dayOf(date, year);
    // Gives the captured groups, or an empty list, so that missing parts become undefined. One
    // event can thus combine a trade, a split, a close and a rate.
    const read = (pattern: RegExp) => pattern.exec(what)?.slice(1) ?? [];

    const [sign, traded, tradePrice] = read(/([+-])(\S+) @(\S+)/);
    const [told] = read(/told (\w+ \d+)/);
    const [type, units, price] = read(/([A-Z]+) (\S+) @(\S+)/);
    if (sign || type) {
      const own = story.transactions.get(portfolio) ?? [];
      story.transactions.set(portfolio, own);
      own.push({
        costs: read(/fee (\S+)/)[0] ?? '0',
        costs_currency: currency,
        current_price: read(/worth (\S+)/)[0],
        ...(told && { current_price_time: `${dayOf(told, year)}T10:00:00Z` }),
        isin: 'STORY',
        price: tradePrice ?? price ?? '',
        price_currency: currency,
        taxes: read(/tax (\S+)/)[0] ?? '0',
        taxes_currency: currency,
        timestamp: `${day}T10:00:00Z`,
        transaction_type: (type as TransactionType) ?? (sign === '+' ? 'BUYING' : 'SELLING'),
        units: traded ?? units ?? '',
      });
    }
    const [ratio] = read(/split (\S+)/);
    if (ratio) {
      story.instrument.splits.push({ ratio: Number(ratio), start_date: day });
    }
    // The lookbehind skips the exchange rate in "$=0.8". Without an own close, the price of a
    // purchase or sale is used, but not that of a dividend or another named type.
    const [close = tradePrice] = read(/(?<!\$)=(\S+)/);
    if (close) {
      story.closes.set(day, Number(close));
    }
    const [dollar] = read(/\$=(\S+)/);
    if (dollar) {
      story.dollars.set(day, Number(dollar));
    }
    // The last event wins, even if its date is earlier, so events have to be in order.
    story.today = day;
  }
  return story;
}

const dayOf = (date: string | undefined, year: number | string) =>
  dayText(Date.parse(`${date} ${year} UTC`) / DAY_MS);

export function nowOf({ today }: Story): number {
  // Later than the trades, which happen at 10:00 UTC, so those of today are already in the past.
  return Date.parse(`${today}T16:00:00Z`);
}

export function workOutStory(
  story: Story,
  {
    allowance = 0,
    cover,
    currency = 'EUR',
    rate = 0,
  }: { allowance?: number; cover?: number; currency?: string; rate?: number } = {},
): Book {
  const terms = {
    calendar: createCalendar('Europe/Berlin'),
    ...(cover && { cover }),
    prices: createPrices(marketOf(story), currency),
    taxes: { allowance, currency, rate },
    today: dayNumber(story.today),
  };
  const books = [...story.transactions.values()].map((own) => workOutBook(own, terms));
  // A single book is returned as it is; addBooks is needed for several portfolios.
  return books[0] && books.length === 1 ? books[0] : addBooks(books, terms);
}

function marketOf({ closes, dollars, instrument }: Story): Market {
  // A currency is worth its euros, and a rate is the quotient of two such values: 0.8 / 1 from
  // dollars to euros, and 1 within the same currency. Before the first entered rate, a dollar
  // counts as 1.
  const euros = (code: string, day: string) =>
    code === 'USD' ? (lastUntil(dollars, day) ?? 1) : 1;
  const dayOf = (time: Date) => time.toISOString().slice(0, 10);
  return {
    instruments: [instrument],
    find: () => instrument,
    closeOn: (_, day) => lastUntil(closes, dayText(day)),
    priceAt: (_, time) => lastUntil(closes, dayOf(time)),
    rate: (from, to, time) => euros(from, dayOf(time)) / euros(to, dayOf(time)),
    unitsSince: () => 1,
  };
}

function lastUntil(values: Map<string, number>, day: string): number | undefined {
  // Dates with the year first sort as text in the order of time. A day without an entry gets the
  // one before it, and a day before the first entry gets undefined.
  const last = [...values.keys()].sort().findLast((other) => other <= day);
  return last === undefined ? undefined : values.get(last);
}
