import { useDynamicEffect } from '@korvane/utils';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { type LayoutChangeEvent, View, type ViewStyle } from 'react-native';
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
    /** Scrolls away above the tab bar. */
    renderScrollHeader?: () => ReactNode;
    scrollEnabled?: boolean;
    /** A pull at the top asks for newer content. */
    onStartRefresh?: () => void;
    isRefreshing?: boolean;
    /** Is given, once, how far the page has been scrolled. */
    makeScrollTrans?: (offset: SharedValue<number>) => void;
    testID?: string;
  };

/**
 * Tabs under a header that scrolls away; their bar stays. Header and tabs are one page, so a finger,
 * a wheel and the keyboard scroll them wherever they are. Each tab keeps its place.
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
  /** Where tabs beside the shown one are drawn while they come into sight. */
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
      // What gets the focus of a keyboard isn't left behind the bar.
      style={{ scrollPaddingTop: barHeight } as ViewStyle}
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

/** Apart from the view, which the compiler would skip along with it: it can't tell when this scrolls. */
const useSharedScroll = (ref: AnimatedRef<Animated.ScrollView>) => {
  const [scroll] = useState(
    () =>
      new SharedScroll(({ offset, animated }) =>
        ref.current?.scrollTo({ y: offset, animated: animated ?? true }),
      ),
  );
  return scroll;
};

/** A screen behind another one has no size for a while; what it had counts on. */
const useHeight = () => {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, measure] as const;
};
