import { browserStyle } from '@korvane/ui-kit';
import { useDynamicEffect } from '@korvane/utils';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedRef,
  useScrollOffset,
} from 'react-native-reanimated';
import { useRefreshControl } from '../RefreshControl';
import { Pages, type PagesProps } from './Pages';
import { SharedScroll } from './shared-scroll';
import { type TabBarOptions, TabBarSlot } from './TabBarSlot';
import { TabScrollProvider } from './TabScroll';
import type { TabRoute } from './tabs';
import { usePager } from './use-pager';

type Props<Route extends TabRoute> = PagesProps<Route> &
  TabBarOptions<Route> & {
    onIndexChange: (index: number) => void;
    /** The header above the tab bar, which scrolls away. */
    renderScrollHeader?: () => ReactNode;
    scrollEnabled?: boolean;
    /** Called by a pull at the top, to load newer content. */
    onStartRefresh?: () => void;
    isRefreshing?: boolean;
    /** Called once, with the scroll offset of the page. */
    makeScrollTrans?: (offset: SharedValue<number>) => void;
    testID?: string;
  };

/**
 * Tabs under a header that scrolls away, while the tab bar stays. Header and tabs scroll as one
 * page, and each tab keeps its scroll position.
 */
export const CollapsibleTabView = <Route extends TabRoute>({
  navigationState,
  onIndexChange,
  renderScrollHeader,
  scrollEnabled = true,
  onStartRefresh,
  isRefreshing,
  makeScrollTrans,
  testID,
  TabBarComponent,
  renderTabBar,
  renderLabel,
  tabBarProps,
  renderScene,
  ...pages
}: Props<Route>) => {
  const { index, routes } = navigationState;
  const pager = usePager({ navigationState, onIndexChange });
  const { jumpTo, position, presses, stand } = pager;
  const ref = useAnimatedRef<Animated.ScrollView>();
  const scrollTrans = useScrollOffset(ref);
  const refreshControl = useRefreshControl({ refreshing: isRefreshing, onRefresh: onStartRefresh });

  const scroll = useSharedScroll(ref);
  const [viewHeight, measureView] = useHeight();
  const [barHeight, measureBar] = useHeight();
  const height = Math.max(viewHeight - barHeight, 0);
  /**
   * By how much the tabs beside the open one are moved down, so that a swipe shows them at their
   * own scroll position.
   */
  const [shifts, setShifts] = useState<Record<string, number>>({});

  const current = routes[index]?.key ?? '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tabs beside it move with the pages
  useLayoutEffect(() => {
    scroll.enter(current);
    setShifts(Object.fromEntries(routes.map(({ key }) => [key, scroll.getShift(key)])));
  }, [current, stand]);

  useDynamicEffect(() => {
    if (!onStartRefresh) return;
    scroll.scrollTo(current, { offset: 0 });
    onStartRefresh();
  }, [presses]);

  const handOver = useEffectEvent(() => makeScrollTrans?.(scrollTrans));
  useEffect(() => handOver(), []);

  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      onLayout={measureView}
      onScroll={({ nativeEvent }) => scroll.scrolled(nativeEvent.contentOffset.y)}
      ref={ref}
      refreshControl={refreshControl}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      // Keeps a control with the focus from being hidden behind the tab bar.
      style={browserStyle({ scrollPaddingTop: barHeight })}
      testID={testID}
    >
      <View onLayout={({ nativeEvent }) => scroll.setHeaderHeight(nativeEvent.layout.height)}>
        {renderScrollHeader?.()}
      </View>
      <View onLayout={measureBar}>
        <TabBarSlot
          renderLabel={renderLabel}
          renderTabBar={renderTabBar}
          state={{ navigationState, position, jumpTo }}
          TabBarComponent={TabBarComponent}
          tabBarProps={tabBarProps}
        />
      </View>
      <Pages
        {...pages}
        contentContainerStyle={{ alignItems: 'flex-start' }}
        getPageStyle={({ key }, isActive) =>
          isActive
            ? { minHeight: height }
            : { height: 0, transform: [{ translateY: shifts[key] ?? 0 }] }
        }
        navigationState={navigationState}
        pager={pager}
        renderScene={(scene) => (
          <TabScrollProvider height={height} scroll={scroll} tabKey={scene.route.key}>
            {renderScene(scene)}
          </TabScrollProvider>
        )}
      />
    </Animated.ScrollView>
  );
};

/**
 * A hook of its own: React Compiler skips code that uses a ref like this, and would skip the whole
 * component.
 */
const useSharedScroll = (ref: AnimatedRef<Animated.ScrollView>) => {
  const [scroll] = useState(
    () =>
      new SharedScroll(({ offset, animated }) =>
        ref.current?.scrollTo({ y: offset, animated: animated ?? true }),
      ),
  );
  return scroll;
};

/** Keeps the last height, because a screen behind another one reports a height of 0. */
const useHeight = () => {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, measure] as const;
};
