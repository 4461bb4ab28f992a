import { IS_WEB } from '@korvane/platform';
import { RStyleSheet, useListRow } from '@korvane/ui-kit';
import type { Ref } from 'react';
import type { FlatListProps } from 'react-native';
import { SheetList, type SheetListHandle } from './sheet-list';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<SheetListHandle> };

/** A list that scrolls inside a sheet. */
export const BottomSheetFlatList = <Item,>({ role, style, ...props }: Props<Item>) => {
  const Row = useListRow();
  return (
    <SheetList
      CellRendererComponent={Row}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...props}
      // In browsers, a combobox is an input field and can't contain a menu.
      role={IS_WEB ? role : 'combobox'}
      // Without this, the Tab key would stop at the list before it reaches the options.
      tabIndex={-1}
      style={[IS_WEB && styles.outlines, style]}
    />
  );
};

const styles = RStyleSheet.create({
  // Keeps the list from cutting off the focus outlines of its rows. A given height doesn't include
  // the padding, so that the sheet is as high as without it.
  outlines: { boxSizing: 'content-box', margin: -6, padding: 6 },
});
