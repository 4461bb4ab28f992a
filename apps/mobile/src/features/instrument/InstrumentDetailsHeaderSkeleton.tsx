import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

/** The placeholder of the price and its returns. */
export const InstrumentDetailsHeaderSkeleton = () => (
  <Skeleton>
    {({ color }) => (
      <View style={styles.row}>
        <SkeletonBar color={color} height={24} width={128} />
        <SkeletonBar color={color} height={24} width={96} />
      </View>
    )}
  </Skeleton>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
