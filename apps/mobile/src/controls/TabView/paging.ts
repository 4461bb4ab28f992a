import { IS_WEB } from '@korvane/platform';
import { browserStyle } from '@korvane/ui-kit';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/** The props of a horizontal scroll view that stops at each page. */
export const getPagerProps = (
  swipeEnabled: boolean,
  style?: StyleProp<ViewStyle>,
): ScrollViewProps =>
  IS_WEB
    ? { style: [SNAPPING, !swipeEnabled && LOCKED, style] }
    : { pagingEnabled: true, scrollEnabled: swipeEnabled, style };

/** The visible width of the scroll view. Browsers know it before the first layout event. */
export const getWidth = (scroller: ScrollViewInstance | null) =>
  (scroller?.getNativeScrollRef() as Partial<HTMLElement> | null)?.clientWidth ?? 0;

const SNAPPING = browserStyle({ scrollSnapType: 'x mandatory' });

/** Used instead of `scrollEnabled`, which would also keep a finger from scrolling up and down. */
const LOCKED = browserStyle({ overflowX: 'hidden' });

export const PAGE = browserStyle({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });

/** Keeps the focus out of pages that aren't visible. */
export const HIDDEN_PAGE = browserStyle({ visibility: 'hidden' });
