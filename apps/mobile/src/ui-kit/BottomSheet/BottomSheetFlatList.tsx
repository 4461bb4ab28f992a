import type { Ref } from 'react';
import type { FlatListProps } from 'react-native';
import { SheetList, type SheetListHandle } from './sheet-list';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<SheetListHandle> };

/** A list that scrolls inside a sheet. */
export const BottomSheetFlatList = <Item,>(props: Props<Item>) => (
  <SheetList
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...props}
    role="combobox"
    // Browsers would stop at it on the way to what it holds.
    tabIndex={-1}
  />
);
