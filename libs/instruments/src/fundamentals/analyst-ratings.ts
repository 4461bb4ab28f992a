/*
 * Turns the analyst counts and the price target of an instrument into values for display. The raw
 * counts set the order, and the keyed and listed ratings keep it, because string keys stay in the
 * order of insertion. The total must come from the same raw counts, or the shares don't add up to
 * 100 percent.
 */
import type { Translate } from '@korvane/translations';
import { formatToCurrency, type Nullish } from '@korvane/utils';
import { sum } from 'es-toolkit/math';
import type { Fundamentals } from '../vocabulary/fundamentals';

/** Each value is the name of the field that holds the count. */
export const AnalystRecommendationType = {
  BUY: 'buy',
  HOLD: 'hold',
  SELL: 'sell',
  STRONG_BUY: 'strong_buy',
  STRONG_SELL: 'strong_sell',
} as const;
export type AnalystRecommendationType =
  (typeof AnalystRecommendationType)[keyof typeof AnalystRecommendationType];

export interface AnalystRating {
  id: AnalystRecommendationType;
  /** How many analysts recommend it. */
  value: number;
  /** Their share of all analysts, in percent. */
  ratio: number;
  title: string;
}

type Counts = Partial<Record<AnalystRecommendationType, number>>;
type Source = Fundamentals | Nullish;

/** The count of each recommendation, from the best to the worst. */
export const getRawCalculatedRatings = (
  fundamentals: Source,
  withStrongRecommendations: boolean,
): Counts => {
  // Not every kind of fundamentals has recommendations. The empty result leads to a total of 0,
  // and so to no ratings.
  if (!fundamentals || !('buy' in fundamentals)) return {};
  const count = (name: AnalystRecommendationType) => fundamentals[name] ?? 0;
  const { BUY, HOLD, SELL, STRONG_BUY, STRONG_SELL } = AnalystRecommendationType;
  // Both forms have the same total. Counts of 2, 3, 5, 1 and 0 stay as they are with strong ones,
  // and become 5, 5 and 1 without; both add up to 11.
  return withStrongRecommendations
    ? {
        [STRONG_BUY]: count(STRONG_BUY),
        [BUY]: count(BUY),
        [HOLD]: count(HOLD),
        [SELL]: count(SELL),
        [STRONG_SELL]: count(STRONG_SELL),
      }
    : {
        [BUY]: count(STRONG_BUY) + count(BUY),
        [HOLD]: count(HOLD),
        [SELL]: count(STRONG_SELL) + count(SELL),
      };
};

export const getRatingsTotal = (raw: Counts | Nullish) => sum(Object.values(raw ?? {}));

type KeyedRatings = Partial<Record<AnalystRecommendationType, AnalystRating>>;

export const getKeyedRatings = (
  raw: Counts,
  total: number,
  t: Translate,
): KeyedRatings | undefined => {
  // Avoids 0 / 0, which would make each share NaN.
  if (total === 0) return undefined;
  const ids = Object.keys(raw) as AnalystRecommendationType[];
  return Object.fromEntries(
    ids.map((id) => {
      const value = raw[id] ?? 0;
      // The share isn't rounded: 5 of 11 gives 45.4545…
      return [id, { id, value, ratio: (value / total) * 100, title: t(`instrument:${id}`) }];
    }),
  );
};

export const getListRatings = (keyed: KeyedRatings | Nullish): AnalystRating[] | undefined =>
  keyed ? Object.values(keyed) : undefined;

/**
 * Undefined if this kind of instrument has no price target; a null from the API is passed on.
 */
export const getTargetPrice = (fundamentals: Source): number | Nullish =>
  fundamentals && 'target_price' in fundamentals ? fundamentals.target_price : undefined;

/**
 * Checks the type rather than truthiness, so a price of 0 is still formatted.
 */
export const getTargetPriceFormatted = (
  price: number | Nullish,
  format: { locale: string; currency?: string | null },
) => (typeof price === 'number' ? formatToCurrency(price, format) : undefined);
