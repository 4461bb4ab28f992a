import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ChartSkeleton } from '../../components/chart/ChartSkeleton';
import { PeriodsSkeleton } from '../../components/chart/PeriodsSkeleton';
import { Skeleton } from '../../ui-kit/Skeleton';
import { SkeletonBar } from '../../ui-kit/SkeletonBar';
import { InstrumentDetailsHeaderSkeleton } from './InstrumentDetailsHeaderSkeleton';
import { CHART_HEIGHT, PRICE_HEIGHT } from './sizes';

/** As large in each of its parts as what will stand there. */
export const InstrumentDetailsSkeleton = () => (
  <View>
    <View style={styles.title}>
      <Skeleton>
        {({ color }) => (
          <View style={styles.row}>
            <SkeletonBar color={color} height={48} width={48} />
            <View style={styles.words}>
              <SkeletonBar color={color} height={16} width={120} />
              <SkeletonBar color={color} height={12} width={56} />
            </View>
          </View>
        )}
      </Skeleton>
    </View>
    <View style={styles.price}>
      <InstrumentDetailsHeaderSkeleton />
    </View>
    <View style={styles.chart}>
      <ChartSkeleton />
    </View>
    <PeriodsSkeleton />
  </View>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { height: 50, marginHorizontal: 16 },
  words: { gap: 8 },
  price: {
    height: PRICE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 12,
    marginHorizontal: 16,
  },
  chart: { height: CHART_HEIGHT, marginTop: 8 },
});
