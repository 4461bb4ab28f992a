import { GET_PROFILE_ACTIVITIES } from '@korvane/activities';
import { useMyBaseProfile } from '@korvane/profile';
import { type TextKey, useTranslation } from '@korvane/translations';
import { useScrollToTop } from '@react-navigation/native';
import { createRef, type ReactNode, type RefObject, useState } from 'react';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { getDefaultVariables } from '../../components/post-list/default-variables';
import { TabView } from '../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import type { TabRoute } from '../../controls/TabView/tabs';
import { useShownTab } from '../../controls/TabView/use-shown-tab';
import { useProgressPostCreationState, useScrollDisabled } from '../../store/selectors/helpers';
import { ActivityFeedTab, type ActivityList } from './ActivityFeedTab';
import { TabListEmpty } from './TabListEmpty';
import type { FeedQuery } from './use-feed-post-query';

export type ActivityTabRoute = TabRoute & {
  key: ActivityTab;
  label: TextKey;
  /** Set on the page of a hashtag. */
  hashtag?: string;
};

type Props = {
  routes: ActivityTabRoute[];
  initialTab: ActivityTab;
  /** Replaces the query of the feed for all tabs. */
  query?: FeedQuery;
  /** Called when the user selects a tab. */
  onTabChange?: (index: number) => void;
  testID?: string;
  /** Draws what comes before the tabs and depends on the one that is shown. */
  children?: (shown: ActivityTab | undefined) => ReactNode;
};

/** The tab in which a new post appears. */
const RECENT_INDEX = 1;

/** Feeds as tabs. Each tab keeps its scroll position. */
export const ActivityTabView = ({
  routes,
  initialTab,
  query,
  onTabChange,
  testID,
  children,
}: Props) => {
  const { t } = useTranslation();
  const username = useMyBaseProfile()?.username;
  const isScrollDisabled = useScrollDisabled();
  const { navigationState, onIndexChange } = useShownTab(initialTab)(
    routes.map((route) => ({ ...route, title: t(route.label) })),
  );
  const current = routes[navigationState.index]?.key;
  const [lists] = useState(createListRefs);
  useScrollToTop(lists[current ?? ActivityTab.TRENDING]);

  const isCreating = Boolean(useProgressPostCreationState().progress);
  const [wasCreating, setWasCreating] = useState(false);
  if (isCreating !== wasCreating) {
    setWasCreating(isCreating);
    if (isCreating) onIndexChange(RECENT_INDEX);
  }

  const select = (index: number) => {
    onTabChange?.(index);
    onIndexChange(index);
  };

  return (
    <>
      {children?.(current)}
      <TabView
        keyboardDismissMode="on-drag"
        navigationState={navigationState}
        onIndexChange={select}
        renderScene={({ route }) => {
          const { key, hashtag } = route;
          const isOfMember = key === ActivityTab.BOOKMARK;
          if (isOfMember && !username) return null;
          return (
            <ActivityFeedTab
              active={key === current}
              hashtag={hashtag}
              ListEmptyComponent={<TabListEmpty route={route} showTrending={() => select(0)} />}
              listRef={lists[key]}
              query={isOfMember && username ? getBookmarksQuery(username) : query}
              type={key}
            />
          );
        }}
        swipeEnabled={!isScrollDisabled}
        TabBarComponent={TextWidthTabBar}
        tabBarProps={{ tabStyle: { height: 32, alignItems: 'flex-start' } }}
        testID={testID}
      />
    </>
  );
};

const createListRefs = () =>
  Object.fromEntries(
    Object.values(ActivityTab).map((key) => [key, createRef<ActivityList>()]),
  ) as Record<ActivityTab, RefObject<ActivityList | null>>;

const getBookmarksQuery = (username: string): FeedQuery => ({
  query: GET_PROFILE_ACTIVITIES,
  variables: getDefaultVariables(ActivityTab.BOOKMARK, username),
});
