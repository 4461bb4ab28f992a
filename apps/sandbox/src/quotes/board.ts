/*
 * Gives the price of a listing, which is an instrument in one currency. Prices are computed from
 * the market at the clock's time unless a published one replaces them. Publishing stores the quote
 * first and then calls the listeners, so a listener that asks for the latest price already gets
 * the new one.
 */
import type { Clock } from '../clock.ts';
import type { Market } from '../market/market.ts';
import { newestPrice, type Price } from '../market/prices.ts';

export interface QuoteKey {
  isin: string;
  currency: string;
}

export interface PublishedQuote extends QuoteKey, Price {}

/** The latest price of each instrument, and the listeners for prices that tests have set. */
export interface QuoteBoard {
  clear(): void;
  latest(listing: QuoteKey): PublishedQuote | undefined;
  listen(listener: (quote: PublishedQuote) => void): void;
  /** The price stays at this value until the board is cleared. */
  publish(listing: QuoteKey, value: number): PublishedQuote;
}

export function createQuoteBoard(clock: Clock, market: Market): QuoteBoard {
  const published = new Map<string, PublishedQuote>();
  const listeners: ((quote: PublishedQuote) => void)[] = [];

  return {
    // The listeners stay registered and aren't told. Computed prices apply again from the next
    // call of latest.
    clear: () => published.clear(),
    latest({ isin, currency }) {
      const instrument = market.find(isin);
      const price = instrument && newestPrice(market, instrument, currency, clock.now());
      // A published price wins even for an isin that the market doesn't know. Without either
      // price, the result is undefined.
      return published.get(listingKey({ isin, currency })) ?? (price && { isin, ...price });
    },
    listen(listener) {
      listeners.push(listener);
    },
    publish({ isin, currency }, value) {
      const news = { isin, currency, value, timestamp: clock.now().toISOString() };
      published.set(listingKey(news), news);
      for (const listener of listeners) {
        listener(news);
      }
      return news;
    },
  };
}

export function listingKey({ isin, currency }: QuoteKey): string {
  return `${isin} ${currency}`;
}

/** Checks input from clients. */
export function isListing(value: unknown): value is QuoteKey {
  // Null and undefined become an empty object, because destructuring them would throw.
  const { isin, currency } = (value ?? {}) as Partial<Record<string, unknown>>;
  return [isin, currency].every(
    (text) => typeof text === 'string' && text.length > 0 && text.length <= 20,
  );
}
