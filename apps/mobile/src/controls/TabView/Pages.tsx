/*
 * Lays the pages out in one horizontal scroll view and decides which of them are mounted, visible
 * and open. The open page follows `index`, while `stand` from the pager also makes pages near it
 * visible. A page goes through `Scene`, which delays its first render, and gets the press count of
 * its tab through `OpenTabPresses`.
 */
import { IS_WEB } from '@korvane/platform';
import { type ReactNode, useState } from 'react';
import {
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { keepPage } from './keep-page';
import { OpenTabPresses } from './open-tab';
import { getPagerProps, HIDDEN_PAGE, PAGE } from './paging';
import type { NavigationState, TabRoute } from './tabs';
import type { Pager } from './use-pager';

export type PagesProps<Route extends TabRoute> = {
  navigationState: NavigationState<Route>;
  renderScene: (props: { route: Route }) => ReactNode;
  swipeEnabled?: boolean;
  keyboardDismissMode?: ScrollViewProps['keyboardDismissMode'];
  sceneContainerStyle?: StyleProp<ViewStyle>;
};

type Props<Route extends TabRoute> = PagesProps<Route> & {
  /**
   * Comes from the parent, because the tab bar needs `position` and `jumpTo` of the same pager.
   */
  pager: Pager;
  contentContainerStyle?: StyleProp<ViewStyle>;
  getPageStyle?: (route: Route, isActive: boolean) => StyleProp<ViewStyle>;
};

/** All pages side by side. A swipe or a press on a tab shows another one. */
export const Pages = <Route extends TabRoute>({
  pager: { presses, scrollProps, stand },
  navigationState: { index, routes },
  renderScene,
  swipeEnabled = true,
  keyboardDismissMode,
  sceneContainerStyle,
  contentContainerStyle,
  getPageStyle,
}: Props<Route>) => (
  <Animated.ScrollView
    horizontal
    contentContainerStyle={[{ width: `${routes.length * 100}%` }, contentContainerStyle]}
    keyboardDismissMode={keyboardDismissMode}
    keyboardShouldPersistTaps="handled"
    scrollEventThrottle={1}
    showsHorizontalScrollIndicator={false}
    {...getPagerProps(swipeEnabled)}
    {...scrollProps}
    {...KEYS}
  >
    {routes.map((route, place) => {
      const isActive = place === index;
      // With a `stand` of 0.4, places 0 and 1 are visible, but not 2, which is 1.6 away. With a
      // `stand` of 1, places 0 and 2 are a full page away and hidden. The open page counts even
      // while `stand` is far from it.
      const isVisible = isActive || Math.abs(place - stand) < 1;
      // Android would read the name instead of the texts on the page.
      const name: ViewProps = IS_WEB ? { 'aria-label': route.title, role: 'tabpanel' } : {};
      // The content is 100% wide for each route, so `flex: 1` makes a page as wide as the view.
      return (
        <View
          key={route.key}
          aria-hidden={!isActive}
          {...name}
          style={[
            { flex: 1 },
            PAGE,
            !isVisible && HIDDEN_PAGE,
            sceneContainerStyle,
            getPageStyle?.(route, isActive),
          ]}
        >
          <OpenTabPresses value={presses[route.key] ?? 0}>
            <Scene isVisible={isVisible} renderScene={renderScene} route={route} />
          </OpenTabPresses>
        </View>
      );
    })}
  </Animated.ScrollView>
);

const KEYS: object = IS_WEB ? { onKeyDown: keepPage } : {};

type SceneProps<Route extends TabRoute> = Pick<PagesProps<Route>, 'renderScene'> & {
  route: Route;
  isVisible: boolean;
};

/** Mounted when it is first visible, and stays mounted. */
const Scene = <Route extends TabRoute>({ isVisible, renderScene, route }: SceneProps<Route>) => {
  const [isKnown, setKnown] = useState(isVisible);
  // Set while rendering, so that React renders again at once and the page doesn't appear empty
  // first. Without `!isKnown` this would repeat without end.
  if (isVisible && !isKnown) setKnown(true);
  return isKnown && renderScene({ route });
};
