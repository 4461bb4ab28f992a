/*
 * Shows three tab views: one with a header that scrolls away, a plain one, and one whose tabs can
 * be removed. Each keeps its own selection and feeds it back through `navigationState`. The first
 * two remember an index, which suffices because their routes don't change; the third remembers a
 * key.
 */
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { FlatList } from '../../controls/FlatList';
import { ListItem } from '../../controls/ListItem';
import { CollapsibleFlatList } from '../../controls/TabView/CollapsibleFlatList';
import { CollapsibleScrollView } from '../../controls/TabView/CollapsibleScrollView';
import { CollapsibleTabView } from '../../controls/TabView/CollapsibleTabView';
import { TabView } from '../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import { Section } from './Section';

const ROUTES = [
  { key: 'posts', title: 'Posts', testID: 'TAB_posts' },
  { key: 'positions', title: 'Positions of the portfolio', testID: 'TAB_positions' },
  { key: 'notes', title: 'Notes', testID: 'TAB_notes' },
  { key: 'watchlist', title: 'Watchlist', testID: 'TAB_watchlist' },
];

const TEXTS = { header: 'A header', action: 'Follow', remove: 'Remove the first' };

/**
 * Long enough to make the lists scroll far; the numbers are unique and thus serve as keys.
 */
const ROWS = Array.from({ length: 1000 }, (_, index) => index + 1);

export const TabSection = () => {
  const [index, setIndex] = useState(0);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    // Ends the refresh after one second; `false` is the argument that the timer passes on.
    setTimeout(setRefreshing, 1000, false);
  };
  return (
    <Section title="Tabs">
      <View style={styles.frame}>
        <CollapsibleTabView
          isRefreshing={isRefreshing}
          navigationState={{ index, routes: ROUTES }}
          onIndexChange={setIndex}
          onStartRefresh={refresh}
          renderScene={({ route }) => <Scene name={route.title} tabKey={route.key} />}
          renderScrollHeader={() => <Header />}
          sceneContainerStyle={{ paddingTop: 16 }}
          TabBarComponent={TextWidthTabBar}
          testID="TABS"
        />
      </View>
      <PlainTabs />
      <PassingTabs />
    </Section>
  );
};

/**
 * Starts on the middle one of three tabs, so the indicator doesn't begin at the edge.
 */
const PlainTabs = () => {
  const [index, setIndex] = useState(1);
  return (
    <View style={styles.plain}>
      <TabView
        navigationState={{ index, routes: ROUTES.slice(0, 3) }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <Typography>{route.title}</Typography>}
        tabBarProps={{ scrollEnabled: false, indicatorStyle: { backgroundColor: 'currentColor' } }}
      />
    </View>
  );
};

/** The indicator must stay below the selected tab and visible when another tab is removed. */
const PassingTabs = () => {
  const [routes, setRoutes] = useState(ROUTES);
  // The key outlives a shift of the positions. With `watchlist` selected, removing the first tab
  // again and again moves its index from 3 to 2, 1 and 0, while the selection stays.
  const [selected, select] = useState('watchlist');
  // If the selected tab is itself removed, this is -1; `Math.max` below then falls back to the
  // first remaining tab. The button is disabled at one route, so the list never becomes empty.
  const index = routes.findIndex(({ key }) => key === selected);
  return (
    <View style={styles.plain}>
      <TabView
        navigationState={{ index: Math.max(index, 0), routes }}
        onIndexChange={(next) => select(routes[next]?.key ?? '')}
        renderScene={() => (
          <Button disabled={routes.length < 2} onPress={() => setRoutes(routes.slice(1))}>
            {TEXTS.remove}
          </Button>
        )}
        TabBarComponent={TextWidthTabBar}
        testID="PASSING_TABS"
      />
    </View>
  );
};

const Header = () => (
  <View style={styles.header}>
    <Typography.Headline>{TEXTS.header}</Typography.Headline>
    <Button>{TEXTS.action}</Button>
  </View>
);

/**
 * Covers both kinds of scrolling content under the collapsing header: a scroll view for `notes`
 * and a list for the other tabs. The list gets its collapsible implementation through
 * `FlatListComponent`.
 */
const Scene = ({ tabKey, name }: { tabKey: string; name: string }) =>
  tabKey === 'notes' ? (
    <CollapsibleScrollView>
      <Typography>{name}</Typography>
    </CollapsibleScrollView>
  ) : (
    <FlatList
      data={ROWS}
      FlatListComponent={CollapsibleFlatList}
      keyExtractor={String}
      renderItem={({ item }) => <ListItem label={`${name} ${item}`} />}
    />
  );

/**
 * The fixed heights bound the tab views inside the gallery. The header takes 300 of the frame's
 * 700, which leaves room to see it collapse.
 */
const styles = RStyleSheet.create({
  frame: { height: 700 },
  plain: { height: 160 },
  header: { height: 300, gap: 16, padding: 16 },
});
