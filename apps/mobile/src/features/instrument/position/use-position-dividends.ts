import { getPaidTotals, getTtmYOC, type Payment } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { formatNumber, formatPercent, type Nullish } from '@korvane/utils';
import type { DisplayFigure } from './use-position-performance';

interface Options {
  dividends: readonly Payment[] | Nullish;
  /** The purchase price of the held units. */
  positionCost: number | Nullish;
  locale: string;
  currency: string;
  taxRate: number;
}

/** Returns the received dividends of a position after taxes. */
export const usePositionDividends = ({
  dividends,
  positionCost,
  locale,
  currency,
  taxRate,
}: Options): { total: DisplayFigure; yocTtm: DisplayFigure } | undefined => {
  const { t } = useTranslation();
  if (!dividends || !positionCost) return undefined;
  const { total, ttm } = getPaidTotals(dividends);
  const afterTax = 1 - taxRate;
  return {
    total: {
      title: t('instrument:portfolio_dividends_total'),
      value: formatNumber(total * afterTax, { currency, locale }),
    },
    yocTtm: {
      title: t('instrument:portfolio_dividends_yoc_ttm'),
      info: t('instrument:portfolio_dividends_yoc_ttm_explanation'),
      value: formatPercent(getTtmYOC(ttm * afterTax, positionCost), {
        locale,
        maximumSignificantDigits: 3,
      }),
    },
  };
};
