import type { FullCommentFragment } from '@korvane/activities';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { Avatar } from '../../ui-kit/Avatar';
import { MovingView } from '../../ui-kit/MovingView';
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
  /** The post's, where a list keeps how its texts are shown. */
  code?: string;
  /** While it is set, a text that was opened closes. */
  isReCollapseNeed?: boolean;
  isHighlighted?: boolean;
  /** Of the page that the comment is shown on. */
  hashtag?: string;
  /** Below a post in a list. */
  isFeed?: boolean;
  /** On the page of its thread. */
  isThread?: boolean;
  /** The comment that began the thread, of a reply. */
  rootParent?: number;
  /** Whether the signed-in person has written the post. */
  isActivityOwner?: boolean;
  onEdit?: (comment: FullCommentFragment) => void;
  onAnswer?: (comment: FullCommentFragment) => void;
};

type Props = CommentProps & {
  avatarProps: Pick<ComponentProps<typeof Avatar>, 'size' | 'style'>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** What the screen's width holds besides the text. */
  contentPadding: number;
  /** Drawn around the avatar. */
  children?: ReactNode;
};

/** A comment as it was written, with its author and what others made of it. */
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
  // The name beside it leads there, too, and is read out.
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

/** A highlight, which threads alone have, goes softly. Elsewhere a new theme comes at once. */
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
  // Words in grey can still be read on it.
  highlighted: { backgroundColor: applyAlpha(palette.commentHighlightBackground, 0.4) },
}));
