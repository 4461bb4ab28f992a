/*
 * Serves the lists of popular and moving instruments and counts views. The lists come sorted from
 * the rating functions and are only cut, labelled or reversed here. A view counted by ratingUp
 * raises the rating that later calls of the lists show on the same day.
 */
import { type Page, pageOf } from '../api/page.ts';
import type { Subject } from '../api/subject.ts';
import { type Categories, chosenCategories } from './categories.ts';
import { countView, rankByChange, rate } from './ratings.ts';

const MOST_RATED = 20;
const RATED_CATEGORIES = ['stock', 'crypto', 'etf', 'index'];

export const ratingOperations: Subject = {
  open: {
    getCommunityTop: (_, services) =>
      Object.fromEntries(
        ['crypto', 'etf', 'stock'].map((category) => [
          category,
          rate(services, category).slice(0, MOST_RATED),
        ]),
      ),
    // Categories without instruments are left out here, while getCommunityTop keeps them with an
    // empty list.
    getDailyRating: (args: Categories, services) =>
      (chosenCategories(args) ?? RATED_CATEGORIES)
        .map((category) => ({ category, items: rate(services, category).slice(0, MOST_RATED) }))
        .filter(({ items }) => items.length > 0),
    getTopMovers({ ordering, ...page }: Page & { ordering: string }, services) {
      const gainers = rankByChange(services);
      // Reversing in place is harmless, because rankByChange builds a new array for each call. Any
      // other ordering than TOP_LOSERS gives the gainers.
      const ranked = ordering === 'TOP_LOSERS' ? gainers.reverse() : gainers;
      return {
        items: pageOf(ranked, page).map((instrument) => ({
          instrument,
          symbol: instrument.symbol,
        })),
      };
    },
    mostTradedList({ category, ...page }: Page & { category: string }, services) {
      // Ranks are given before the page is cut, so a page that starts at the 21st instrument
      // begins with rank 21.
      const scores = rate(services, category).map(({ instrument, rating }, index) => ({
        instrument,
        isin: instrument.symbol,
        rank: index + 1,
        score: rating,
      }));
      return pageOf(scores, page);
    },
    ratingUp({ symbol }: { symbol?: string | null }, services) {
      const instrument = services.market.find(symbol ?? '');
      // Only views of known instruments are stored; the answer tells whether there was one.
      if (instrument) {
        countView(services, instrument);
      }
      return Boolean(instrument);
    },
  },
};
