import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { CircleSlashedOutlined } from '@korvane/ui-kit/icons/CircleSlashedOutlined';
import { TimeseriesPeriod } from '@korvane/utils';
import { mean, sumBy } from 'es-toolkit/math';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { BarChart } from '../chart/bars/BarChart';
import { ChartHeader } from '../chart/ChartHeader';
import type { DividendsChartGroup } from './chart-group';
import { formatPayout } from './format-payout';

/** Number of visible bars. */
const BARS = { [TimeseriesPeriod.ALLTIME]: 6, [TimeseriesPeriod.YEAR]: 12 };

export type AverageDividendsChartProps = {
  /** Oldest first. */
  data: readonly DividendsChartGroup[];
  /** Whether the bars are years, or the months of a year. */
  period?: keyof typeof BARS;
  /** The name of a group. */
  selected?: string;
  onSelect: (group: DividendsChartGroup) => void;
  /** Wraps the average, for instance to hide it. */
  AverageWrapper?: ComponentType<{ children: ReactNode }>;
  /** Shown before the average. */
  children?: ReactNode;
};

/** Dividends by year or month, and their average. */
export const AverageDividendsChart = ({
  data,
  period = TimeseriesPeriod.ALLTIME,
  selected,
  onSelect,
  AverageWrapper,
  children,
}: AverageDividendsChartProps) => {
  const { t, i18n } = useTranslation();
  const { palette } = useTheme();
  const currency = useCurrency();
  const { covered } = usePortfolioContext();
  const format = (amount: number) => formatPayout(amount, { currency, locale: i18n.language });

  const sums = data.filter(({ dividends }) => dividends.length > 0).map(getSum);
  const average = sums.length > 0 ? mean(sums) : 0;
  return (
    <View style={styles.frame} testID={TEST_IDS.DIVIDENDS.ALL_PAGE.BAR_CHART}>
      <ChartHeader
        Icon={CircleSlashedOutlined}
        style={styles.header}
        value={format(average)}
        ValueWrapper={AverageWrapper}
      >
        {children}
      </ChartHeader>
      <View style={[styles.chart, period === TimeseriesPeriod.YEAR && styles.months]}>
        <BarChart
          bars={data.map((group) => ({
            label: period === TimeseriesPeriod.YEAR ? group.group.slice(0, 3) : group.group,
            description: covered ? group.group : `${group.group}: ${format(getSum(group))}`,
            // Highlights the selected bar, or the paid dividends if none is selected.
            segments: group.dividends.map(({ amount, color, paid }) => ({
              value: amount,
              color: (selected ? group.group === selected : paid) ? color.paid : color.future,
            })),
          }))}
          barWidth={0.4}
          label={t('instrument:dividends')}
          lines={[{ value: average, color: palette.dividendsForecastChartSubLine, isDashed: true }]}
          onSelect={(index) => data[index] && onSelect(data[index])}
          period={period}
          selected={data.findIndex(({ group }) => group === selected)}
          visibleCount={BARS[period]}
        />
      </View>
    </View>
  );
};

const getSum = ({ dividends }: DividendsChartGroup) => sumBy(dividends, ({ amount }) => amount);

const styles = RStyleSheet.create({
  frame: { height: 180 },
  header: { marginTop: 12, paddingHorizontal: 16 },
  chart: { flex: 1 },
  // The columns of months are so narrow that their bars would leave the page's margins.
  months: { marginHorizontal: 16 },
});
