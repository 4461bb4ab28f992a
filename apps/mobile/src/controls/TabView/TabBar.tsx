/*
 * Draws a row of tabs with a line under the selected one. Measured tab layouts serve both the
 * line, which follows `position`, and the scroll view, which follows `index`. A press goes first
 * to `onTabPress` and then to `jumpTo`; the bar holds no selection itself, so it changes only when
 * `navigationState` does.
 */
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, useTheme } from '@korvane/ui-kit';
import { upperFirst } from 'es-toolkit/string';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { moveAlongTabs } from '../arrow-keys';
import { SHOW_FOCUSED } from '../show-focused';
import { Label } from './Label';
import { TextWidthIndicator } from './TextWidthIndicator';
import type { TabBarProps, TabPressEvent, TabRoute } from './tabs';
import type { TabLayout } from './underline';
import { useTabLayouts } from './use-tab-layouts';

export const TabBar = <Route extends TabRoute>({
  navigationState: { index, routes },
  position,
  jumpTo,
  renderLabel,
  onTabPress,
  activeColor,
  inactiveColor,
  scrollEnabled = true,
  style,
  contentContainerStyle,
  tabStyle,
  labelStyle,
  indicatorStyle,
  indicatorContainerStyle,
}: TabBarProps<Route>) => {
  const styles = useStyles();
  const { palette } = useTheme();
  const { i18n } = useTranslation();
  const { row, tabs, getHandler } = useTabLayouts(routes);
  const scroller = useScrollToTab(tabs[index]);

  const press = (route: Route) => {
    // The handler has to call `preventDefault` before it returns, because the flag is read right
    // after. The flag is set on `event` and not on `this`, so the method also works as a bare
    // function.
    const event: TabPressEvent<Route> = {
      route,
      defaultPrevented: false,
      preventDefault() {
        event.defaultPrevented = true;
      },
    };
    onTabPress?.(event);
    // The open tab isn't left out, so a press on it reaches `jumpTo` as well.
    if (!event.defaultPrevented) jumpTo(route.key);
  };

  // The line is drawn inside the row, so it scrolls along with the tabs. It lies over them, and
  // `pointerEvents` lets presses through.
  const bar = (
    <View
      onKeyDown={moveAlongTabs}
      ref={row}
      role="tablist"
      style={[styles.row, contentContainerStyle]}
    >
      {routes.map((route, place) => {
        const focused = place === index;
        const color = focused
          ? (activeColor ?? palette.switcherActive)
          : (inactiveColor ?? palette.switcherDefault);
        // Only the default label gets a changed title: 'new posts' becomes 'New posts', and in
        // English is drawn as 'New Posts'. `renderLabel` gets the route as it is.
        return (
          <Touchable
            key={route.key}
            accessibilityState={{ selected: focused }}
            hitSlop={4}
            onLayout={getHandler(route.key)}
            onPress={() => press(route)}
            role="tab"
            style={[styles.tab, !scrollEnabled && styles.sharedTab, tabStyle]}
            testID={route.testID}
          >
            {renderLabel ? (
              renderLabel({ route, focused, color })
            ) : (
              <Label
                color={color}
                focused={focused}
                route={{ ...route, title: route.title && upperFirst(route.title) }}
                style={[i18n.language === 'en' && styles.englishLabel, labelStyle]}
              />
            )}
          </Touchable>
        );
      })}
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, indicatorContainerStyle]}>
        <TextWidthIndicator
          position={position}
          style={[styles.indicator, indicatorStyle]}
          tabs={tabs}
        />
      </View>
    </View>
  );

  if (!scrollEnabled) return <View style={[styles.bar, style]}>{bar}</View>;
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, style]}
      {...SHOW_FOCUSED}
      {...scroller}
    >
      {bar}
    </ScrollView>
  );
};

/** Scrolls the selected tab to the middle, if the bar is wider than the screen. */
const useScrollToTab = (tab: TabLayout | undefined) => {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  // A tab at 300 with a width of 80 in a bar of 360 gives 300 + (80 - 360) / 2 = 160, which puts
  // both middles at 340. A tab near the start would give less than 0, so it stays at 0, as it does
  // until both are measured.
  const x = tab && width ? Math.max(tab.x + (tab.width - width) / 2, 0) : 0;
  // Depends on the number and not on the layout object, so a render that leaves `x` as it was
  // doesn't undo the user's own scrolling.
  useEffect(() => {
    ref.current?.scrollTo({ x, animated: !isStill });
  }, [x, isStill]);
  return {
    ref,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  };
};

/**
 * `flexGrow: 0` keeps the scroll view from taking spare height. `minWidth` lets the row fill the
 * bar with few tabs and grow past it with many.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: palette.tabbarIndicator },
  content: { minWidth: '100%' },
  row: { flexDirection: 'row', minWidth: '100%' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    // Leaves space for the focus outline, which the bar would clip.
    marginVertical: 4,
    paddingHorizontal: 10,
  },
  // The edges of the screen would cut off an outline around the first and the last tab.
  sharedTab: { flex: 1, outlineOffset: -2 },
  // Other languages only capitalise the first word of a title.
  englishLabel: { textTransform: 'capitalize' },
  indicator: { backgroundColor: palette.tabbarIndicator },
}));
