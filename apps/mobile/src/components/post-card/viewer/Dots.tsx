import { DARK_UI_KIT_PALETTE, Pressable, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = { count: number; index: number; onPress: (index: number) => void };

/** A dot for each picture. A click on one shows its picture. */
export const Dots = ({ count, index, onPress }: Props) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: count }, (_, place) => (
      <Pressable
        hitSlop={8}
        // biome-ignore lint/suspicious/noArrayIndexKey: dots differ only in their index
        key={place}
        onPress={() => onPress(place)}
        style={[styles.dot, place === index && styles.active]}
        tabIndex={-1}
      />
    ))}
  </View>
);

// The background is dark in both themes.
const { paginationDotBg, paginationDotBgActive } = DARK_UI_KIT_PALETTE;

const styles = RStyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: 50,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    columnGap: 8,
    pointerEvents: 'box-none',
  },
  dot: { width: 10, height: 10, borderRadius: 10, backgroundColor: paginationDotBg },
  active: { backgroundColor: paginationDotBgActive },
});
