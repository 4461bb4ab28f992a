import { type ComponentRef, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import type { TabRoute } from './tabs';
import type { TabLayout } from './underline';

/** The positions of the tabs in a bar. Phones report each change of a tab's size or position. */
export const useTabLayouts = (routes: readonly TabRoute[]) => {
  const row = useRef<ComponentRef<typeof View>>(null);
  const [layouts, setLayouts] = useState<Record<string, TabLayout>>({});
  const tabs = routes.map(({ key }) => layouts[key] ?? { x: 0, width: 0 });
  const getHandler =
    (key: string) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setLayouts((known) => ({ ...known, [key]: layout }));
  return { row, tabs, getHandler };
};
