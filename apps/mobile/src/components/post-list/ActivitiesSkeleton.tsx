import { px2dp } from '@korvane/ui-kit';
import { ScrollView, View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { ActivitySkeleton } from './ActivitySkeleton';

/** The outline of two posts while the first page loads. */
export const ActivitiesSkeleton = ({ marginTop = 0 }: { marginTop?: number }) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <Skeleton>
      {({ color }) => (
        <View style={{ marginTop: px2dp(marginTop) }}>
          <ActivitySkeleton color={color} />
          <ActivitySkeleton color={color} />
        </View>
      )}
    </Skeleton>
  </ScrollView>
);
