import { dayText } from '../calendar.ts';
import type { Instrument } from '../market/instrument.ts';
import { lastClose, newestPrice } from '../market/prices.ts';
import { dayOf } from '../market/trading-hours.ts';
import { seedOf } from '../market/walk.ts';
import type { Services } from '../services.ts';

/** The weight of each view of today. */
const VIEW_WEIGHT = 5;

declare module '../state/state.ts' {
  interface State {
    /** The number of views of one day, by symbol. */
    views: { counts: Record<string, number>; day: string };
  }
}

interface Rated {
  instrument: Instrument;
  rating: number;
}

/**
 * The instruments of a category, the highest rating first. Each view of today raises the rating.
 */
export function rate({ clock, market, store }: Services, category: string): Rated[] {
  const day = dayText(dayOf(clock.now().getTime()));
  const { views } = store.state;
  const seen = views.day === day ? views.counts : {};
  return market.instruments
    .filter((instrument) => instrument.category === category)
    .map((instrument, index) => {
      const mood = 0.75 + (seedOf(day + instrument.symbol) % 100) / 200;
      const usual = (mood * 500) / (index + 5);
      const rating = usual + VIEW_WEIGHT * (seen[instrument.symbol] ?? 0);
      return { instrument, rating: Math.round(rating * 10) / 10 };
    })
    .sort((one, other) => other.rating - one.rating);
}

export function countView({ clock, store }: Services, { symbol }: Instrument) {
  const day = dayText(dayOf(clock.now().getTime()));
  store.note((state) => {
    const counts = state.views.day === day ? state.views.counts : {};
    state.views = { day, counts: { ...counts, [symbol]: (counts[symbol] ?? 0) + 1 } };
  });
}

/** Shares by their change since the last close, the biggest gain first. */
export function rankByChange({ clock, market }: Services): Instrument[] {
  const now = clock.now();
  return market.instruments
    .filter(({ category }) => category === 'stock')
    .map((instrument) => {
      const { currency } = instrument;
      const price = newestPrice(market, instrument, currency, now)?.value ?? 0;
      return {
        instrument,
        change: price / (lastClose(market, instrument, currency, now)?.value ?? 1),
      };
    })
    .sort((one, other) => other.change - one.change)
    .map(({ instrument }) => instrument);
}
