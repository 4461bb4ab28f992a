import type { Ref } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import { SheetList } from './sheet-list';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** A list that scrolls inside a sheet. */
export const BottomSheetFlatList = <Item,>(props: Props<Item>) => (
  <SheetList
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...props}
    role="combobox"
  />
);
