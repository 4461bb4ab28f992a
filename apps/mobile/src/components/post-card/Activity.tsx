/*
 * Lays out a post's header, bookmark badge, security, text, attachments and poll inside one
 * pressable area. What appears depends on the activity's type and on whether the post stands in a
 * list, on its own page or inside another post. Attachments come from the `ATTACHMENT_KINDS`
 * table: each entry tests the activity itself, and several can match the same post.
 */
import { isWithPoll } from '@korvane/activities';
import { CustomActivityType } from '@korvane/gql';
import { IS_ANDROID, IS_WEB } from '@korvane/platform';
import { getFullName } from '@korvane/profile';
import { createDynamicStyles, Pressable } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CollapseState } from '../rich-text/CollapsibleText';
import { DeltaContainer } from '../rich-text/DeltaContainer';
import { WriteDescription } from '../rich-text/WriteDescription';
import { ATTACHMENT_KINDS } from './attachment-kinds';
import { Bookmarked } from './Bookmarked';
import { isSystemActivity } from './is-system-activity';
import { PostHeader } from './PostHeader';
import type { PostBodyRecord, PostLook } from './post-types';
import { Security } from './Security';
import { useNavigateToDetails } from './use-navigate-to-details';
import { Votes } from './Votes';

type Props = PostLook & {
  activity: PostBodyRecord;
  /** The code of the post that shares this one. */
  parentCode?: string;
  collapseState?: CollapseState;
  style?: StyleProp<ViewStyle>;
};

/** The contents of a post. A press outside of its links and buttons opens the post. */
export const Activity = ({
  activity,
  collapseState,
  hashtag,
  hideBookmark = false,
  isDetails = false,
  isReCollapseNeed,
  onCollapseChange,
  onPress,
  parentCode,
  search = '',
  style,
}: Props) => {
  const styles = useStyles();
  const { activity_type: type, code, isAuthor } = activity;
  const openDetails = useNavigateToDetails({ code });
  // The caller's `onPress` runs first and adds to the navigation; it doesn't replace it.
  const open = () => {
    onPress?.();
    openDetails();
  };
  // A question shows no security, so its text takes over the top margin of 8 that the security
  // would have had; other texts get 4.
  const isQuestion = type === CustomActivityType.GENERAL_QUESTION;
  // The badge is positioned absolutely, so the contents get a right padding of 15 while it is
  // shown; otherwise they would run further beneath it.
  const isBookmarkShown = activity.bookmarked && !hideBookmark;
  // A post shared inside another one has a `parentCode`, so it stays reachable by keyboard even
  // when `isDetails` is true. With `isDetails` and no `parentCode`, the tab index is -1.
  const isOwnPage = isDetails && !parentCode;
  // The prompt to write a description needs all three: the reader is the author, the activity is a
  // system one, and the description is missing or empty.
  const isUndescribed = isAuthor && isSystemActivity(activity) && !activity.description;
  return (
    <Pressable
      // If this were one accessible element on iOS, screen readers couldn't reach the links in it.
      accessible={IS_ANDROID}
      // On Android, a label would replace the whole text.
      aria-label={IS_WEB ? getFullName(activity.profile ?? {}) : undefined}
      onPress={open}
      role="article"
      style={[styles.body, style]}
      // On its own page, there is nothing to open.
      tabIndex={isOwnPage ? -1 : 0}
    >
      {!isDetails && <PostHeader activity={activity} style={styles.header} />}
      <View style={isBookmarkShown && styles.besideBookmark}>
        {isBookmarkShown && <Bookmarked />}
        {!isQuestion && <Security activity={activity} style={styles.security} />}
        {isUndescribed && <WriteDescription activity={activity} />}
        <View style={isQuestion ? styles.question : styles.description}>
          <DeltaContainer
            activity={activity}
            collapseState={collapseState}
            hashtag={hashtag}
            isDetails={isDetails}
            isReCollapseNeed={isReCollapseNeed}
            onCollapseChange={onCollapseChange}
            parentCode={parentCode}
            search={search}
          />
          {ATTACHMENT_KINDS.map(({ kind, isPresent, Content }) =>
            isPresent(activity) ? <Content activity={activity} key={kind} /> : null,
          )}
        </View>
      </View>
      {isWithPoll(type) && (
        <Votes
          activity={code}
          instruments={activity.securities}
          isAuthor={isAuthor}
          profileVote={activity.profile_vote}
          search={search}
          votes={activity.votes}
        />
      )}
    </Pressable>
  );
};

/**
 * The outline color comes from the palette, so the styles are built from the theme instead of
 * being static.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  body: { outlineColor: palette.focusOutline, outlineOffset: 4, borderRadius: 4 },
  header: { alignItems: 'flex-start' },
  besideBookmark: { paddingRight: 15 },
  security: { marginTop: 8 },
  description: { marginTop: 4 },
  question: { marginTop: 8 },
}));
