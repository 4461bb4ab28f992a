import { IS_WEB } from '@korvane/platform';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/** For a row of pages that stops at whole ones, one at a time. */
export const getPagerProps = (
  swipeEnabled: boolean,
  style?: StyleProp<ViewStyle>,
): ScrollViewProps =>
  IS_WEB
    ? { style: [SNAPPING, !swipeEnabled && LOCKED, style] }
    : { pagingEnabled: true, scrollEnabled: swipeEnabled, style };

/** The width of the row that is seen; known already while its first page is drawn. */
export const getWidth = (scroller: ScrollViewInstance | null) =>
  (scroller?.getNativeScrollRef() as Partial<HTMLElement> | null)?.clientWidth ?? 0;

const SNAPPING = { scrollSnapType: 'x mandatory' } as ViewStyle;

/** A row that is told not to scroll would keep a finger from scrolling up and down, too. */
const LOCKED = { overflowX: 'hidden' } as ViewStyle;

export const PAGE = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

/** Keeps the keyboard out of pages that are out of sight. */
export const OUT_OF_SIGHT = { visibility: 'hidden' } as ViewStyle;
