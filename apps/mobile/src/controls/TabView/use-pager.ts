import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';
import {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getWidth } from './paging';
import type { NavigationState, TabRoute } from './tabs';

/** Within this share of its width, a page counts as reached. */
const TOLERANCE = 0.005;
/** A page is selected once it has been reached for this long, so that a swipe can pass it. */
const SELECTION_DELAY_MS = 80;

type Options<Route extends TabRoute> = {
  navigationState: NavigationState<Route>;
  onIndexChange: (index: number) => void;
};

/**
 * Scrolls to the page of the selected tab, and selects the tab of a page that the user has swiped
 * to.
 */
export const usePager = <Route extends TabRoute>({
  navigationState: { index, routes },
  onIndexChange,
}: Options<Route>) => {
  const ref = useAnimatedRef<Animated.ScrollView>();
  const position = useSharedValue(index);
  /** The index of the visible page. While two pages are visible, the lower index and a half. */
  const [stand, setStand] = useState(index);
  const known = useSharedValue(index);
  const isStill = useReducedMotion();
  /**
   * True while the pages scroll to the selected tab. A finger that stops them then selects no other
   * tab.
   */
  const isScrolling = useRef(false);
  /** The selected tab. A ref, because a layout event can call `align` of an earlier render. */
  const selected = useRef(index);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    const place = contentOffset.x / layoutMeasurement.width;
    position.set(place);
    const nearest = Math.round(place);
    const next = Math.abs(place - nearest) < TOLERANCE ? nearest : Math.floor(place) + 0.5;
    if (next === known.get()) return;
    known.set(next);
    scheduleOnRN(setStand, next);
  });

  /** How often each tab was pressed while it was already open, by the key of the tab. */
  const [presses, setPresses] = useState<Record<string, number>>({});

  const align = () => {
    const width = getWidth(ref.current);
    // Only slides to the next page. A longer way would show all pages in between.
    const distance = Math.abs(selected.current - position.get());
    const animated = !isStill && distance > 0 && distance <= 1;
    // Set even if the width isn't known yet, or the tab of the current page would be selected.
    isScrolling.current = distance > TOLERANCE;
    if (!width) return;
    ref.current?.scrollTo({ x: selected.current * width, animated });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these move the pages
  useLayoutEffect(() => {
    selected.current = index;
    align();
  }, [index, routes.length]);

  const settle = useEffectEvent(() => {
    // On a slow device, the pages may have moved on already, and `stand` is about to change.
    if (stand !== known.get()) return;
    if (stand === index) isScrolling.current = false;
    else if (isScrolling.current) align();
    else onIndexChange(stand);
  });
  useEffect(() => {
    if (!Number.isInteger(stand)) return;
    const timer = setTimeout(settle, SELECTION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [stand]);

  return {
    position,
    presses,
    stand,
    jumpTo(key: string) {
      const next = routes.findIndex((route) => route.key === key);
      if (next !== index) onIndexChange(next);
      else setPresses({ ...presses, [key]: (presses[key] ?? 0) + 1 });
    },
    scrollProps: { ref, onScroll, onLayout: align },
  };
};

export type Pager = ReturnType<typeof usePager>;
