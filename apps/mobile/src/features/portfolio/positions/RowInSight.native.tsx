import type { ViewInstance } from 'react-native';
import { Provider } from 'react-redux';
import { useStoreInSight } from '../page/use-store-in-sight';
import type { RowInSightProps } from './row-in-sight';

/** Updates a row of a list only while it's near the visible area. */
export const RowInSight = ({ list, index, height, children }: RowInSightProps) => {
  const store = useStoreInSight(() => {
    const frame = list.current?.getNativeScrollRef() as ViewInstance | null | undefined;
    const top = frame && frame.getBoundingClientRect().top + index * height;
    return top == null ? undefined : { top, bottom: top + height };
  });
  return <Provider store={store}>{children}</Provider>;
};
