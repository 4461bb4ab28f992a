import { useUserLanguageSelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { isNotNullish, type Nullish } from '@korvane/utils';
import type { Fundamentals } from '../vocabulary/fundamentals';
import { getFundBreakdowns } from './breakdowns';
import { getFundFacts } from './fund-facts';

interface Options {
  fundamentals: Fundamentals | Nullish;
}

/** The facts and breakdowns of an ETF. */
export const useEtfBreakdown = ({
  fundamentals,
  language,
  symbol,
}: Options & { language?: string; symbol: string }) => {
  const { t } = useTranslation();
  const userLanguage = useUserLanguageSelector();
  const fields = getFundFacts({ fundamentals, language: language ?? userLanguage, symbol, t });
  return {
    data: {
      breakdowns: getFundBreakdowns(fundamentals, t),
      fields,
      fieldsOrdered: Object.values(fields).filter(isNotNullish),
    },
  };
};

export const useMutualFundBreakdown = ({ fundamentals }: Options) => {
  const { t } = useTranslation();
  return { data: { breakdowns: getFundBreakdowns(fundamentals, t) } };
};
