/*
 * Draws grey rows in the shape of a profile list: a picture, two lines of text and a button. The
 * skeleton wrapper hands its color to a render function, which uses it for all the shapes.
 */
import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import { range } from 'es-toolkit/math';
import { ScrollView, View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

/**
 * The numbers 0 to 7 serve as keys, which is enough because the rows never change order.
 */
const ROWS = range(8);

/** Placeholder of a list of profiles that is loading. */
export const ProfileListSkeleton = () => (
  <ScrollView aria-busy showsVerticalScrollIndicator={false}>
    <Skeleton>
      {({ color }) =>
        ROWS.map((row) => (
          <View key={row} style={styles.row}>
            <SkeletonBar color={color} height={40} width={40} />
            <View style={styles.names}>
              <SkeletonBar color={color} height={12} width={130} />
              <SkeletonBar color={color} height={12} width={54} />
            </View>
            <View style={[styles.button, { backgroundColor: color }]} />
          </View>
        ))
      }
    </Skeleton>
  </ScrollView>
);

/**
 * The names take up all the free width, which pushes the button's shape to the right edge.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 63, paddingHorizontal: 16 },
  names: { flex: 1, gap: 2, marginLeft: 8 },
  button: { width: 72, height: 32, borderRadius: px2dp(6) },
});
