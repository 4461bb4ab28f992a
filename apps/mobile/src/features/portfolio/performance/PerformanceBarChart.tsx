import type { PerformancePeriod, PerformanceTree } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { CircleSlashedOutlined } from '@korvane/ui-kit/icons/CircleSlashedOutlined';
import { dayjs, formatPercent, TimeseriesPeriod } from '@korvane/utils';
import { meanBy } from 'es-toolkit/math';
import { View } from 'react-native';
import { BarChart } from '../../../components/chart/bars/BarChart';
import { ChartHeader } from '../../../components/chart/ChartHeader';
import { Divider } from '../../../controls/Divider';
import type { PerformanceChartProps } from './performance-chart';

/** How many bars are visible, and which part of the available width each one fills. */
const LOOKS = {
  [TimeseriesPeriod.ALLTIME]: { visibleCount: 6, barWidth: 0.3 },
  [TimeseriesPeriod.YEAR]: { visibleCount: 12, barWidth: 0.6 },
};

/** Shows the return of each year, or of each month of a year, and their average. */
export const PerformanceBarChart = ({ data, period }: PerformanceChartProps) => {
  const { t, i18n } = useTranslation();
  const { palette } = useTheme();
  const bars = toBarChartData(data, period, i18n.language);
  if (bars.length === 0) return null;

  const known = bars.filter(({ isEmpty }) => !isEmpty);
  const average = known.length > 0 ? meanBy(known, ({ value }) => value) : 0;
  // The same number of decimals as in the returns below, also while live prices change the value.
  const format = (value: number) =>
    formatPercent(value, { locale: i18n.language, minimumFractionDigits: 2 });
  const kind = period === TimeseriesPeriod.ALLTIME ? period : TimeseriesPeriod.YEAR;
  return (
    <>
      <View style={styles.frame}>
        <ChartHeader
          description={t('dashboard:performance_average_value_desc')}
          Icon={CircleSlashedOutlined}
          style={styles.header}
          title={t('dashboard:performance_average_title')}
          value={format(average)}
        />
        <BarChart
          {...LOOKS[kind]}
          bars={bars.map(({ label, value, isEmpty }) => ({
            label,
            description: isEmpty ? label : `${label}: ${format(value)}`,
            // The mirrored bar makes values easier to compare.
            segments: [
              { value, color: getColor(value, palette) },
              { value: -value, color: palette.performanceBarChartSubBar },
            ],
          }))}
          label={t('dashboard:performance')}
          lines={[{ value: 0, color: palette.performanceBarChartMiddleLine }]}
          period={period}
        />
      </View>
      <Divider />
    </>
  );
};

const toBarChartData = ({ byYear }: PerformanceTree, period: string, language: string) => {
  const toBar = (label: string, { insights, timeseries }: PerformancePeriod) => ({
    label,
    value: insights.ttwror,
    isEmpty: timeseries.length === 0,
  });
  return period === TimeseriesPeriod.ALLTIME
    ? Object.entries(byYear ?? {}).map(([year, performance]) => toBar(year, performance))
    : Object.entries(byYear?.[Number(period)]?.byMonth ?? {}).map(([month, performance]) =>
        toBar(getMonthName(Number(month), language), performance),
      );
};

const getMonthName = (month: number, language: string) =>
  dayjs().locale(language).date(1).month(month).format('MMM').replace('.', '');

type Palette = ReturnType<typeof useTheme>['palette'];

const getColor = (value: number, palette: Palette) =>
  value > 0
    ? palette.performanceBarChartMainBarPositive
    : palette.performanceBarChartMainBarNegative;

const styles = RStyleSheet.create({
  frame: { height: 180 },
  header: { marginTop: 12, paddingHorizontal: 16 },
});
