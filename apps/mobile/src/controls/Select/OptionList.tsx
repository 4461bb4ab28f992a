import { IS_WEB } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentType, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BottomSheetFlatList } from '../BottomSheet/BottomSheetFlatList';
import { SHEET_PADDING_BOTTOM } from '../BottomSheet/ContentWrapper';
import type { SheetListHandle } from '../BottomSheet/sheet-list';
import type { SelectOptionProps } from './SelectOption';

export type SelectValue = string | number;

type Option<Value extends SelectValue = SelectValue> = SelectOptionProps & {
  value: Value;
  key?: string;
  hidden?: boolean;
};

export type OptionListProps<Value extends SelectValue> = {
  value?: Value | null;
  options?: readonly Option<Value>[];
  onPick: (value: Value, index: number) => void;
  OptionComponent: ComponentType<SelectOptionProps>;
  listStyle?: StyleProp<ViewStyle>;
};

const ROWS_ABOVE = 2;

/** The options that aren't hidden. The list opens at the chosen one. */
export const OptionList = <Value extends SelectValue>({
  value,
  options = [],
  onPick,
  OptionComponent,
  listStyle,
}: OptionListProps<Value>) => {
  const shown = options.filter(({ hidden }) => !hidden);
  const chosen = shown.findIndex((option) => option.value === value);
  const list = useRef<SheetListHandle>(null);
  const isPlaced = useRef(false);

  /**
   * Scrolls to the chosen option, but leaves two options above it visible, so that users see that
   * there are more.
   */
  const showChosen = () => {
    if (isPlaced.current || chosen <= ROWS_ABOVE) return;
    isPlaced.current = true;
    list.current?.scrollToIndex({ index: chosen - ROWS_ABOVE, animated: false });
  };
  return (
    <BottomSheetFlatList
      data={shown}
      initialNumToRender={Math.max(10, chosen + 10)}
      // A new key for each search result, so that the list starts at its top.
      key={shown.map((option) => option.value).join()}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(option) => String(option.value)}
      // Not a padding of the content, which a list inside of a scrolling page ignores.
      ListFooterComponent={<View style={styles.footer} />}
      // Browsers scroll to the chosen option when it gets the focus.
      onContentSizeChange={IS_WEB ? undefined : showChosen}
      onScrollToIndexFailed={({ averageItemLength, index }) =>
        list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false })
      }
      ref={list}
      role="menu"
      renderItem={({ item: { key, hidden, ...option }, index }) => (
        <OptionComponent
          {...option}
          onPress={() => onPick(option.value, index)}
          selected={option.value === value}
          testID={String(option.value)}
        />
      )}
      style={[styles.list, listStyle]}
    />
  );
};

/** Lets the options scroll down to the edge of the screen, over the padding of the sheet. */
const styles = RStyleSheet.create({
  list: { marginBottom: -SHEET_PADDING_BOTTOM, paddingBottom: 0 },
  footer: { height: SHEET_PADDING_BOTTOM },
});
