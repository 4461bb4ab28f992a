import type { PerformanceTree } from '@korvane/portfolio';
import { ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { InteractablePerformanceChart } from '../../../components/chart/InteractablePerformanceChart';
import { InfoHelper } from '../../../components/InfoHelper';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import { Divider } from '../../../controls/Divider';
import type { PerformanceChartProps } from './performance-chart';

/** Shows how the return has developed day by day. A touch shows the value of one day. */
export const PerformanceLineChart = ({ data, period }: PerformanceChartProps) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [touched, setTouched] = useState<number>();
  const points = toLineChartData(data, period);
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last) return null;
  const shown = touched ?? last.value;
  return (
    <>
      <View style={styles.header}>
        <RelativeReturn size="large" value={shown * 100} />
        <InfoHelper iconColor={palette.iconSecondary} title={t('dashboard:performance_ttwror')}>
          {t('dashboard:performance_ttwror_desc')}
        </InfoHelper>
      </View>
      <InteractablePerformanceChart
        onPointHover={(point) => setTouched(point?.value)}
        period={TimeseriesPeriod.ALLTIME}
        positive={shown >= 0}
        returnType={ReturnType.ABSOLUTE}
        style={styles.chart}
        threshold={first.value}
        timeseries={points}
      />
      <Divider />
    </>
  );
};

const toLineChartData = ({ alltime, byYear }: PerformanceTree, period: string) => {
  const shown = period === TimeseriesPeriod.ALLTIME ? alltime : byYear?.[Number(period)];
  return (shown?.timeseries ?? []).map(({ date, ttwror }) => ({ timestamp: date, value: ttwror }));
};

const styles = RStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 12,
    paddingHorizontal: 16,
  },
  chart: { height: 180 },
});
