import { createDynamicStyles, Pressable } from '@korvane/ui-kit';
import { Children, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { getPagerProps, getWidth, PAGE } from '../controls/TabView/paging';

type Props = {
  /** One page for each child. */
  children: ReactNode;
  /** The first visible page. */
  index?: number;
  /** Whether the last page is followed by the first one. */
  loop?: boolean;
  /** Called with the index of the visible page. */
  onIndexChanged?(index: number): void;
  scrollEnabled?: boolean;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Style of the dots below the pages. */
  paginationStyle?: StyleProp<ViewStyle>;
};

/** Pages that the user can change by swiping, with the arrow keys or with the dots below. */
export const Swiper = ({
  children,
  index: firstIndex = 0,
  loop = false,
  onIndexChanged,
  scrollEnabled = true,
  height,
  containerStyle,
  scrollViewStyle,
  paginationStyle,
}: Props) => {
  const styles = useStyles();
  const pages = Children.toArray(children);
  const scroller = useRef<ScrollViewInstance>(null);
  const [index, setIndex] = useState(firstIndex);
  /** For a loop, a copy of the last page comes first, and a copy of the first page comes last. */
  const lead = Number(loop && pages.length > 1);
  const row = lead ? [pages.at(-1), ...pages, pages[0]] : pages;

  const turnTo = (page: number, animated = true) =>
    scroller.current?.scrollTo({ x: (page + lead) * getWidth(scroller.current), animated });
  const align = () => turnTo(index, false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: later the user scrolls
  useLayoutEffect(align, []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width - lead;
    const nearest = Math.round(place);
    const next = (nearest + pages.length) % pages.length;
    // Jumps from a copy to the real page, which looks the same.
    if (next !== nearest && Math.abs(place - nearest) < 0.005) turnTo(next, false);
    if (next === index || !pages[next]) return;
    setIndex(next);
    onIndexChanged?.(next);
  };
  const keyboard: object = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const step = STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      turnTo(index + step);
    },
  };

  return (
    <View style={[height === undefined ? styles.swiper : { height }, containerStyle]}>
      <ScrollView
        horizontal
        contentContainerStyle={{ width: `${row.length * 100}%` }}
        onLayout={align}
        onScroll={follow}
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        {...getPagerProps(scrollEnabled, [styles.pages, scrollViewStyle])}
        {...keyboard}
      >
        {row.map((page, place) => (
          // Hides the copies from screen readers.
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
            key={place}
            aria-hidden={!pages[place - lead]}
            style={[styles.page, PAGE]}
          >
            {page}
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={[styles.dots, paginationStyle]}>
        {pages.map((_, place) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
            key={place}
            tabIndex={-1}
            onPress={() => turnTo(place)}
            style={styles.area}
          >
            <View style={[styles.dot, place === index && styles.activeDot]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
};

const STEPS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

const useStyles = createDynamicStyles(({ palette }) => ({
  swiper: { flex: 1 },
  pages: { outlineColor: palette.focusOutline, outlineOffset: -2 },
  page: { flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  // Makes the touch area larger than the dot.
  area: { paddingHorizontal: 4, paddingVertical: 10 },
  dot: { width: 10, height: 10, borderRadius: 10, backgroundColor: palette.paginationDotBg },
  activeDot: { backgroundColor: palette.paginationDotBgActive },
}));
