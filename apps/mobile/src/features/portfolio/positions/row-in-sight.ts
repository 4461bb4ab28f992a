import type { ReactNode, RefObject } from 'react';
import type { FlatList } from 'react-native';

export type RowInSightProps = {
  list: RefObject<FlatList | null>;
  index: number;
  /** All rows of the list have the same height. */
  height: number;
  children: ReactNode;
};
