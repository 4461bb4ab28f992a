import type { FullCommentFragment } from '@korvane/activities';
import { IS_WEB } from '@korvane/platform';
import { getFullName } from '@korvane/profile';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Avatar } from '../../controls/Avatar';
import { MovingView } from '../../controls/MovingView';
import { TEST_IDS } from '../../test-ids';
import { useGoToProfile } from '../people/use-go-to-profile';
import { useNavigateToDetails } from '../post-card/use-navigate-to-details';
import type { KeptCollapse } from '../rich-text/CollapsibleText';
import { CLIPPING_LIMITS } from '../rich-text/collapse';
import { MentionableTextContainer } from '../rich-text/MentionableTextContainer';
import { CommentFooter } from './CommentFooter';
import { CommentHeader } from './CommentHeader';
import { COMMENT_CONTAINER_PADDING } from './sizes';

export type CommentProps = Partial<KeptCollapse> & {
  comment: FullCommentFragment;
  /** The code of the post. Set if a list keeps the state of the texts. */
  code?: string;
  /** Collapses an expanded text while it is true. */
  isReCollapseNeed?: boolean;
  isHighlighted?: boolean;
  /** The hashtag on whose page the comment is shown. */
  hashtag?: string;
  /** Whether it is shown below a post in a list. */
  isFeed?: boolean;
  /** Whether it is shown on the page of its thread. */
  isThread?: boolean;
  /** For an answer, the ID of the thread's first comment. */
  rootParent?: number;
  /** Whether the signed-in member is the author of the post. */
  isActivityOwner?: boolean;
  onEdit?: (comment: FullCommentFragment) => void;
  onAnswer?: (comment: FullCommentFragment) => void;
};

type Props = CommentProps & {
  avatarProps: Pick<ComponentProps<typeof Avatar>, 'size' | 'style'>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The part of the screen's width that isn't available for the text. */
  contentPadding: number;
  /** Rendered beside the avatar and the text, such as the thread's line. */
  children?: ReactNode;
};

/** A comment with its author and reactions. */
export const Comment = ({
  avatarProps,
  children,
  comment,
  isActivityOwner,
  isFeed = false,
  isHighlighted = false,
  isThread = false,
  onAnswer,
  onEdit,
  rootParent,
  wrapperStyle,
  ...text
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { deleted, message, profile } = comment;
  return (
    <View
      renderToHardwareTextureAndroid
      // On Android, a label would replace the whole text.
      aria-label={IS_WEB && profile ? getFullName(profile) : undefined}
      role="article"
      style={[styles.row, Boolean(deleted) && styles.deleted, wrapperStyle]}
    >
      <Author {...avatarProps} profile={profile} />
      <View style={[styles.column, !profile && styles.authorless]}>
        <MovingView
          style={[styles.bubble, isHighlighted && styles.highlighted, isThread && FADING]}
        >
          <CommentHeader
            comment={comment}
            isActivityOwner={isActivityOwner}
            onEdit={onEdit}
            rootParent={rootParent}
          />
          {(deleted || !message) && (
            <Typography color="secondary" size="medium" testID={TEST_IDS.POST.COMMENT_DELETED}>
              {t('community_deprecated:comment_was_deleted')}
            </Typography>
          )}
          {Boolean(message) && <Message {...text} comment={comment} isFeed={isFeed} />}
        </MovingView>
        {profile && (
          <CommentFooter
            comment={comment}
            isFeed={isFeed}
            isThread={isThread}
            onAnswer={onAnswer}
          />
        )}
      </View>
      {children}
    </View>
  );
};

const Author = ({
  profile,
  ...look
}: Props['avatarProps'] & Pick<FullCommentFragment, 'profile'>) => {
  const goToProfile = useGoToProfile(profile?.username);
  const avatar = <Avatar {...look} source={getProfileSmallAvatar(profile?.thumbnail)} />;
  // Hidden from screen readers, because the name is a link to the same profile.
  return profile ? (
    <Touchable aria-hidden focusable={false} onPress={goToProfile}>
      {avatar}
    </Touchable>
  ) : (
    avatar
  );
};

type MessageProps = Pick<Props, 'comment' | 'code' | 'contentPadding' | 'hashtag'> &
  Pick<Props, 'collapseState' | 'isReCollapseNeed' | 'onCollapseChange'> & { isFeed: boolean };

const Message = ({ code = '', comment, isFeed, isReCollapseNeed, ...text }: MessageProps) => {
  const { activity, id, message, translated } = comment;
  const openDetails = useNavigateToDetails({ code: activity, commentId: id });
  return (
    <View testID={TEST_IDS.POST.COMMENT_TEXT}>
      <MentionableTextContainer
        {...text}
        code={code}
        description={message}
        id={id}
        isReCollapseNeed={Boolean(isReCollapseNeed)}
        numberOfLines={isFeed ? CLIPPING_LIMITS.COMMENT : CLIPPING_LIMITS.DETAIL_PAGE_COMMENT}
        onPress={isFeed ? openDetails : undefined}
        translated={translated}
      />
    </View>
  );
};

/** Fades out the highlight of a thread. Elsewhere, it would only delay a change of the theme. */
const FADING = { transitionProperty: 'backgroundColor', transitionDuration: 1500 } as const;

const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row' },
  deleted: { paddingBottom: 8 },
  column: { flex: 1 },
  authorless: { paddingBottom: 10 },
  bubble: {
    padding: COMMENT_CONTAINER_PADDING,
    borderRadius: 6,
    backgroundColor: palette.commentMessageBackground,
  },
  // Transparent, so that grey text stays readable.
  highlighted: { backgroundColor: applyAlpha(palette.commentHighlightBackground, 0.4) },
}));
