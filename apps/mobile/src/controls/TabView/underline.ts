import type { LayoutRectangle } from 'react-native';

export type TabLayout = Pick<LayoutRectangle, 'x' | 'width'>;

/** The position of the line below the tabs. Between two tabs, it changes from one to the next. */
export const getUnderline = (position: number, tabs: TabLayout[]): TabLayout => {
  'worklet';
  const place = Math.min(Math.max(position, 0), tabs.length - 1);
  const from = tabs[Math.floor(place)];
  const to = tabs[Math.ceil(place)];
  if (!from || !to) return { x: 0, width: 0 };
  const share = place % 1;
  return {
    x: from.x + (to.x - from.x) * share,
    width: from.width + (to.width - from.width) * share,
  };
};
