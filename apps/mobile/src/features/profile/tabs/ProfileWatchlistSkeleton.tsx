/*
 * Draws eleven placeholder rows, which both the portfolio tab and the watchlist tab show while
 * they load. Skeleton hands a colour to its render function, which passes it on to the bars of
 * each row.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';

/**
 * The indices double as React keys, which works because the rows are never reordered.
 */
const ROWS = Array.from({ length: 11 }, (_, index) => index);

/** The outline of a list of instruments while it loads. */
export const ProfileWatchlistSkeleton = () => (
  <View aria-busy>
    <Skeleton>
      {({ color }) =>
        ROWS.map((key) => (
          <View key={key} style={styles.row}>
            <SkeletonBar color={color} height={48} width={48} />
            <View style={styles.names}>
              <SkeletonBar color={color} height={16} width={50} />
              <SkeletonBar color={color} height={16} width={50} />
            </View>
            <View style={styles.figures}>
              <SkeletonBar color={color} height={16} width={80} />
              <SkeletonBar color={color} height={16} width={50} />
            </View>
          </View>
        ))
      }
    </Skeleton>
  </View>
);

/**
 * With the fixed row height of 80, the whole outline is 11 × 80 = 880 high.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 80, gap: 12, paddingHorizontal: 16 },
  names: { flex: 1, gap: 4 },
  figures: { alignItems: 'flex-end', gap: 4 },
});
