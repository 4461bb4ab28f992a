/*
 * Covers its parent tile with a dark layer and centres a count such as "+3" on it.
 */
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { View } from 'react-native';

/** The number of hidden pictures, shown above the last tile. */
export const AttachmentsOverlay = ({ count }: { count: number }) => {
  // Joined into one string, so that the sign and the number form a single text.
  const text = `+${count}`;
  return (
    <View style={styles.cover}>
      <Typography.Headline size="medium" style={styles.text}>
        {text}
      </Typography.Headline>
    </View>
  );
};

/**
 * The four zero offsets stretch the cover over the tile.
 */
const styles = RStyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: applyAlpha(CoreColor.BLACK, 0.7),
  },
  text: { color: CoreColor.WHITE },
});
