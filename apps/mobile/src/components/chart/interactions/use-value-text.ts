/*
 * Joins the label and the date of a point, and describes the last point while no index is given.
 */
import { useTimeseriesChartContext } from '../TimeseriesChartContext';
import { formatTooltipDate } from '../tooltips/format-tooltip-date';

/** Text for screen readers about the point under the marker. */
export const useValueText = (index: number | null) => {
  const { data, getSelectionPointLabel, period } = useTimeseriesChartContext();
  // Empty data give index −1 and so no point.
  const point = data[index ?? data.length - 1];
  if (!point) return undefined;
  const date = formatTooltipDate(point.timestamp, period, point.live);
  return [getSelectionPointLabel(point), date].filter(Boolean).join(', ');
};
