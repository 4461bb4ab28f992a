import { useTranslation } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { is } from '../vocabulary/categories';
import { type Fundamentals, getInstrumentOriginalCurrency } from '../vocabulary/fundamentals';
import {
  getKeyedRatings,
  getListRatings,
  getRatingsTotal,
  getRawCalculatedRatings,
  getTargetPrice,
  getTargetPriceFormatted,
} from './analyst-ratings';

/** With this price target the API says that nobody may see the ratings. */
const HIDDEN = -99999.99;

interface Options {
  category: string | Nullish;
  fundamentals: Fundamentals | Nullish;
  /** Whether strong recommendations stand apart from the others. */
  withStrongRecommendations?: boolean;
}

/** What analysts recommend to do with a share, and what they expect it to cost. */
export const useAnalystRatings = ({
  category,
  fundamentals,
  withStrongRecommendations = false,
}: Options) => {
  const { t, i18n } = useTranslation();
  const raw = getRawCalculatedRatings(fundamentals, withStrongRecommendations);
  const ratingsTotal = getRatingsTotal(raw);
  const keyedRatings = getKeyedRatings(raw, ratingsTotal, t);
  const targetPrice = getTargetPrice(fundamentals);
  const targetPriceFormatted = getTargetPriceFormatted(targetPrice, {
    locale: i18n.language,
    currency: getInstrumentOriginalCurrency(fundamentals),
  });
  const isEmpty = ratingsTotal === 0 && !targetPriceFormatted;
  return {
    data: {
      keyedRatings,
      listRatings: getListRatings(keyedRatings),
      ratingsTotal,
      targetPrice,
      targetPriceFormatted,
    },
    hide: !is.stock(category) || isEmpty || targetPrice === HIDDEN,
  };
};
