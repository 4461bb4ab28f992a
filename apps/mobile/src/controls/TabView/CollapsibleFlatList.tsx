import { mergeRefs } from '@korvane/utils';
import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { ListFrame } from './ListFrame';
import type { ScrollOptions } from './shared-scroll';
import { useTabScroll } from './TabScroll';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>>; index?: number };

/**
 * The list of a tab under a collapsing header. The page scrolls instead of the list, but still only
 * the visible rows are mounted. `scrollToOffset` counts from the top of the header.
 */
export const CollapsibleFlatList = <Item,>({ ref, index, ...props }: Props<Item>) => {
  const { tabKey, scroll } = useTabScroll();
  const countFromHeader = (list: FlatList<Item> | null) => {
    const scrollToOffset = (options: ScrollOptions) => scroll.scrollTo(tabKey, options);
    if (list) Object.assign(list, { scrollToOffset });
  };
  return (
    <FlatList
      {...props}
      ref={mergeRefs([countFromHeader, ref])}
      renderScrollComponent={(frame) => <ListFrame {...frame} />}
    />
  );
};
