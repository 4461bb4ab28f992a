/*
 * Shows the results of one search in three tabs, below a field where the text can be changed. The
 * route gives the first text and the tab to start with. After that the text lives in the state of
 * this screen, and the lists of all tabs search for the same text. Each list is also told whether
 * its tab is the open one.
 */
import { SearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BouncedSearch } from '../../components/search/BouncedSearch';
import { NoSearchResults, NoSearchResultsHelper } from '../../components/search/NoSearchResults';
import { SearchResultList } from '../../components/search/SearchResultList';
import { getTitle } from '../../components/search/section-titles';
import { Page } from '../../controls/Page';
import { TabView } from '../../controls/TabView/TabView';
import { useShownTab } from '../../controls/TabView/use-shown-tab';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { TEST_IDS } from '../../test-ids';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.MAIN.SEARCH.RESULTS]: Props;
  }
}

/**
 * Serves both as the route's parameters and as the props of the screen, so whoever navigates here
 * has to pass both values.
 */
type Props = { category: SearchSection; search: string };

const { INSTRUMENTS, PROFILES, ACTIVITIES } = SearchSection;
const { SECURITIES, PEOPLE, POSTS } = TEST_IDS.SEARCH.TAB;

/**
 * The order of the tabs. The key is also the category that the list of a tab searches in.
 */
const ROUTES = [
  { key: INSTRUMENTS, testID: SECURITIES },
  { key: PROFILES, testID: PEOPLE },
  { key: ACTIVITIES, testID: POSTS },
];

/** All results of a search, with a tab for each kind. */
const SearchResults = ({ category, search }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // The three tabs share the width equally: a window of 390 gives each 130. It is read by a hook,
  // so the tabs adapt when the window is resized or turned.
  const { width } = useWindowDimensions();
  // The route's search is just the starting value. Later changes of the parameter don't reach this
  // state, and typing doesn't change the parameter.
  const [text, setText] = useState(search);
  // The hook gets the category to start with and returns a function that takes the tabs. The
  // titles are translated here, because they need the current language.
  const tabs = useShownTab(category)(
    ROUTES.map((route) => ({ ...route, title: t(getTitle(route.key)) })),
  );
  const { index, routes } = tabs.navigationState;
  // Undefined if no tab has this index, and then no list counts as open.
  const openTab = routes[index]?.key;
  // Uses the search the screen was opened with, so the heading stays the same while the user types
  // another text.
  const name = `${t('shared:search')}: ${search}`;
  return (
    <Page hasNavigation>
      <Typography.Headline headingLevel={1} size="small" style={styles.name}>
        {name}
      </Typography.Headline>
      <View style={styles.field}>
        <BouncedSearch
          animatable
          clearable
          defaultValue={search}
          name="search"
          onChange={setText}
          placeholder={t('shared:search_result_placeholder')}
        />
      </View>
      <TabView
        {...tabs}
        keyboardDismissMode="on-drag"
        renderLabel={({ route, focused, color }) => (
          <Typography
            size="medium"
            style={{ color: focused ? color : palette.textSecondary }}
            weight="bold"
          >
            {route.title}
          </Typography>
        )}
        renderScene={({ route: { key } }) => (
          <SearchResultList
            category={key}
            isOpen={key === openTab}
            ListEmptyComponent={
              <NoSearchResults isOpen={key === openTab} query={text}>
                {key === INSTRUMENTS && (
                  <NoSearchResultsHelper i18nKey="search:no_results_helper_instruments" />
                )}
              </NoSearchResults>
            }
            search={text}
            source="global"
          />
        )}
        tabBarProps={{
          indicatorStyle: { height: px2dp(1), backgroundColor: palette.linkActive },
          tabStyle: { width: width / ROUTES.length },
        }}
      />
    </Page>
  );
};

export const SearchResultsScreen = makeScreen(SearchResults, { safeAreaProps: { skip: true } });

const styles = RStyleSheet.create({
  // A heading for screen readers only.
  name: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  field: { paddingHorizontal: 16, paddingBottom: 8, paddingTop: 2 },
});
