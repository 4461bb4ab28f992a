import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';

const TABS = [1, 2, 3, 4];
/** In percent of the space above the middle line. Each bar is mirrored below it. */
const BARS = [30, 55, 40, 70, 50, 85, 60, 95, 45, 75, 65, 80] as const;
const LABELS = [1, 2, 3, 4, 5, 6];
const ROWS = [96, 112, 80, 104, 88, 112, 72] as const;

/** The placeholder of the screen, with the same layout. */
export const PerformanceSkeleton = () => (
  <View style={styles.page}>
    <Skeleton speed={0}>
      {({ color }) => (
        <>
          <View style={styles.tabs}>
            {TABS.map((tab) => (
              <SkeletonBar key={tab} color={color} height={16} width={48} />
            ))}
          </View>
          <View style={styles.average}>
            <SkeletonBar color={color} height={8} width={63} />
          </View>
          <View style={styles.bars}>
            {BARS.map((height) => (
              <View
                key={height}
                style={[styles.bar, { height: `${height}%`, backgroundColor: color }]}
              />
            ))}
          </View>
          <View style={styles.labels}>
            {LABELS.map((label) => (
              <SkeletonBar key={label} color={color} height={8} width={28} />
            ))}
          </View>
          {ROWS.map((width, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change.
            <View key={row} style={styles.row}>
              <SkeletonBar color={color} height={10} width={width} />
              <SkeletonBar color={color} height={10} width={64} />
            </View>
          ))}
        </>
      )}
    </Skeleton>
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, opacity: 0.4 },
  tabs: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 48 },
  average: { alignItems: 'flex-end', marginTop: 16 },
  bars: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 110, marginTop: 8 },
  bar: { flex: 1 },
  labels: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 8, marginBottom: 32 },
  row: { flexDirection: 'row', justifyContent: 'space-between', height: 36 },
});
