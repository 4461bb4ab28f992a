import { mergeRefs } from '@korvane/utils';
import { type ComponentType, type Ref, useRef } from 'react';
import { type FlatListProps, FlatList as NativeFlatList } from 'react-native';
import { useRefreshControl } from './RefreshControl';
import { useOpenTabPress } from './TabView/open-tab';
import { useScrollSettings } from './use-scroll-settings';

type Props<Item> = Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing'> & {
  pageRef?: Ref<NativeFlatList<Item>>;
  /** A pull at the top asks for newer items, and so does a press on the open tab around the list. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** What draws the list, such as one that moves a header shared by several tabs. */
  FlatListComponent?: ComponentType<
    FlatListProps<Item> & { index?: number; ref?: Ref<NativeFlatList<Item>> }
  >;
  /** Its place among those tabs. */
  index?: number;
};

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
      index={index}
      ref={mergeRefs([list, pageRef])}
      refreshControl={refreshControl}
      {...props}
    />
  );
};
