import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

/** The placeholder of the tabs and their first content. */
export const TabsSkeleton = () => (
  <Skeleton>
    {({ color }) => (
      <>
        <View style={styles.tabs}>
          {[100, 64, 72].map((width) => (
            <SkeletonBar color={color} height={20} key={width} width={width} />
          ))}
        </View>
        <View style={styles.tab}>
          <SkeletonBar color={color} height={24} width={136} />
          {[335, 310, 220].map((width) => (
            <SkeletonBar color={color} height={12} key={width} width={width} />
          ))}
        </View>
      </>
    )}
  </Skeleton>
);

const styles = RStyleSheet.create({
  tabs: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 49, marginHorizontal: 16 },
  tab: { gap: 12, marginTop: 16, marginHorizontal: 16 },
});
