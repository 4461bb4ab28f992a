/*
 * Joins a tab bar and its pages through one pager. The bar gets its `position` and `jumpTo`, the
 * pages get the whole pager, and so the line can follow a swipe and a press can move the pages.
 */
import { View } from 'react-native';
import { Pages, type PagesProps } from './Pages';
import { type TabBarOptions, TabBarSlot } from './TabBarSlot';
import type { TabRoute } from './tabs';
import { usePager } from './use-pager';

type Props<Route extends TabRoute> = PagesProps<Route> &
  TabBarOptions<Route> & {
    /**
     * The parent has to pass the new index back in `navigationState`; until then the old page
     * stays open.
     */
    onIndexChange: (index: number) => void;
    testID?: string;
  };

/** Pages under a tab bar. Each page scrolls by itself. */
export const TabView = <Route extends TabRoute>({
  navigationState,
  onIndexChange,
  testID,
  TabBarComponent,
  renderTabBar,
  renderLabel,
  tabBarProps,
  ...pages
}: Props<Route>) => {
  const pager = usePager({ navigationState, onIndexChange });
  const { jumpTo, position } = pager;
  return (
    <View style={{ flex: 1 }} testID={testID}>
      <TabBarSlot
        renderLabel={renderLabel}
        renderTabBar={renderTabBar}
        state={{ navigationState, position, jumpTo }}
        TabBarComponent={TabBarComponent}
        tabBarProps={tabBarProps}
      />
      <Pages {...pages} navigationState={navigationState} pager={pager} />
    </View>
  );
};
