import { IS_WEB } from '@korvane/platform';
import type { Ref } from 'react';
import type { FlatListProps } from 'react-native';
import { SheetList, type SheetListHandle } from './sheet-list';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<SheetListHandle> };

/** A list that scrolls inside a sheet. */
export const BottomSheetFlatList = <Item,>({ role, ...props }: Props<Item>) => (
  <SheetList
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...props}
    // To browsers a combobox is a field, which holds no menu.
    role={IS_WEB ? role : 'combobox'}
    // Browsers would stop at it on the way to what it holds.
    tabIndex={-1}
  />
);
