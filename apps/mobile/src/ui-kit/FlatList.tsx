import type { ComponentType, Ref } from 'react';
import { type FlatListProps, FlatList as NativeFlatList } from 'react-native';
import { useRefreshControl } from './RefreshControl';
import { useScrollSettings } from './use-scroll-settings';

type Props<Item> = Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing'> & {
  pageRef?: Ref<NativeFlatList<Item>>;
  /** A pull at the top asks for newer items. */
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
  return (
    <FlatListComponent
      {...scrollSettings}
      index={index}
      ref={pageRef}
      refreshControl={refreshControl}
      {...props}
    />
  );
};
