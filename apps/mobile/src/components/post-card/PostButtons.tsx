/*
 * Renders a divider and a row with the reaction control, the comment button and the share button.
 * Reacting and commenting concern the post itself, while sharing concerns the post inside it if
 * there is one. What the comment button does depends on whether the reader is already on the
 * post's own page.
 */
import type { ActivityFragment } from '@korvane/activities';
import { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { MessageOutlined } from '@korvane/ui-kit/icons/MessageOutlined';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { EVENTS } from '@korvane/utils';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '../../controls/Divider';
import { TEST_IDS } from '../../test-ids';
import { useCommentFormContext } from '../comments/comment-form-context';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { ReactionContainer } from '../reactions/ReactionContainer';
import { useActivityShare } from '../share/entity-shares';
import { useNavigateToDetails } from './use-navigate-to-details';

type Props = {
  activity: ActivityFragment;
  isDetails?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The buttons to react, comment and share. */
export const PostButtons = ({ activity, isDetails = false, style }: Props) => {
  const { t } = useTranslation();
  const { code, profile, reposted } = activity;
  const { inputRef } = useCommentFormContext();
  // Asks for focus on arrival, unlike the link on the comment count in `PostFooter`, because the
  // reader pressed the button in order to write.
  const openDetails = useNavigateToDetails({ code, autoFocus: true });
  // On the post's own page the input comes from the surrounding comment form context, so
  // navigating would be pointless. If no input is mounted at that moment, the optional call does
  // nothing. The permission hook wraps both cases.
  const comment = useAuthPermission(() => (isDetails ? inputRef.current?.focus() : openDetails()));
  // Sharing a repost passes on the original: a repost with code A of a post with code B yields B,
  // and a plain post A yields A.
  const sharedCode = reposted?.code || code;
  // The event carries the same code as the share itself, so the two must keep using `sharedCode`.
  const share = useActivityShare({
    analytics: { event: EVENTS.ACTIVITY_SHARED, payload: { code: sharedCode } },
  });
  return (
    <View style={style}>
      <Divider size={Divider.SIZES.SMALL} />
      <View style={styles.row}>
        <ReactionContainer
          contentType={CommunityEntity.ACTIVITY}
          entity={activity}
          size="medium"
          textStyle={styles.label}
        />
        <Button
          color="secondary"
          iconStart={<MessageOutlined />}
          onPress={comment}
          testID={TEST_IDS.ACTIVITY.COMMENT_CTA}
          textStyle={styles.label}
          type="plaintext"
        >
          {t('shared:activity_comment_button')}
        </Button>
        <Button
          color="secondary"
          iconStart={<ShareOutlined />}
          onPress={() => share({ entityCode: sharedCode, profile })}
          testID={TEST_IDS.ACTIVITY.SHARE_CTA}
          textStyle={styles.label}
          textTransform="capitalize"
          type="plaintext"
        >
          {t('referral:share')}
        </Button>
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  label: { fontSize: 13 },
});
