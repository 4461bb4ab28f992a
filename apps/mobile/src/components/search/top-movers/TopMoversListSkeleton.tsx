/*
 * Draws grey-box cards in the layout of `TopMoversListItem`, so that little moves once the real
 * ones replace them.
 */
import { createDynamicStyles } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Skeleton } from '../../../controls/Skeleton';
import { SkeletonBar } from '../../../controls/SkeletonBar';

/**
 * Three cards of 120 with their gaps and padding take 408, about the width of a phone.
 */
const CARDS = [0, 1, 2];

export const TopMoversListSkeleton = () => {
  const styles = useStyles();
  return (
    <Skeleton>
      {({ color }) => (
        <View style={styles.cards}>
          {CARDS.map((card) => (
            <View key={card} style={[styles.card, { borderColor: color }]}>
              <SkeletonBar color={color} height={40} width={40} />
              <View style={styles.name}>
                <SkeletonBar color={color} height={12} width={70} />
                <SkeletonBar color={color} height={12} width={40} />
              </View>
              <SkeletonBar color={color} height={12} width={40} />
            </View>
          ))}
        </View>
      )}
    </Skeleton>
  );
};

/**
 * Inside the border and padding 132 remain. `name` stretches over the 56 left by the other bars
 * and its margin, which pushes the last bar to the bottom, where the return will be.
 */
const useStyles = createDynamicStyles(() => ({
  cards: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  card: { width: 120, height: 164, flexShrink: 0, borderRadius: 6, borderWidth: 1, padding: 15 },
  name: { flex: 1, gap: 6, marginTop: 24 },
}));
