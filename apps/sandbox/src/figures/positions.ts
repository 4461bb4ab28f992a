/*
 * Shapes the positions of a book into figures for a whole portfolio, for one instrument and for
 * the current day. Money is added up as `Decimal` and becomes a number only in the result. The
 * figures of one instrument reuse those of the portfolio on a copy of the book with fewer
 * positions, and then replace the sums that treat taxes differently.
 */
import type { Split } from '../market/instrument.ts';
import type { Book } from './book.ts';
import { toNumber } from './decimal.ts';
import type { Position } from './position.ts';
import type { Quote } from './prices.ts';
import { splitsBetween } from './splits.ts';
import { addTotals, createTotals, type Totals } from './totals.ts';
import { quoteOf } from './valuation.ts';

/** The figures of a portfolio until today. */
interface PortfolioFigures {
  capital_invested: number;
  costs: number;
  dividends: number;
  interests: number;
  max_unrealized_purchase_price: number;
  positions: PositionFigures[];
  taxes: number;
}

interface PositionFigures {
  capital_invested: number;
  closed: string | null;
  isin: string;
  lastValue: Quote;
  opened: string;
  original_currency: string;
  quote: Quote;
  /**
   * Each sale adds to both sums, so their difference is the gain: with -100 invested and 20
   * realized, this grows by 100 and the selling price by 120.
   */
  realized_gain_purchase_price: number;
  realized_gain_selling_price: number;
  /**
   * The purchase price here, but in `PositionDay` the value at the last close, changed by today's
   * trades.
   */
  simple_base: number;
  splits: Split[];
  trades: number;
  units: number;
  unrealized_gain_purchase_price: number;
}

export interface PositionDay {
  eodValue: Quote;
  isin: string;
  quote: Quote;
  simple_base: number;
}

export function readPortfolio(book: Book, now: number): PortfolioFigures {
  const { costs, coupons, dividends, interests, invested, taxes } = sumUp(book);
  return {
    capital_invested: toNumber(invested),
    costs: toNumber(costs),
    dividends: toNumber(dividends),
    interests: toNumber(interests + coupons),
    max_unrealized_purchase_price: toNumber(invested),
    positions: book.positions.map((position) => readPosition(position, book, now)),
    taxes: toNumber(taxes),
  };
}

/**
 * The figures of one instrument for its page, which shows dividends and coupons after all their
 * taxes, and the other taxes separately.
 */
export function readInstrumentShare(book: Book, isin: string, now: number): PortfolioFigures {
  // Only the positions are narrowed down; `incomes` still holds those of all instruments and needs
  // its own filter.
  const share = { ...book, positions: book.positions.filter(({ symbol }) => symbol === isin) };
  const { coupons, dividends, interests, taxes } = sumUp(share);
  const paid = book.incomes.filter(
    ({ payDay, symbol }) => symbol === isin && payDay <= book.terms.today,
  );
  const taxesOnPaid = (kind: 'due' | 'full') =>
    paid.reduce((sum, income) => sum + income.taxes[kind], 0n);
  // The spread must come first, because the fields after it replace its sums. With dividends of
  // 100, taxes of 20, and 25 in full but 15 due on the dividends, it shows dividends of 75 and
  // taxes of 5.
  return {
    ...readPortfolio(share, now),
    dividends: toNumber(dividends + coupons - taxesOnPaid('full')),
    interests: toNumber(interests),
    taxes: toNumber(taxes - taxesOnPaid('due')),
  };
}

/** The values of the held positions at the beginning of the day. */
export function readDay(book: Book, now: number): PositionDay[] {
  const { calendar, today } = book.terms;
  const lastClose = new Date(calendar.endOf(today - 1)).toISOString();
  return book.positions
    .filter(({ units }) => units > 0n)
    .map((position) => {
      const quote = quoteOf(position, book, now);
      // ISO texts of the same format sort by time, so this takes the earlier one. A quote from
      // before the last close keeps its own time.
      const [timestamp = lastClose] = [quote.timestamp, lastClose].sort();
      return {
        eodValue: { timestamp, value: position.eod },
        isin: position.symbol,
        quote,
        simple_base: position.dayBase,
      };
    });
}

function readPosition(position: Position, book: Book, now: number): PositionFigures {
  const { calendar, prices, today } = book.terms;
  const { closed, opened, originalCurrency, symbol, trades, units } = position;
  const purchasePrice = toNumber(position.purchasePrice);
  const quote = quoteOf(position, book, now);
  // `opened` is a text, but splits are looked up by calendar days.
  const openedDay = calendar.dayOf(Date.parse(opened));
  return {
    capital_invested: purchasePrice,
    closed,
    isin: symbol,
    lastValue: quote,
    opened,
    original_currency: originalCurrency,
    quote,
    realized_gain_purchase_price: toNumber(position.realizedPurchasePrice),
    realized_gain_selling_price: toNumber(position.realizedSellingPrice),
    simple_base: purchasePrice,
    splits: splitsBetween(prices.market.find(symbol)?.splits, openedDay, today),
    trades,
    units: toNumber(units),
    unrealized_gain_purchase_price: purchasePrice,
  };
}

/**
 * Adds to new totals, so that those of the positions stay as they are.
 */
function sumUp({ positions }: Book): Totals {
  const sum = createTotals();
  for (const { totals } of positions) {
    addTotals(sum, totals);
  }
  return sum;
}
