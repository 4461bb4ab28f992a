import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { useState } from 'react';
import { defaultIndex } from './donut/slices';

type Item = AllocationGroup | AllocationPosition;

const getKey = (item: Item | undefined) => item && ('isin' in item ? item.isin : item.originalName);

/** Keeps the index of a selected item up to date when new prices reorder or remove items. */
export const useItemIndex = (items: readonly Item[], initialIndex = defaultIndex) => {
  const [key, setKey] = useState(() => getKey(items[initialIndex]));
  const index = key === undefined ? defaultIndex : items.findIndex((item) => getKey(item) === key);
  const setIndex = (next: number) => setKey(getKey(items[next]));
  return [index, setIndex] as const;
};
