import { useTimer } from '@korvane/utils';
import { type RefObject, useEffect } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

type FailedScroll = Parameters<NonNullable<FlatListProps<unknown>['onScrollToIndexFailed']>>[0];

/**
 * Opens a list at one of its rows, as soon as there is an index. The list tells the handler when that
 * row hasn't been laid out, which takes it a moment.
 */
export const useScrollToIndex = (
  listRef: RefObject<FlatList | null>,
  index?: number,
  /** Where in sight a row comes that took a moment: 0 at the top, 1 at the bottom. */
  lateViewPosition = 0,
) => {
  const [timerRef, cancel] = useTimer();
  useEffect(() => {
    if (index === undefined) return;
    timerRef.current = setTimeout(
      () => listRef.current?.scrollToIndex({ animated: false, index }),
      10,
    );
    return cancel;
  }, [cancel, index, listRef, timerRef]);

  return ({ averageItemLength, index: wanted }: FailedScroll) => {
    // Rows are laid out only near to what is seen.
    listRef.current?.scrollToOffset({ animated: false, offset: averageItemLength * wanted });
    timerRef.current = setTimeout(
      () =>
        listRef.current?.scrollToIndex({
          animated: true,
          index: wanted,
          viewPosition: lateViewPosition,
        }),
      100,
    );
  };
};
