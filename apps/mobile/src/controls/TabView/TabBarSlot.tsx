import type { ComponentType, ReactNode } from 'react';
import { TabBar } from './TabBar';
import type { TabBarProps, TabBarState, TabRoute } from './tabs';

export type TabBarOptions<Route extends TabRoute> = {
  TabBarComponent?: ComponentType<TabBarProps<Route>>;
  /** Draws the whole bar; the other options then have no effect. */
  renderTabBar?: (props: TabBarState<Route>) => ReactNode;
  renderLabel?: TabBarProps<Route>['renderLabel'];
  tabBarProps?: Partial<TabBarProps<Route>>;
};

type Props<Route extends TabRoute> = TabBarOptions<Route> & { state: TabBarState<Route> };

/** The tab bar that was passed to the tab view, or the default one. */
export const TabBarSlot = <Route extends TabRoute>({
  state,
  TabBarComponent = TabBar,
  renderTabBar,
  renderLabel,
  tabBarProps,
}: Props<Route>) =>
  renderTabBar ? (
    renderTabBar(state)
  ) : (
    <TabBarComponent {...state} renderLabel={renderLabel} {...tabBarProps} />
  );
