/*
 * Decides whether a comment is shown, covered by an overlay or left out, based on the reader's
 * relation to its author and on a flag in the comment itself. A comment that is shown gets an
 * error boundary, so a failure while rendering it doesn't take the rest of the list down. Inside,
 * the frame picks the avatar, the margins and the thread indicator for a first comment or an
 * answer, and feeds its measured height back to the indicator.
 */
import { disableLightBlock } from '@korvane/activities';
import { RelationsTypes, useRelation } from '@korvane/profile';
import { useQueryClientCache } from '@korvane/query';
import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useLayout } from '../../controls/use-layout';
import { ErrorBoundary } from '../../navigation/ErrorBoundary';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { EmptyComponent } from '../EmptyComponent';
import { BlockingOverlay } from './BlockingOverlay';
import { Comment, type CommentProps } from './Comment';
import {
  AVATAR_MARGIN_RIGHT,
  getCommentContainerOffset,
  NESTED_AVATAR_MARGIN_RIGHT,
  NESTED_AVATAR_SIZE,
  NESTED_MARGIN,
  ROOT_AVATAR_SIZE,
} from './sizes';
import { ThreadIndicator } from './ThreadIndicator';

export type CommentContainerProps = CommentProps & {
  /** Whether it is an answer on the page of its thread. */
  isNested?: boolean;
  withThreadIndicator?: boolean;
  /** Whether the thread's line ends here. */
  isLast?: boolean;
  isActivityPinned?: boolean;
};

/**
 * Hooks can't be skipped, so a comment without a profile still needs an ID to look up. The overlay
 * also checks `profile`, so it isn't shown for this placeholder.
 */
const NO_PROFILE_ID = -1;

/** A comment. If its author is blocked, it is covered or hidden. */
export const CommentContainer = (props: CommentContainerProps) => {
  const { comment, isLast, isNested, withThreadIndicator } = props;
  const { id, lightBlockDisabled, profile } = comment;
  const cache = useQueryClientCache();
  const blocked = useRelation(profile?.id ?? NO_PROFILE_ID, RelationsTypes.RELATION_BLOCKED);

  if (!lightBlockDisabled && blocked?.id && profile) {
    // The animation is requested before the cache changes, because it has to be set up by the time
    // the new layout is calculated.
    const show = () => {
      runListLinearLayoutAnimation();
      disableLightBlock(cache, id);
    };
    // The line is needed only between answers: for three answers with an indicator, the first two
    // get it and the last doesn't.
    return (
      <BlockingOverlay
        handleShow={show}
        isNested={isNested}
        profile={profile}
        withLine={isNested && withThreadIndicator && !isLast}
      />
    );
  }
  if (blocked?.is_hard) return null;
  return (
    <ErrorBoundary
      ErrorFallback={EmptyComponent}
      extraParams={{ comment_id: id, comment_profile: profile?.username }}
    >
      <Framed {...props} />
    </ErrorBoundary>
  );
};

/**
 * Takes out the props that concern the frame and passes the rest to `Comment`.
 */
const Framed = ({
  isActivityPinned,
  isLast,
  isNested = false,
  withThreadIndicator = false,
  ...props
}: CommentContainerProps) => {
  // Only the height matters here, so changes of position or width are ignored. The indicator is
  // positioned absolutely, so its length can't change the height that is measured. With a height
  // of 120, its bar is 120 long but starts lower down, and the container's `overflow: 'hidden'`
  // cuts off the excess.
  const [{ height }, handleLayout] = useLayout({ ignore: ['x', 'y', 'width'] });
  return (
    <View onLayout={handleLayout} style={styles.container}>
      <Comment
        {...props}
        avatarProps={isNested ? NESTED_AVATAR : ROOT_AVATAR}
        contentPadding={getCommentContainerOffset({ isNested, isActivityPinned })}
        wrapperStyle={isNested && styles.nested}
      >
        {withThreadIndicator && (
          <ThreadIndicator
            disableRound={!isNested}
            height={height}
            isLast={isLast}
            style={isNested ? styles.hook : styles.line}
          />
        )}
      </Comment>
    </View>
  );
};

const styles = RStyleSheet.create({
  container: { overflow: 'hidden' },
  nested: { marginTop: 8, marginLeft: NESTED_MARGIN },
  rootAvatar: { marginRight: AVATAR_MARGIN_RIGHT },
  nestedAvatar: { marginRight: NESTED_AVATAR_MARGIN_RIGHT },
  line: {
    top: ROOT_AVATAR_SIZE + 9,
    left: ROOT_AVATAR_SIZE / 2,
    transform: [{ translateX: px2dp(-1.45) }],
  },
  hook: { left: -ROOT_AVATAR_SIZE, transform: [{ translateX: px2dp(2.6) }] },
});

/**
 * These read `styles` while the module loads, so they must stay below it. As constants, they also
 * keep the same identity between renders.
 */
const ROOT_AVATAR = { size: ROOT_AVATAR_SIZE, style: styles.rootAvatar };
const NESTED_AVATAR = { size: NESTED_AVATAR_SIZE, style: styles.nestedAvatar };
