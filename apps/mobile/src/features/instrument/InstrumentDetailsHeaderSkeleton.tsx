import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../ui-kit/Skeleton';

/** Stands for the price and its returns. */
export const InstrumentDetailsHeaderSkeleton = () => (
  <Skeleton>
    {({ color }) => (
      <View style={styles.row}>
        <View style={[styles.price, { backgroundColor: color }]} />
        <View style={[styles.returns, { backgroundColor: color }]} />
      </View>
    )}
  </Skeleton>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  price: { width: 128, height: 24, borderRadius: 12 },
  returns: { width: 96, height: 24, borderRadius: 12 },
});
