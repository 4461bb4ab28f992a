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

/** The API sends this price target if the ratings must not be shown. */
const HIDDEN = -99999.99;

interface Options {
  category: string | Nullish;
  fundamentals: Fundamentals | Nullish;
  /** Whether strong recommendations are counted separately. */
  withStrongRecommendations?: boolean;
}

/** The recommendations of analysts for a stock, and their price target. */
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
