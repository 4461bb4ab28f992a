import {
  type AdjustedPoint,
  type DashboardChart,
  getAbsoluteReturn,
  getDashboardReturn,
  usePortfolioContext,
} from '@korvane/portfolio';
import { ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { formatNumber, formatPercent } from '@korvane/utils';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { ChartPoint } from '../../../components/chart/model/point';
import type { RootState } from '../../../store';
import { useCurrency } from '../../../store/selectors/settings';

type Point = ChartPoint & AdjustedPoint;

/**
 * Returns the texts for a selected point and for the change between two points. The current figures
 * are read from the store when needed, so that a new price doesn't render the chart again.
 */
export const useSelectionTexts = ({ uuid, returnType, threshold, timeseries }: DashboardChart) => {
  const { covered } = usePortfolioContext();
  const currency = useCurrency();
  const { i18n } = useTranslation();
  const locale = i18n.language;
  const { getState } = useStore<RootState>();

  return useMemo(() => {
    const getNow = () =>
      getDashboardReturn(getState(), { uuid, returnType, threshold, timeseries });
    const getReturn = ({ live, relative_return, total, cash_in }: Point) => {
      if (!live) {
        return {
          relative: relative_return,
          absolute: getAbsoluteReturn(total, threshold, cash_in),
        };
      }
      const { absolute, relative } = getNow();
      return { absolute, relative: relative / 100 };
    };

    const getSelectionPointLabel = (point: ChartPoint) => {
      if (covered) return '';
      const { live, total } = point as Point;
      return formatNumber(live ? getNow().total : total, { currency, locale });
    };
    const getHeightLabel = (point: ChartPoint) =>
      formatPercent((point as Point).relative_return, { locale, signDisplay: 'exceptZero' });

    return {
      getSelectionPointLabel,
      getHeightLabel: returnType === ReturnType.RELATIVE ? getHeightLabel : getSelectionPointLabel,
      getSelectionPerformance(first: ChartPoint, last: ChartPoint) {
        const [start, end] = [getReturn(first as Point), getReturn(last as Point)];
        const absolute = end.absolute - start.absolute;
        const relative = end.relative - start.relative;
        const options = { locale, signDisplay: 'exceptZero' } as const;
        const price = getNow().total;
        return {
          absolute: covered ? '' : formatNumber(absolute, { ...options, currency, price }),
          relative: formatPercent(relative, options),
          positive: { absolute: absolute >= 0, relative: relative >= 0 },
        };
      },
    };
  }, [covered, currency, getState, locale, returnType, threshold, timeseries, uuid]);
};
