/*
 * Stands between a list and the page that scrolls it. Page offsets from the shared scroll become
 * scroll events of the list, with the header subtracted, and a `scrollTo` of the list goes the
 * other way, with the header added.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { useTabScroll } from './TabScroll';

type ScrollOptions = { y?: number; animated?: boolean };
type Handle = {
  scrollTo: (options: ScrollOptions) => void;
};
type Props = Omit<ScrollViewProps, 'ref'> & { ref?: Ref<Handle> };

/**
 * Replaces the scroll view of a list, but doesn't scroll. It tells the list which part of it is
 * visible while the page scrolls.
 */
export const ListFrame = ({
  ref,
  children,
  style,
  contentContainerStyle,
  onLayout,
  onContentSizeChange,
  onScroll,
}: Props) => {
  const { tabKey, scroll, height } = useTabScroll();
  const content = useRef({ width: 0, height: 0 });

  useImperativeHandle(ref, () => ({
    // With a header of 200, a `y` of 40 scrolls the page to 240.
    scrollTo: ({ y = 0, animated }) =>
      scroll.scrollTo(tabKey, { offset: scroll.headerHeight + y, animated }),
  }));

  // The frame itself grows with its content, so the list is told the visible height instead. With
  // the full height it would take every row for visible.
  const reportHeight = useEffectEvent(() => {
    const layout = { x: 0, y: 0, width: content.current.width, height };
    onLayout?.({ nativeEvent: { layout } } as never);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reports the new height
  useEffect(() => reportHeight(), [height]);

  const reportOffset = useEffectEvent((offset: number) => {
    // With a header of 200, a page offset of 250 gives 50. Up to 200 the list is still at its top,
    // so it gives 0.
    const nativeEvent = {
      contentOffset: { x: 0, y: Math.max(offset - scroll.headerHeight, 0) },
      contentSize: content.current,
      layoutMeasurement: { width: content.current.width, height },
      zoomScale: 1,
    };
    onScroll?.({ nativeEvent, timeStamp: Date.now() } as never);
  });
  useEffect(() => scroll.listen(tabKey, (offset) => reportOffset(offset)), [scroll, tabKey]);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        content.current = layout;
        onContentSizeChange?.(layout.width, layout.height);
      }}
      style={[{ flexGrow: 1 }, style, contentContainerStyle]}
    >
      {children}
    </View>
  );
};
