import { PERIODS_OPTIONS } from '@korvane/instruments';
import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ChartSkeleton } from '../../../components/chart/ChartSkeleton';
import { TEST_IDS } from '../../../test-ids';
import { Skeleton } from '../../../ui-kit/Skeleton';
import { Bar } from './Bar';

/** As large as the chart with its periods. */
export const PerformanceChartSkeleton = () => (
  <View testID={TEST_IDS.PORTFOLIO_SCREEN.CHART_SKELETON}>
    <View style={CHART}>
      <ChartSkeleton />
    </View>
    <Skeleton>
      {({ color }) => (
        <View style={styles.periods}>
          {PERIODS_OPTIONS.map(({ value }, index) => (
            <Bar color={color} height={index ? 24 : 32} key={value} width={index ? 40 : 48} />
          ))}
        </View>
      )}
    </Skeleton>
  </View>
);

/** The place of the chart itself. */
export const CHART = { height: px2dp(250) };

const styles = RStyleSheet.create({
  periods: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 32,
    marginTop: 16,
    marginHorizontal: 16,
  },
});
