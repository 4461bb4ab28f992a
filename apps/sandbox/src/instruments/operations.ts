/*
 * Answers the GraphQL-like queries about instruments and fills in the fields of an instrument that
 * need a calculation. The open operations choose instruments from the market, by symbol, search
 * text or category, and cut the result to a page. The resolvers under types then take each chosen
 * instrument as their first argument and work out prices, logos and ratios when they are asked
 * for. Price fields fall back to the instrument's own currency if the request names none.
 */
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import type { Instrument } from '../market/instrument.ts';
import { isMoney, lastClose, type Price } from '../market/prices.ts';
import { type Categories, chosenCategories } from './categories.ts';
import { listYields } from './dividends.ts';
import { readFundamentals } from './fundamentals/fundamentals.ts';
import type { FundamentalsArgs } from './fundamentals/reader.ts';
import { logoAddress } from './logos.ts';
import { notifiedOf } from './notifications.ts';
import { readPriceRange } from './performance.ts';
import { searchInstruments } from './search.ts';
import { readTimeSeries, thinOut } from './time-series.ts';

/**
 * Keyed by the number of payments in a year; other counts have no name here, so that three
 * payments give undefined.
 */
const DIVIDEND_FREQUENCIES: Record<number, string> = {
  1: 'annually',
  2: 'biannually',
  4: 'quarterly',
  12: 'monthly',
};

interface InCurrency {
  currency?: string | null;
}

const logos = {
  logo: (instrument: Instrument, _: unknown, { origin }: ApiContext) =>
    logoAddress(origin, instrument, ''),
  logo_dark: (instrument: Instrument, _: unknown, { origin }: ApiContext) =>
    logoAddress(origin, instrument, 'dark/'),
};

export const instrumentOperations: Subject = {
  open: {
    getDividendYields(
      { query }: { query?: (Page & { isin__in?: string[] | null }) | null },
      services,
    ) {
      // Without a list all instruments count, but an empty list matches none. The count covers all
      // yields found, not just those on the page.
      const yields = services.market.instruments
        .filter(({ symbol }) => !query?.isin__in || query.isin__in.includes(symbol))
        .flatMap((instrument) => listYields(instrument, services));
      return { count: yields.length, results: pageOf(yields, query ?? {}) };
    },
    getInstrument: ({ symbol }: { symbol: string }, { market }) => market.find(symbol),
    getInstruments({ symbols, ...page }: Page & { symbols?: string[] | null }, { market }) {
      // Unknown symbols are dropped and the order of the request is kept. Only a missing list
      // leads to all instruments; an empty one stays empty.
      const wanted = symbols?.flatMap((symbol) => market.find(symbol) ?? []);
      return pageOf(wanted ?? market.instruments, page);
    },
    searchInstruments({ text, ...args }: Categories & Page & { text: string }, { market }) {
      const categories = chosenCategories(args);
      // Filtering after the search keeps the order of its ranking, and the count below is taken
      // before the page is cut.
      const found = searchInstruments(market.instruments, text).filter(
        ({ category }) => !categories || categories.includes(category),
      );
      return { count: found.length, results: pageOf(found, args) };
    },
  },
  types: {
    Instrument: {
      ...logos,
      // Counts the parts of the text between spaces. Four parts give "quarterly"; no facts or no
      // text give 0 and so undefined.
      dividend_frequency: ({ facts }: Instrument) =>
        DIVIDEND_FREQUENCIES[facts?.paid?.split(' ').filter(Boolean).length ?? 0],
      eodValue: (instrument: Instrument, { currency }: InCurrency, { clock, market }) =>
        withUnit(
          instrument,
          lastClose(market, instrument, currency ?? instrument.currency, clock.now()),
        ),
      fundamentals: (instrument: Instrument, args: FundamentalsArgs, context) =>
        readFundamentals(instrument, args, context),
      // Uses the prices that were sent to subscribers last, so that both are the same.
      lastValue: (instrument: Instrument, { currency }: InCurrency, { quotes }) =>
        withUnit(
          instrument,
          quotes.latest({ isin: instrument.symbol, currency: currency ?? instrument.currency }),
        ),
      notified: ({ symbol }: Instrument, _, context) => notifiedOf(context).includes(symbol),
      performance: (instrument: Instrument, { currency }: InCurrency, context) =>
        readPriceRange(instrument, currency ?? instrument.currency, context),
      tags: ({ facts }: Instrument) => (facts?.industry ? [facts.industry] : []),
      timeSeries(
        instrument: Instrument,
        { currency, freq, period }: InCurrency & { freq?: number | null; period: string },
        { clock, market },
      ) {
        const unit = currency ?? instrument.currency;
        const now = clock.now().getTime();
        // A distance of 0 keeps all prices in ascending order. With 60, prices 30 minutes apart
        // lose every second one, though the newest stays.
        return thinOut(readTimeSeries(market, instrument, unit, period, now), freq ?? 0);
      },
    },
    InstrumentSearch: logos,
  },
};

/**
 * Instruments whose prices aren't money get null as their currency, in a copy, so that the given
 * price stays unchanged. A missing price stays undefined.
 */
function withUnit(instrument: Instrument, price: Price | undefined) {
  return price && { ...price, currency: isMoney(instrument) ? price.currency : null };
}
