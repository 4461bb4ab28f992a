import { useTranslation } from '@korvane/translations';
import { isNotNullish } from '@korvane/utils';
import { maxBy, minBy } from 'es-toolkit/array';
import type { ChartPoint, Series } from './model/point';

/** Describes a chart to screen readers: first, last, lowest and highest value. */
export const useChartSummary = (timeseries: Series, getLabel: (point: ChartPoint) => string) => {
  const { t } = useTranslation();
  const known = timeseries.filter(({ value }) => isNotNullish(value));
  const [first, last, lowest, highest] = [
    known[0],
    known.at(-1),
    minBy(known, ({ value }) => value),
    maxBy(known, ({ value }) => value),
  ].map((point) => point && getLabel(point));
  // Labels are empty while amounts are hidden.
  if (!first) return t('dashboard:line_chart');
  return t('tools:chart_summary', { first, last, lowest, highest });
};
