import { createDynamicStyles, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';
import { PerformanceChartSkeleton } from '../value/PerformanceChartSkeleton';

/** The placeholder of a portfolio's page, with the same layout. */
export const PortfolioSkeleton = () => (
  <View aria-busy style={styles.page}>
    <Skeleton>
      {({ color }) => (
        <View style={styles.header}>
          <View style={styles.figure}>
            <SkeletonBar color={color} height={12} width={48} />
            <SkeletonBar color={color} height={28} width={168} />
          </View>
          <View style={[styles.figure, styles.end]}>
            <SkeletonBar color={color} height={12} width={64} />
            <SkeletonBar color={color} height={20} width={96} />
          </View>
        </View>
      )}
    </Skeleton>
    <PerformanceChartSkeleton />
    <Skeleton>
      {({ color }) => (
        <View style={styles.rest}>
          <View style={styles.actions}>
            <View style={[styles.action, { backgroundColor: color }]} />
            <View style={[styles.action, { backgroundColor: color }]} />
          </View>
          <View style={styles.title}>
            <SkeletonBar color={color} height={20} width={104} />
            <SkeletonBar color={color} height={12} width={72} />
          </View>
          {ROWS.map((width) => (
            <View key={width} style={styles.row}>
              <SkeletonBar color={color} height={40} width={40} />
              <View style={[styles.start, styles.name]}>
                <SkeletonBar color={color} height={12} width={width} />
                <SkeletonBar color={color} height={10} width={56} />
              </View>
              <View style={styles.end}>
                <SkeletonBar color={color} height={12} width={88} />
                <SkeletonBar color={color} height={10} width={64} />
              </View>
            </View>
          ))}
        </View>
      )}
    </Skeleton>
  </View>
);

/** The same, with a placeholder for the tabs above it. */
export const PortfoliosSkeleton = () => {
  const { bar } = useStyles();
  return (
    <>
      <Skeleton>
        {({ color }) => (
          <View style={bar}>
            {TABS.map((key) => (
              <SkeletonBar color={color} height={16} key={key} width={72} />
            ))}
          </View>
        )}
      </Skeleton>
      <PortfolioSkeleton />
    </>
  );
};

const TABS = [0, 1, 2, 3];
/** The widths of the names. */
const ROWS = [120, 88, 104, 112];

const between = { flexDirection: 'row', justifyContent: 'space-between' } as const;

const styles = RStyleSheet.create({
  page: { overflow: 'hidden' },
  header: { ...between, height: 76, paddingTop: 16, paddingHorizontal: 16 },
  figure: { justifyContent: 'space-between', paddingTop: 4, paddingBottom: 6 },
  start: { gap: 10 },
  end: { gap: 10, alignItems: 'flex-end' },
  rest: { paddingHorizontal: 16 },
  actions: { flexDirection: 'row', gap: 8, marginTop: 16 },
  action: { flex: 1, height: 48, borderRadius: 4 },
  title: { ...between, alignItems: 'center', height: 62, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 56 },
  name: { flex: 1, marginLeft: 10 },
});

const useStyles = createDynamicStyles(({ palette }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 49,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: palette.switcherBorder,
  },
}));
