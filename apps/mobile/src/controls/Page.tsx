import { px2dp, useTheme } from '@korvane/ui-kit';
import type { ComponentType, ReactNode, Ref } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardDismiss } from './KeyboardDismiss';
import { PAGE_PADDING } from './page-layout';
import { useScrollSettings } from './use-scroll-settings';
import { VirtualizedScrollView } from './VirtualizedScrollView';

export const PageType = { DEFAULT: 0, SCROLL: 1, FLAT_LIST: 2 } as const;
export type PageType = (typeof PageType)[keyof typeof PageType];

const CONTAINERS: Record<PageType, ComponentType<object>> = {
  [PageType.DEFAULT]: View,
  [PageType.SCROLL]: VirtualizedScrollView,
  [PageType.FLAT_LIST]: FlatList as ComponentType<object>,
};

type Props<Item> = Partial<FlatListProps<Item>> & {
  type?: PageType;
  /** In units of the design screen. */
  maxWidth?: number;
  /** There is a navigation bar below the page, so it needs no space at its bottom. */
  hasNavigation?: boolean;
  hasPadding?: boolean;
  /** The ref of the container. */
  pageRef?: Ref<View | FlatList>;
  children?: ReactNode;
};

/** Lays out a screen. A tap on its empty space closes the keyboard. */
const PageContainer = <Item,>({
  type = PageType.DEFAULT,
  maxWidth = 570,
  hasNavigation = false,
  hasPadding = false,
  pageRef,
  style,
  ...props
}: Props<Item>) => {
  const { palette } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const scrollSettings = useScrollSettings();
  const Container = CONTAINERS[type];
  const settings = {
    ...scrollSettings,
    ref: pageRef,
    style: [
      hasPadding && { paddingHorizontal: PAGE_PADDING },
      {
        flex: 1,
        alignSelf: 'center',
        width: '100%',
        maxWidth: px2dp(maxWidth),
        paddingBottom: hasNavigation ? 0 : Math.max(px2dp(40) - bottom, 0),
        backgroundColor: palette.backgroundBody,
      },
      style,
    ],
  };
  return (
    <KeyboardDismiss>
      <Container {...settings} {...props} />
    </KeyboardDismiss>
  );
};

export const Page = Object.assign(PageContainer, { TYPES: PageType });
