import { useTimer } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatListProps } from 'react-native';
import { useCommentFormContext } from '../../components/comments/comment-form-context';

type FailedScroll = Parameters<NonNullable<FlatListProps<unknown>['onScrollToIndexFailed']>>[0];

/** A list tells of its new size just before it has measured its rows. */
const MEASURING_TIME = 10;
const DRAWING_TIME = 100;

/**
 * Opens a list of comments at one of its rows, and shows the reader's own comment once it is sent.
 * Rows arrive little by little, so the list goes there again after each change of its size, until the
 * reader moves it. Returns props of the list.
 */
export const useScrollToIndex = (comments: readonly { id: number }[], opened?: number) => {
  const { flatListRef, written } = useCommentFormContext();
  const [timerRef, cancel] = useTimer();
  const isLeft = useRef(false);
  const own = comments.findIndex(({ id }) => id === written);

  const scroll = () => {
    const [index = -1, viewPosition] = own < 0 ? [opened, 0] : [own, 1];
    if (!comments[index] || isLeft.current) return;
    flatListRef.current?.scrollToIndex({ animated: false, index, viewPosition });
  };
  const scrollIn = (time: number) => {
    cancel();
    timerRef.current = setTimeout(scroll, time);
  };

  const showOwn = useEffectEvent(() => {
    isLeft.current = false;
    scrollIn(MEASURING_TIME);
  });
  useEffect(() => {
    if (written !== undefined) showOwn();
  }, [written]);

  const leave = () => {
    isLeft.current = true;
  };
  return {
    pageRef: flatListRef,
    onContentSizeChange: () => scrollIn(MEASURING_TIME),
    onScrollToIndexFailed(failed: FailedScroll) {
      // Rows are drawn only near to what is seen.
      const { averageItemLength, highestMeasuredFrameIndex: known, index } = failed;
      const viewOffset = averageItemLength * (known - index);
      flatListRef.current?.scrollToIndex({ animated: false, index: known, viewOffset });
      scrollIn(DRAWING_TIME);
    },
    onTouchStart: leave,
    // What browsers scroll with besides.
    ...({ onKeyDown: leave, onPointerDown: leave, onWheel: leave } as object),
  };
};
