import { useTimer } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatListProps } from 'react-native';
import { useCommentFormContext } from '../../components/comments/comment-form-context';
import { showComment } from './show-comment';

type FailedScroll = Parameters<NonNullable<FlatListProps<unknown>['onScrollToIndexFailed']>>[0];

/** The list reports its new size shortly before it has measured its rows. */
const MEASURE_DELAY_MS = 10;
const RENDER_DELAY_MS = 100;

/**
 * Scrolls a list of comments to one of its rows when it opens, and to the member's own comment
 * after it was sent. Rows are rendered in steps, so the list scrolls again after each change of its
 * size, until the user scrolls. Returns props for the list.
 */
export const useScrollToIndex = (comments: readonly { id: number }[], opened?: number) => {
  const { flatListRef, written } = useCommentFormContext();
  const [timerRef, cancel] = useTimer();
  const isLeft = useRef(false);
  const own = comments.findIndex(({ id }) => id === written);

  const scroll = () => {
    const [index = -1, viewPosition] = own < 0 ? [opened, 0] : [own, 1];
    if (!comments[index] || isLeft.current) return;
    if (index === own && showComment(flatListRef.current, comments[index].id)) return;
    flatListRef.current?.scrollToIndex({ animated: false, index, viewPosition });
  };
  const scrollIn = (time: number) => {
    cancel();
    timerRef.current = setTimeout(scroll, time);
  };

  const showOwn = useEffectEvent(() => {
    isLeft.current = false;
    scrollIn(MEASURE_DELAY_MS);
  });
  useEffect(() => {
    if (written !== undefined) showOwn();
  }, [written]);

  // Others' comments may move it without a change of the list's size.
  const followOwn = useEffectEvent(() => scrollIn(MEASURE_DELAY_MS));
  useEffect(() => {
    if (own >= 0) followOwn();
  }, [own]);

  const leave = () => {
    isLeft.current = true;
  };
  return {
    pageRef: flatListRef,
    onContentSizeChange: () => scrollIn(MEASURE_DELAY_MS),
    onScrollToIndexFailed(failed: FailedScroll) {
      // Only rows near the visible ones are rendered, so it scrolls to the last known one first.
      const { averageItemLength, highestMeasuredFrameIndex: known, index } = failed;
      const viewOffset = averageItemLength * (known - index);
      flatListRef.current?.scrollToIndex({ animated: false, index: known, viewOffset });
      scrollIn(RENDER_DELAY_MS);
    },
    onTouchStart: leave,
    // Other ways to scroll in browsers.
    ...({ onKeyDown: leave, onPointerDown: leave, onWheel: leave } as object),
  };
};
