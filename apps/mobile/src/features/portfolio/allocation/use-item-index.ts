import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { useState } from 'react';
import { defaultIndex } from './donut/slices';

type Item = AllocationGroup | AllocationPosition;

const getKey = (item: Item | undefined) => item && ('isin' in item ? item.isin : item.originalName);

/** Points at a slice, and goes with it wherever live prices move it; it may also vanish. */
export const useItemIndex = (items: readonly Item[], initialIndex = defaultIndex) => {
  const [key, setKey] = useState(() => getKey(items[initialIndex]));
  const index = key === undefined ? defaultIndex : items.findIndex((item) => getKey(item) === key);
  const setIndex = (next: number) => setKey(getKey(items[next]));
  return [index, setIndex] as const;
};
