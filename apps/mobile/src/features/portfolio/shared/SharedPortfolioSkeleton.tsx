import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';
import { PerformanceChartSkeleton } from '../value/PerformanceChartSkeleton';

/** The placeholder of a shared portfolio's page, with the same layout. */
export const SharedPortfolioSkeleton = () => (
  <View aria-busy style={styles.page}>
    <Skeleton>
      {({ color }) => (
        <View style={styles.header}>
          <View style={[styles.avatar, { backgroundColor: color }]} />
          <SkeletonBar color={color} height={24} width={184} />
          <SkeletonBar color={color} height={12} width={136} />
          <View style={[styles.line, { backgroundColor: color }]} />
          {FIGURES.map((widths) => (
            <View key={widths[0]} style={styles.row}>
              {widths.map((width) => (
                <View key={width} style={styles.figure}>
                  <SkeletonBar color={color} height={12} width={width} />
                  <SkeletonBar color={color} height={14} width={64} />
                </View>
              ))}
            </View>
          ))}
          <View style={[styles.line, { backgroundColor: color }]} />
          <SkeletonBar color={color} height={28} width={168} />
        </View>
      )}
    </Skeleton>
    <PerformanceChartSkeleton />
  </View>
);

/** The widths of the titles, row by row. */
const FIGURES = [
  [120, 72],
  [56, 88],
];

const styles = RStyleSheet.create({
  page: { overflow: 'hidden' },
  header: { gap: 12, padding: 16 },
  avatar: { width: 96, height: 96, borderRadius: 48 },
  line: { height: 1, marginVertical: 6 },
  row: { flexDirection: 'row' },
  figure: { width: '40%', gap: 8, paddingVertical: 4 },
});
