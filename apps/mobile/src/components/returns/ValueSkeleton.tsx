import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

/** Placeholder of a return that is loading. */
export const ValueSkeleton = () => (
  <View style={styles.place}>
    <Skeleton>{({ color }) => <SkeletonBar color={color} height={20} width={96} />}</Skeleton>
  </View>
);

const styles = RStyleSheet.create({ place: { height: 20 } });
