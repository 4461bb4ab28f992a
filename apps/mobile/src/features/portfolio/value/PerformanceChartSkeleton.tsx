import { usePortfolioContext } from '@korvane/portfolio';
import { px2dp } from '@korvane/ui-kit';
import { View } from 'react-native';
import { COMPARE_HEIGHT } from '../../../components/CompareButton';
import { ChartSkeleton } from '../../../components/chart/ChartSkeleton';
import { PeriodsSkeleton } from '../../../components/chart/PeriodsSkeleton';
import { TEST_IDS } from '../../../test-ids';

/** As large as the chart with its periods. */
export const PerformanceChartSkeleton = () => {
  const { shared } = usePortfolioContext();
  return (
    <View testID={TEST_IDS.PORTFOLIO_SCREEN.CHART_SKELETON}>
      <View style={CHART}>
        <ChartSkeleton />
      </View>
      {!shared && <View style={{ height: COMPARE_HEIGHT }} />}
      <PeriodsSkeleton />
    </View>
  );
};

/** The size of the chart itself. */
export const CHART = { height: px2dp(250) };
