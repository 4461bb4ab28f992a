import { PERIODS } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';

/** Placeholder of the periods below a chart that is loading; the first one is selected. */
export const PeriodsSkeleton = () => (
  <Skeleton>
    {({ color }) => (
      <View style={styles.periods}>
        {PERIODS.map((period, index) => (
          <SkeletonBar
            color={color}
            height={index ? 24 : 32}
            key={period}
            width={index ? 40 : 48}
          />
        ))}
      </View>
    )}
  </Skeleton>
);

const styles = RStyleSheet.create({
  periods: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 32,
    marginTop: 16,
    marginHorizontal: 16,
  },
});
