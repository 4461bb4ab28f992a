import {
  getFullName,
  trackVisitedProfile,
  useIsMe,
  useMyProfileSync,
  useProfile,
  useRelations,
} from '@korvane/profile';
import { getGraphQlNativeErrorStatusCode } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { getDefaultVariables } from '../../components/post-list/default-variables';
import { Page } from '../../controls/Page';
import { CollapsibleTabView } from '../../controls/TabView/CollapsibleTabView';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import { useIsDrawing } from '../../hooks/use-is-drawing';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { HeaderRight } from '../../navigation/headers';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { useScrollDisabled } from '../../store/selectors/helpers';
import { TEST_IDS } from '../../test-ids';
import { Header } from './header/Header';
import { HeaderControls } from './header/HeaderControls';
import { useMutualFollowers } from './header/use-mutual-followers';
import { ProfileSkeleton } from './ProfileSkeleton';
import { getProfileTabs, UserProfileTabs } from './profile-tabs';
import { EmptyTabContent } from './tabs/EmptyTabContent';
import { PinnedPost } from './tabs/PinnedPost';
import { TabNotice } from './tabs/TabNotice';
import { UserActivityTab } from './tabs/UserActivityTab';
import { useProfileTabViewRefresh } from './use-profile-tab-view-refresh';

const ProfilePortfolioTab = makeLazyComponent(
  async () => (await import('./tabs/ProfilePortfolioTab')).ProfilePortfolioTab,
);
const ProfileWatchlistTab = makeLazyComponent(
  async () => (await import('./tabs/ProfileWatchlistTab')).ProfileWatchlistTab,
);

const { ACTIVITY, BOOKMARK, PORTFOLIO, WATCHLIST } = UserProfileTabs;

/** The profile page of any member, the signed-in one included. */
export const Profile = ({ username }: { username: string }) => {
  const { t } = useTranslation();
  const isMe = useIsMe(username);
  const { dashboard, error, initialLoading, meta, profile, refetch } = useProfile({
    variables: { username },
    onCompleted: (_, details) => trackVisitedProfile({ isMe, ...details }),
  });
  const { isBlocked } = useRelations(profile);
  useRefetchFromBackground(refetch);

  const { mutual, isLoading } = useMutualFollowers(username, profile);
  const isDrawing = useIsDrawing(initialLoading || isLoading);
  const [index, setIndex] = useState(0);
  const routes = getProfileTabs(t);
  const { isRefreshing, onStartRefresh } = useProfileTabViewRefresh(
    routes[index]?.key ?? ACTIVITY,
    username,
  );
  const isScrollable = !useScrollDisabled();

  if (isDrawing) {
    return (
      <Page>
        <ProfileSkeleton username={username} />
      </Page>
    );
  }
  if (!profile) {
    // The API answers 404 when no account has this username.
    const isMissing = !error || getGraphQlNativeErrorStatusCode(error) === 404;
    if (!isMissing) {
      return (
        <Page>
          <ScreenFailed onRetry={() => void refetch()} />
        </Page>
      );
    }
    const missing = (
      <NotFoundScreen
        message={t('not_found:profile', { username })}
        title={t('not_found:title', { type: t('shared:profile') })}
      />
    );
    return isMe ? <OwnNameMissing username={username}>{missing}</OwnNameMissing> : missing;
  }
  return (
    <Page hasNavigation testID={TEST_IDS.SCREENS.USER_PROFILE_SCREEN}>
      <HeaderRight>
        <HeaderControls profile={profile} />
      </HeaderRight>
      <CollapsibleTabView
        isRefreshing={isRefreshing}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        onStartRefresh={onStartRefresh}
        renderScene={({ route }) => {
          switch (route.key) {
            case PORTFOLIO:
              return <ProfilePortfolioTab index={route.index} profile={profile} />;
            case WATCHLIST:
              return <ProfileWatchlistTab index={route.index} profile={profile} />;
            default:
              if (isBlocked) return <TabNotice textKey="profile:profile_blocked" />;
              return (
                <UserActivityTab
                  defaultVariables={getDefaultVariables(route.key, username)}
                  index={route.index}
                  isOpen={route.index === index}
                  isRefreshing={isRefreshing}
                  ListEmptyComponent={<EmptyTabContent routeKey={route.key} />}
                  ListHeaderComponent={
                    route.key === BOOKMARK ? undefined : (
                      <PinnedPost isReCollapseNeed={isRefreshing} username={username} />
                    )
                  }
                />
              );
          }
        }}
        renderScrollHeader={() => (
          <Header
            dashboard={dashboard}
            isRefreshing={isRefreshing}
            isSamplePortfolio={!meta.hasPortfolio}
            mutual={mutual}
            profile={profile}
            title={getFullName(profile)}
          />
        )}
        sceneContainerStyle={styles.scene}
        scrollEnabled={isScrollable}
        swipeEnabled={isScrollable}
        TabBarComponent={TextWidthTabBar}
        testID={TEST_IDS.TABVIEW.USER_PROFILE}
      />
    </Page>
  );
};

/**
 * Used if the API doesn't know the stored username of the signed-in member, for instance because
 * another device has changed it. Loads the current one before it shows that the profile is missing.
 */
const OwnNameMissing = ({ children, username }: { children: ReactNode; username: string }) => {
  const { loading } = useMyProfileSync();
  if (!loading) return children;
  return (
    <Page>
      <ProfileSkeleton username={username} />
    </Page>
  );
};

const styles = RStyleSheet.create({ scene: { paddingTop: 16 } });
