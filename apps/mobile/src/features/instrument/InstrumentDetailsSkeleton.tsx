import { BASE_INSTRUMENT } from '@korvane/instruments';
import { useFragment } from '@korvane/query';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { COMPARE_HEIGHT } from '../../components/CompareButton';
import { ChartSkeleton } from '../../components/chart/ChartSkeleton';
import { PeriodsSkeleton } from '../../components/chart/PeriodsSkeleton';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';
import { useIsCovered } from '../../navigation/linked-screen';
import { InstrumentDetailsHeaderSkeleton } from './InstrumentDetailsHeaderSkeleton';
import { getTitle, SecurityTitle } from './SecurityTitle';
import { SimulatedPrices } from './SimulatedPrices';
import { ACTIONS_HEIGHT, useChartHeight, usePriceHeight } from './sizes';
import { TabsSkeleton } from './TabsSkeleton';

/**
 * The placeholder of the page, with the same layout. If the instrument is cached from a list, its
 * name is shown.
 */
export const InstrumentDetailsSkeleton = ({ symbol }: { symbol: string }) =>
  useIsCovered() ? <View aria-busy /> : <PageSkeleton symbol={symbol} />;

const PageSkeleton = ({ symbol }: { symbol: string }) => (
  <View aria-busy>
    <Title symbol={symbol} />
    <View style={[styles.price, { height: usePriceHeight() }]}>
      <InstrumentDetailsHeaderSkeleton />
    </View>
    <View style={[styles.chart, { height: useChartHeight() }]}>
      <ChartSkeleton />
    </View>
    <View style={{ height: COMPARE_HEIGHT }} />
    <PeriodsSkeleton />
    <SimulatedPrices />
    <View style={styles.actions}>
      <Skeleton>
        {({ color }) => (
          <View style={styles.buttons}>
            {['watchlist', 'transaction'].map((key) => (
              <View key={key} style={[styles.button, { backgroundColor: color }]} />
            ))}
          </View>
        )}
      </Skeleton>
    </View>
    <TabsSkeleton />
  </View>
);

const Title = ({ symbol }: { symbol: string }) => {
  const { data: known } = useFragment({
    from: { __typename: 'Instrument', symbol },
    fragment: BASE_INSTRUMENT,
  });
  if (known) return <SecurityTitle {...getTitle(known)} />;
  return (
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
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { height: 50, marginHorizontal: 16 },
  words: { gap: 8 },
  price: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 12,
    marginHorizontal: 16,
  },
  chart: { marginTop: 8 },
  actions: { height: ACTIONS_HEIGHT, marginTop: 24, marginBottom: 14, marginHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, height: ACTIONS_HEIGHT, borderRadius: 4 },
});
