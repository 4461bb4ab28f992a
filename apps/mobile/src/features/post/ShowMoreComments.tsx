/*
 * Draws a pressable text with a count, and the last piece of the line that connects a comment with
 * its answers. It knows nothing about navigation: the caller chooses the text and what a press
 * does.
 */
import { type TextKey, useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ROOT_AVATAR_SIZE, THREAD_INDICATOR_SIZE } from '../../components/comments/sizes';
import { ThreadIndicator } from '../../components/comments/ThreadIndicator';
import { TEST_IDS } from '../../test-ids';

/**
 * The caller's `style` goes to the text alone, so indenting the link doesn't move the line beside
 * it.
 */
type Props = Pick<TypographyProps, 'style'> & {
  count: number;
  /** The key of a text with a count. */
  text: TextKey;
  onPress: () => void;
};

/** A link to the answers to a comment, at the end of the connecting line. */
export const ShowMoreComments = ({ count, onPress, style, text }: Props) => {
  const { t } = useTranslation();
  return (
    <View>
      <Typography.Headline
        accessibilityRole="link"
        color="link"
        numberOfLines={1}
        onPress={onPress}
        size="small"
        style={style}
        testID={TEST_IDS.COMMENT.SHOW_ANSWER_LINK}
      >
        {t(text, { count })}
      </Typography.Headline>
      <ThreadIndicator isLast style={styles.line} />
    </View>
  );
};

/**
 * The line starts at the middle of the avatar's width and then moves back by half the indicator's
 * size, which centres it below the avatar.
 */
const styles = RStyleSheet.create({
  line: {
    left: ROOT_AVATAR_SIZE / 2,
    transform: [{ translateX: px2dp(-THREAD_INDICATOR_SIZE / 2) }],
  },
});
