import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type TabRoute = {
  key: string;
  title?: string;
  testID?: string;
};

export type NavigationState<Route extends TabRoute> = { index: number; routes: Route[] };

export type TabLabelProps<Route extends TabRoute> = {
  route: Route;
  focused: boolean;
  color?: string;
};

export type TabPressEvent<Route extends TabRoute> = {
  route: Route;
  defaultPrevented: boolean;
  /** Keeps the open tab. */
  preventDefault(): void;
};

/** What a tab view passes to its tab bar. */
export type TabBarState<Route extends TabRoute> = {
  navigationState: NavigationState<Route>;
  /** The index of the visible page; a fraction while two pages are visible. */
  position: SharedValue<number>;
  jumpTo: (key: string) => void;
};

export type TabBarProps<Route extends TabRoute> = TabBarState<Route> & {
  renderLabel?(props: TabLabelProps<Route>): ReactNode;
  onTabPress?(event: TabPressEvent<Route>): void;
  activeColor?: string;
  inactiveColor?: string;
  /**
   * If true, tabs are as wide as their content and scroll sideways. If false, they share the width.
   */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
};
