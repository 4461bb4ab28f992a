import type { Clock } from '../clock.ts';
import { priceInCents } from '../market/prices.ts';
import { securities } from '../market/securities.ts';

export interface Listing {
  isin: string;
  currency: string;
}

export interface Quote extends Listing {
  timestamp: string;
  value: number;
}

/** The last known price of everything, and who wants to hear of the next one. */
export interface QuoteBoard {
  clear(): void;
  latest(listing: Listing): Quote | undefined;
  listen(listener: (quote: Quote) => void): void;
  publish(listing: Listing, value: number): Quote;
}

export function createQuoteBoard(clock: Clock): QuoteBoard {
  const published = new Map<string, Quote>();
  const listeners: ((quote: Quote) => void)[] = [];

  function quote({ isin, currency }: Listing, value: number): Quote {
    return { isin, currency, value, timestamp: clock.now().toISOString() };
  }

  return {
    clear: () => published.clear(),
    latest(listing) {
      const known = published.get(listingKey(listing));
      if (known || securities.get(listing.isin)?.currency !== listing.currency) {
        return known;
      }
      const cents = priceInCents(listing.isin, clock.now());
      return cents === undefined ? undefined : quote(listing, cents / 100);
    },
    listen(listener) {
      listeners.push(listener);
    },
    publish(listing, value) {
      const news = quote(listing, value);
      published.set(listingKey(listing), news);
      for (const listener of listeners) {
        listener(news);
      }
      return news;
    },
  };
}

export function listingKey({ isin, currency }: Listing): string {
  return `${isin} ${currency}`;
}

/** For what comes from outside: short texts, or nothing. */
export function isListing(value: unknown): value is Listing {
  const { isin, currency } = (value ?? {}) as Partial<Record<string, unknown>>;
  return [isin, currency].every(
    (text) => typeof text === 'string' && text.length > 0 && text.length <= 20,
  );
}
