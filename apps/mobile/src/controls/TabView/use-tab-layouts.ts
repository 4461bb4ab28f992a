import { toElement } from '@korvane/ui-kit';
import { isEqual } from 'es-toolkit/predicate';
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { TabRoute } from './tabs';
import type { TabLayout } from './underline';

/**
 * The positions of the tabs in a bar. Browsers report a tab that changes its size, but not one that
 * moves because another tab was removed. So all tabs are measured each time.
 */
export const useTabLayouts = (routes: readonly TabRoute[]) => {
  const row = useRef<ComponentRef<typeof View>>(null);
  const [layouts, setLayouts] = useState<TabLayout[]>([]);

  const measure = () => {
    const element = toElement(row.current);
    if (!element?.offsetWidth) return;
    const { left } = element.getBoundingClientRect();
    const next = Array.from(element.querySelectorAll('[role=tab]'), (tab) => {
      const { x, width } = tab.getBoundingClientRect();
      return { x: x - left, width };
    });
    setLayouts((known) => (isEqual(known, next) ? known : next));
  };
  const keys = routes.map(({ key }) => key).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: other tabs have other positions
  useLayoutEffect(measure, [keys]);

  const tabs = routes.map((_, index) => layouts[index] ?? { x: 0, width: 0 });
  return { row, tabs, getHandler: (_key: string) => measure };
};
