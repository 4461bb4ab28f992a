import { RStyleSheet } from '@korvane/ui-kit';
import { range } from 'es-toolkit/math';
import { View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

const ROWS = range(8);

/** Placeholder of a list of instruments that is loading. */
export const InstrumentsSkeleton = () => (
  <Skeleton>
    {({ color }) =>
      ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <SkeletonBar color={color} height={40} width={40} />
          <View style={styles.text}>
            <SkeletonBar color={color} height={12} width={130} />
            <SkeletonBar color={color} height={12} width={74} />
          </View>
        </View>
      ))
    }
  </Skeleton>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, height: 64 },
  text: { gap: 4 },
});
