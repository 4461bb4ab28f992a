import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../ui-kit/Skeleton';
import { SkeletonBar } from '../../ui-kit/SkeletonBar';

/** The place of a return until everything has come that it is made of. */
export const ValueSkeleton = () => (
  <View style={styles.place}>
    <Skeleton>{({ color }) => <SkeletonBar color={color} height={20} width={96} />}</Skeleton>
  </View>
);

const styles = RStyleSheet.create({ place: { height: 20 } });
