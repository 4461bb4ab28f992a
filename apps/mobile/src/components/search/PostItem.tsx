import { IS_IOS } from '@korvane/platform';
import type { FoundActivity } from '@korvane/search';
import { createDynamicStyles, Touchable, useTheme } from '@korvane/ui-kit';
import { PostFooter } from '../post-card/PostFooter';
import { PostHeader } from '../post-card/PostHeader';
import { Security } from '../post-card/Security';
import { DeltaContainer } from '../rich-text/DeltaContainer';

type Props = {
  item: FoundActivity;
  /** The text that was searched for. */
  search: string;
  onPress?: () => void;
  testID?: string;
};

/** A post in a list of search results. */
export const PostItem = ({ item, search, onPress, testID }: Props) => {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <Touchable
      // As one element, screen readers on iOS couldn't reach the button that shows the whole text.
      accessible={!IS_IOS}
      activeOpacity={1}
      onPress={onPress}
      style={styles.card}
      testID={testID}
    >
      <PostHeader activity={item} disableNavigate hideActions />
      <Security activity={item} style={styles.security} />
      <DeltaContainer activity={item} search={search} />
      <PostFooter
        activity={item}
        hideButtons
        reactionStyle={{ reactionContainer: { borderColor: palette.activityReactionBorder } }}
      />
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    marginBottom: 8,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderRadius: 8,
    backgroundColor: palette.backgroundBody,
  },
  security: { marginTop: 8 },
}));
