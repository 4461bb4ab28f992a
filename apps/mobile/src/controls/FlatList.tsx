import { IS_WEB } from '@korvane/platform';
import { mergeRefs } from '@korvane/utils';
import { type ComponentType, type Ref, useRef } from 'react';
import { type FlatListProps, FlatList as NativeFlatList, VirtualizedList } from 'react-native';
import { useRefreshControl } from './RefreshControl';
import { SHOW_FOCUSED } from './show-focused';
import { useOpenTabPress } from './TabView/open-tab';
import { useScrollSettings } from './use-scroll-settings';

type Props<Item> = Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing'> & {
  pageRef?: Ref<NativeFlatList<Item>>;
  /**
   * Loads newer items. Called by a pull at the top, and by a press on the tab that is already open.
   */
  onRefresh?: () => void;
  refreshing?: boolean;
  /**
   * Draws the list. For example, `CollapsibleFlatList` scrolls together with a header above the
   * tabs.
   */
  FlatListComponent?: ComponentType<
    FlatListProps<Item> & { index?: number; ref?: Ref<NativeFlatList<Item>> }
  >;
  /** The index of the tab that contains the list. */
  index?: number;
};

type Method = (...values: unknown[]) => void;

/**
 * react-native-web 0.21 looks for the end of a list only when the list is scrolled or changes its
 * size. It may count the rows or get `onEndReached` after that, and would never load the next page.
 * So it looks again each time it counts the rows.
 */
if (IS_WEB) {
  const list: Record<string, Method> = VirtualizedList.prototype as never;
  const { _updateViewableItems: countRows } = list;
  list._updateViewableItems = function (this: Record<string, Method>, ...values) {
    countRows?.apply(this, values);
    this._maybeCallOnEdgeReached?.();
  };
}

export const FlatList = <Item,>({
  pageRef,
  onRefresh,
  refreshing = false,
  FlatListComponent = NativeFlatList,
  index = 0,
  ...props
}: Props<Item>) => {
  const scrollSettings = useScrollSettings();
  const refreshControl = useRefreshControl({ refreshing, onRefresh, horizontal: props.horizontal });
  const list = useRef<NativeFlatList<Item>>(null);
  useOpenTabPress(() => {
    if (!onRefresh || props.horizontal) return;
    list.current?.scrollToOffset({ offset: 0 });
    onRefresh();
  });
  return (
    <FlatListComponent
      {...scrollSettings}
      {...(props.horizontal && SHOW_FOCUSED)}
      index={index}
      ref={mergeRefs([list, pageRef])}
      refreshControl={refreshControl}
      {...props}
    />
  );
};
