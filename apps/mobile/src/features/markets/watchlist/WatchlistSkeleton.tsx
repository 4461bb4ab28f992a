/*
 * Draws rows of bars in the shape of the watchlist: a square, two bars for names and two for
 * figures. `Skeleton` hands its colour to a function, so all bars of all rows share it.
 */
import { RStyleSheet, useRowHeight } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';
import { WATCHLIST_ROW_HEIGHT } from './sizes';

/**
 * The rows never change their order, so the index is a sufficient key.
 */
const ROWS = Array.from({ length: 9 }, (_, index) => index);

/** The placeholder of the list, with the same layout. */
export const WatchlistSkeleton = () => {
  // The height comes from a hook, so it is added to the row while rendering and can't be part of
  // the static styles.
  const height = useRowHeight(WATCHLIST_ROW_HEIGHT);
  return (
    <View aria-busy style={styles.list}>
      <Skeleton>
        {({ color }) =>
          ROWS.map((key) => (
            <View key={key} style={[styles.row, { height }]}>
              <SkeletonBar color={color} height={40} width={40} />
              <View style={styles.names}>
                <SkeletonBar color={color} height={12} width={80} />
                <SkeletonBar color={color} height={12} width={56} />
              </View>
              <View style={styles.figures}>
                <SkeletonBar color={color} height={12} width={56} />
                <SkeletonBar color={color} height={12} width={80} />
              </View>
            </View>
          ))
        }
      </Skeleton>
    </View>
  );
};

/**
 * Rows that don't fit are cut off by `overflow`, so nine can be drawn on a small screen too.
 */
const styles = RStyleSheet.create({
  list: { flex: 1, marginTop: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  names: { flex: 1, gap: 3 },
  figures: { alignItems: 'flex-end', gap: 3 },
});
