import { PERIODS } from '@korvane/instruments';
import { createDynamicStyles } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ChartSkeleton } from '../../components/chart/ChartSkeleton';
import { Skeleton } from '../../ui-kit/Skeleton';
import { InstrumentDetailsHeaderSkeleton } from './InstrumentDetailsHeaderSkeleton';
import { CHART_HEIGHT, PRICE_HEIGHT } from './sizes';

/** As large in each of its parts as what will stand there. */
export const InstrumentDetailsSkeleton = () => {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.title}>
        <Skeleton>
          {() => (
            <View style={styles.row}>
              <View style={[styles.shape, styles.logo]} />
              <View style={styles.words}>
                <View style={[styles.shape, styles.name]} />
                <View style={[styles.shape, styles.ticker]} />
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
      <View style={styles.periods}>
        <Skeleton>
          {() => (
            <View style={[styles.row, styles.apart]}>
              {PERIODS.map((period, index) => (
                <View key={period} style={[styles.shape, index ? styles.period : styles.chosen]} />
              ))}
            </View>
          )}
        </Skeleton>
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  shape: { backgroundColor: palette.skeletonBg, borderRadius: 100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between', height: 32 },
  title: { height: 50, marginHorizontal: 16 },
  logo: { width: 48, height: 48 },
  words: { gap: 8 },
  name: { width: 120, height: 16 },
  ticker: { width: 56, height: 12 },
  price: {
    height: PRICE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 12,
    marginHorizontal: 16,
  },
  chart: { height: CHART_HEIGHT, marginTop: 8 },
  periods: { marginTop: 16, marginHorizontal: 16 },
  chosen: { width: 48, height: 32 },
  period: { width: 40, height: 24 },
}));
