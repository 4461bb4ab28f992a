import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';

/** The heights of the bars, in percent of the chart. */
const BARS = [40, 50, 60, 70, 80, 90] as const;
const TABS = [1, 2, 3, 4, 5];
const ROWS = [96, 80, 112, 72, 104, 88, 64];

/** The placeholder of the screen, with the same layout. */
export const PortfolioDividendsSkeleton = () => (
  <View aria-busy style={styles.page}>
    <Skeleton>
      {({ color }) => (
        <>
          <View style={styles.tabs}>
            {TABS.map((tab) => (
              <SkeletonBar key={tab} color={color} height={16} width={60} />
            ))}
          </View>
          <View style={styles.average}>
            <SkeletonBar color={color} height={8} width={63} />
          </View>
          <View style={styles.chart}>
            {BARS.map((height) => (
              <View key={height} style={styles.slot}>
                <View style={[styles.bar, { height: `${height}%`, backgroundColor: color }]} />
                <SkeletonBar color={color} height={8} width={28} />
              </View>
            ))}
          </View>
          {ROWS.map((width) => (
            <View key={width} style={styles.row}>
              <SkeletonBar color={color} height={10} width={10} />
              <SkeletonBar color={color} height={32} width={32} />
              <View style={styles.name}>
                <SkeletonBar color={color} height={10} width={width} />
              </View>
              <SkeletonBar color={color} height={10} width={48} />
            </View>
          ))}
        </>
      )}
    </Skeleton>
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, overflow: 'hidden', paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', gap: 16, height: 48, alignItems: 'center' },
  average: { alignItems: 'flex-end', marginTop: 16 },
  chart: { flexDirection: 'row', height: 140, marginTop: 8, marginBottom: 48 },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  bar: { width: 24 },
  row: { flexDirection: 'row', alignItems: 'center', height: 58, gap: 10 },
  name: { flex: 1 },
});
