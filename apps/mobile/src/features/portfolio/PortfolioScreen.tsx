/*
 * Loads the list of portfolios and decides between an invitation, a skeleton, an error and the
 * swipeable pages. The selected uuid lives in the store: a swipe dispatches `select`, and the new
 * selection comes back as `shown`, which determines the active page. The outer component handles
 * loading and missing data, so the inner one can rely on a usable list.
 */
import { useIsLoggedIn } from '@korvane/auth';
import { getRequiredAction } from '@korvane/connections';
import { select, useDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { useFeatureFlag } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useShowPortfolioPushReminder } from '../../components/push/use-show-push-reminder';
import { Page } from '../../controls/Page';
import { TabView } from '../../controls/TabView/TabView';
import { useDashboardTitle } from '../../hooks/use-dashboard-title';
import { makeScreen } from '../../navigation/make-screen';
import { EDGES, SafeAreaView } from '../../navigation/SafeAreaView';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { useCompleteOnboardingOnClientSide } from '../../navigation/use-complete-onboarding-on-client-side';
import { useScrollDisabled } from '../../store/selectors/helpers';
import { TEST_IDS } from '../../test-ids';
import { useNoteSeen } from '../portfolio-import/web-form/seen-portfolios';
import { ConnectionWatch } from './connection/ConnectionWatch';
import { getRequiredActionIcon } from './connection/required-action-icon';
import { DashboardCTA } from './DashboardCTA';
import { PortfolioScreenHeader } from './PortfolioScreenHeader';
import { Portfolio } from './page/Portfolio';
import { PortfoliosSkeleton } from './page/PortfolioSkeleton';
import { isJustPrepared } from './preparation';
import { SecondDashboardShareAggregated } from './sharing-prompt/SecondDashboardShareAggregated';
import { SHARING_FLAG } from './sharing-prompt/use-trigger-on-second-dashboard-sharing';
import { type PortfolioRoute, TabBarWithAdd } from './TabBarWithAdd';
import { useRenewedPortfolios } from './use-renewed-portfolios';

/** Shows the user's portfolios, one page for each. */
const PortfolioScreenView = () => {
  // The function itself is passed, so React calls it only for the first render, and the fetch
  // policy stays the same while the screen is mounted.
  const [isFresh] = useState(isJustPrepared);
  const [dashboards, { initialLoading, error, refetch }] = useDashboards({
    fetchPolicy: isFresh ? 'cache-first' : 'cache-and-network',
  });
  // Guests have no portfolios, even if the cache still has some from an earlier session.
  const isLoggedIn = useIsLoggedIn();
  // If a refetch fails, the cached list stays visible.
  const isMissing = Boolean(error) && dashboards.length === 0;
  // An empty list proves nothing while it is loading or after a failure. Without this check, the
  // invitation could appear to users who do have portfolios.
  const isKnown = !initialLoading && !isMissing;
  const dashboardsCount = dashboards.filter(({ is_sample }) => !is_sample).length;
  useCompleteOnboardingOnClientSide(dashboardsCount > 0);
  useShowPortfolioPushReminder({ loading: initialLoading, dashboardsCount });
  // `every` is also true for an empty list, so this covers both no portfolios and nothing but
  // samples.
  const hasNone = !isLoggedIn || (isKnown && dashboards.every(({ is_sample }) => is_sample));

  const isSharingOn = useFeatureFlag(SHARING_FLAG);
  const selected = useSelectedDashboard();
  // The selected portfolio may have been deleted.
  const shown = dashboards.find(({ uuid }) => uuid === selected) ?? dashboards[0];

  // Loading is checked before the failure, and the pages come last, so a failed refetch with
  // cached portfolios still ends up there.
  const renderBody = () => {
    if (initialLoading) return <PortfoliosSkeleton />;
    if (isMissing) return <ScreenFailed onRetry={refetch} />;
    return <PortfolioPages dashboards={dashboards} shown={shown?.uuid} />;
  };
  return (
    <SafeAreaView edges={[hasNone ? EDGES.bottom : EDGES.top]}>
      <Page hasNavigation testID={TEST_IDS.SCREENS.PORTFOLIO_SCREEN}>
        {hasNone ? (
          <DashboardCTA />
        ) : (
          <>
            <PortfolioScreenHeader selected={shown?.uuid} />
            {renderBody()}
            {isSharingOn && <SecondDashboardShareAggregated />}
          </>
        )}
      </Page>
    </SafeAreaView>
  );
};

type Dashboards = ReturnType<typeof useDashboards>[0];

type PagesProps = { dashboards: Dashboards; shown?: string };

/**
 * The list has at least one portfolio that is not a sample, because the caller shows the
 * invitation otherwise. As a separate component, it runs its hooks only while there are pages to
 * show.
 */
const PortfolioPages = ({ dashboards, shown }: PagesProps) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isScrollDisabled = useScrollDisabled();
  const getTitle = useDashboardTitle();
  useNoteSeen(dashboards);
  useRenewedPortfolios(
    dashboards.map(({ uuid }) => uuid),
    shown,
  );

  // The uuid serves as the key, so a route leads back to its portfolio both when a page is
  // rendered and when a swipe selects it.
  const routes: PortfolioRoute[] = dashboards.map((dashboard) => ({
    key: dashboard.uuid,
    title: getTitle(dashboard),
    testID: `${TEST_IDS.PORTFOLIO_SCREEN.TAB_BAR}_${dashboard.name}`,
    Icon: getRequiredActionIcon(getRequiredAction(dashboard)),
  }));
  const place = routes.findIndex(({ key }) => key === shown);
  // `findIndex` gives -1 for an unknown uuid, which is no valid tab, so the first one is used
  // instead.
  const index = Math.max(place, 0);
  return (
    <>
      <ConnectionWatch dashboards={dashboards} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={(next) => dispatch(select(routes[next]?.key))}
        renderScene={({ route: { key } }) => {
          // Only one page is active at a time. It subscribes only while the screen has the focus,
          // so it stays active but stops subscribing when the user goes elsewhere.
          const isActive = key === shown;
          return <Portfolio active={isActive} subscribe={isFocused && isActive} uuid={key} />;
        }}
        swipeEnabled={!isScrollDisabled && routes.length > 1}
        TabBarComponent={TabBarWithAdd}
        testID={TEST_IDS.TABVIEW.PORTFOLIO}
      />
    </>
  );
};

/**
 * The wrapper's safe area is skipped because the view brings its own, whose edge depends on
 * whether the invitation is shown.
 */
export const PortfolioScreen = makeScreen(PortfolioScreenView, { safeAreaProps: { skip: true } });
