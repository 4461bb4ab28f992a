/*
 * Draws the panel that stands in for a comment whose author is blocked, with one button to reveal
 * the comment and one to block the author permanently. Revealing is left to the caller through
 * `handleShow`, while the permanent block comes from `useRelations`. The panel replaces the whole
 * comment, including its avatar and thread indicator, so it has to draw its own piece of the
 * thread's line.
 */
import { type RelatedProfile, useRelations } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { CircleSlashedOutlined } from '@korvane/ui-kit/icons/CircleSlashedOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import { View } from 'react-native';
import { NESTED_MARGIN, ROOT_AVATAR_SIZE, THREAD_INDICATOR_SIZE } from './sizes';

type Props = {
  profile: RelatedProfile;
  handleShow: () => void;
  isNested?: boolean;
  /** Whether the thread's line continues below. */
  withLine?: boolean;
};

/** Covers the comment of a blocked member. */
export const BlockingOverlay = ({
  profile,
  handleShow,
  isNested = false,
  withLine = false,
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // The handler goes to the second button, and the element has to stay in the tree below, or
  // whatever the hook wants to show would never appear.
  const { confirmHardBlock, onHardBlock } = useRelations(profile);
  return (
    <View style={[styles.veil, isNested && styles.nested]}>
      <Typography size="medium">{t('relations:blocked_comment_info')}</Typography>
      <View style={styles.buttons}>
        <Button
          color="link"
          iconStart={<EyeOutlined />}
          onPress={handleShow}
          size="small"
          type="plaintext"
        >
          {t('community_deprecated:view_comment')}
        </Button>
        <Button
          color="link"
          iconStart={<CircleSlashedOutlined />}
          onPress={onHardBlock}
          size="small"
          type="plaintext"
        >
          {t('relations:block_permanently')}
        </Button>
      </View>
      {withLine && <View style={styles.line} />}
      {confirmHardBlock}
    </View>
  );
};

/**
 * `line` is positioned absolutely and reaches 4 beyond the veil at the top and bottom. That equals
 * the veil's `marginVertical`, so the margins leave no gap in the thread's line.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  veil: {
    gap: 8,
    marginVertical: 4,
    padding: 12,
    borderRadius: 6,
    backgroundColor: palette.commentBlockingOverlayBackground,
  },
  nested: { marginLeft: NESTED_MARGIN },
  line: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    left: 2.6 - ROOT_AVATAR_SIZE,
    width: THREAD_INDICATOR_SIZE,
    backgroundColor: palette.commentMessageBackground,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
}));
