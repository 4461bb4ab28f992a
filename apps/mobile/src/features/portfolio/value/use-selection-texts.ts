import {
  type AdjustedPoint,
  type DashboardReturn,
  getAbsoluteReturn,
  usePortfolioContext,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { formatNumber, formatPercent } from '@korvane/utils';
import { useMemo, useRef } from 'react';
import type { ChartPoint } from '../../../components/chart/model/point';
import { useCurrency } from '../../../store/selectors/settings';

type Point = ChartPoint & AdjustedPoint;

/**
 * What the chart says of a point and of the change between two. The figures of this moment are read
 * when they are asked for, so that the chart need not be drawn anew for each price.
 */
export const useSelectionTexts = (now: DashboardReturn, threshold: number) => {
  const { covered } = usePortfolioContext();
  const currency = useCurrency();
  const { i18n } = useTranslation();
  const locale = i18n.language;
  const latest = useRef(now);
  // Not in an effect: the chart below asks while it is drawn with the price that came with them.
  latest.current = now;

  return useMemo(() => {
    const getReturn = ({ live, relative_return, total, cash_in }: Point) =>
      live
        ? { relative: latest.current.relative / 100, absolute: latest.current.absolute }
        : { relative: relative_return, absolute: getAbsoluteReturn(total, threshold, cash_in) };

    return {
      getSelectionPointLabel(point: ChartPoint) {
        if (covered) return '';
        const { live, total } = point as Point;
        return formatNumber(live ? latest.current.total : total, { currency, locale });
      },
      getSelectionPerformance(first: ChartPoint, last: ChartPoint) {
        const [start, end] = [getReturn(first as Point), getReturn(last as Point)];
        const absolute = end.absolute - start.absolute;
        const relative = end.relative - start.relative;
        const options = { locale, signDisplay: 'exceptZero' } as const;
        const price = latest.current.total;
        return {
          absolute: covered ? '' : formatNumber(absolute, { ...options, currency, price }),
          relative: formatPercent(relative, options),
          positive: { absolute: absolute >= 0, relative: relative >= 0 },
        };
      },
    };
  }, [covered, currency, locale, threshold]);
};
