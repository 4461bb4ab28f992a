import type { FlatList, ViewInstance } from 'react-native';
import { Provider } from 'react-redux';
import { useStoreInSight } from '../page/use-store-in-sight';
import type { RowInSightProps } from './row-in-sight';

/** Updates a row of a list only while it's near the visible area. */
export const RowInSight = ({ list, index, height, children }: RowInSightProps) => {
  const store = useStoreInSight(() => {
    const listTop = list.current ? findTop(list.current) : undefined;
    if (listTop === undefined) return undefined;
    const top = listTop + index * height;
    return { top, bottom: top + height };
  });
  return <Provider store={store}>{children}</Provider>;
};

/** Where lists begin in the window. Kept only until the present task ends. */
const tops = new Map<FlatList, number | undefined>();

/** Measures a list once for all its rows, which ask one after the other. */
const findTop = (list: FlatList) => {
  if (tops.size === 0) queueMicrotask(() => tops.clear());
  if (!tops.has(list)) {
    const frame = list.getNativeScrollRef() as ViewInstance | null | undefined;
    tops.set(list, frame?.getBoundingClientRect().top);
  }
  return tops.get(list);
};
