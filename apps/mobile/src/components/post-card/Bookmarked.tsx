/*
 * Draws a round badge with a bookmark icon in the top right corner of its parent.
 */
import { createDynamicStyles } from '@korvane/ui-kit';
import { BookmarkFilled } from '@korvane/ui-kit/icons/BookmarkFilled';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';

/** Marks a post that the reader has bookmarked. */
export const Bookmarked = () => {
  const styles = useStyles();
  return (
    <View style={styles.badge} testID={TEST_IDS.POST.BOOKMARKED}>
      <SvgContainer size={16}>
        <BookmarkFilled />
      </SvgContainer>
    </View>
  );
};

/**
 * The badge spans from 19 inside the parent's right edge to 5 outside. `zIndex` keeps it above
 * contents that are rendered after it.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  badge: {
    position: 'absolute',
    top: 0,
    right: -5,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 24,
    backgroundColor: palette.activityBookmarkedBackground,
  },
}));
