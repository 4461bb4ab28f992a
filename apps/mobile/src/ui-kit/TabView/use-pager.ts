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

/** Nearer than this to a page, as a share of its width, the pages rest. */
const TOLERANCE = 0.005;
/** A finger that passes a page on its way to the next doesn't rest there. */
const REST = 80;

type Options<Route extends TabRoute> = {
  navigationState: NavigationState<Route>;
  onIndexChange: (index: number) => void;
};

/** Keeps pages side by side in step with the selected tab, which a swipe changes, too. */
export const usePager = <Route extends TabRoute>({
  navigationState: { index, routes },
  onIndexChange,
}: Options<Route>) => {
  const ref = useAnimatedRef<Animated.ScrollView>();
  const position = useSharedValue(index);
  /** The page at which they rest, or one half more than the lower of the two in sight. */
  const [stand, setStand] = useState(index);
  const known = useSharedValue(index);
  const isStill = useReducedMotion();
  /** The pages move to the selected tab. Who scrolls one meanwhile stops them, and swipes nowhere. */
  const isOnTheWay = useRef(false);
  /** The selected tab, also for a measurement that an earlier drawing has asked for. */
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

  /** By the key of each tab: how often it was pressed while it was open. */
  const [presses, setPresses] = useState<Record<string, number>>({});

  const align = () => {
    const width = getWidth(ref.current);
    // Only neighbours slide; a longer way would pass pages that nobody asked for.
    const distance = Math.abs(selected.current - position.get());
    const animated = !isStill && distance > 0 && distance <= 1;
    // Said before they can move, too: else they would choose the tab they still stand at.
    isOnTheWay.current = distance > TOLERANCE;
    if (!width) return;
    ref.current?.scrollTo({ x: selected.current * width, animated });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these move the pages
  useLayoutEffect(() => {
    selected.current = index;
    align();
  }, [index, routes.length]);

  const rest = useEffectEvent(() => {
    // On a busy device they may have left already, and their new place is about to be drawn.
    if (stand !== known.get()) return;
    if (stand === index) isOnTheWay.current = false;
    else if (isOnTheWay.current) align();
    else onIndexChange(stand);
  });
  useEffect(() => {
    if (!Number.isInteger(stand)) return;
    const timer = setTimeout(rest, REST);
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
