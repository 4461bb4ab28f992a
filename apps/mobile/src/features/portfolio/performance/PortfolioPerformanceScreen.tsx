import { isSharedDashboard, useDashboardPerformanceDetailed } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Page } from '../../../controls/Page';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { useShownTab } from '../../../controls/TabView/use-shown-tab';
import { HeaderRight } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { ShareButton } from '../sharing-prompt/ShareButton';
import { useCurrentFigures } from '../use-current-figures';
import { useDashboardSubscription } from '../use-dashboard-subscription';
import { PerformanceLoader } from './PerformanceLoader';
import { PerformanceTab } from './PerformanceTab';
import { PerformanceViewSelect } from './PerformanceViewSelect';
import { PerformanceView } from './performance-view';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.PERFORMANCE]: Props;
  }
}

type Props = {
  /** The UUID of a portfolio, or the code of a shared one. */
  uuid: string;
};

/** Shows the performance of a portfolio, with one tab for each year. */
const PortfolioPerformance = ({ uuid }: Props) => {
  const { t } = useTranslation();
  const showTab = useShownTab(TimeseriesPeriod.ALLTIME);
  const [view, setView] = useState<PerformanceView>(PerformanceView.BAR);
  const { performance, getPeriodBreakdown, hasFailed, initialLoading, refetching, refetch } =
    useDashboardPerformanceDetailed({ currency: useCurrency(), uuid });
  useDashboardSubscription(uuid, useIsFocused());
  useCurrentFigures(uuid);

  const isShared = isSharedDashboard(uuid);
  const routes = [
    { key: TimeseriesPeriod.ALLTIME, title: t('dashboard:performance_timespan_alltime') },
    ...Object.keys(performance.byYear ?? {})
      .reverse()
      .map((year) => ({ key: year, title: year })),
  ];
  const isReady = !initialLoading && !refetching && !hasFailed;
  return (
    <Page hasNavigation>
      <PortfolioContextProviderMobile shared={isShared} uuid={uuid}>
        <HeaderRight>
          {isReady && (
            <View style={styles.actions}>
              {!isShared && (
                <ShareButton
                  name="performance"
                  testID={TEST_IDS.DASHBOARD.SHARE_PERFORMANCE_BUTTON}
                  uuid={uuid}
                />
              )}
              <PerformanceViewSelect onSelect={setView} selected={view} />
            </View>
          )}
        </HeaderRight>
        {hasFailed && !refetching && <ScreenFailed onRetry={refetch} />}
        {(initialLoading || refetching) && <PerformanceLoader />}
        {isReady && (
          <TabView
            {...showTab(routes)}
            renderScene={({ route }) => (
              <PerformanceTab
                getPeriodBreakdown={getPeriodBreakdown}
                performance={performance}
                period={route.key}
                view={view}
              />
            )}
            TabBarComponent={TextWidthTabBar}
            testID={TEST_IDS.TABVIEW.PERFORMANCE}
          />
        )}
      </PortfolioContextProviderMobile>
    </Page>
  );
};

export const PortfolioPerformanceScreen = makeScreen(PortfolioPerformance, {
  safeAreaProps: { skip: true },
});

const styles = RStyleSheet.create({ actions: { flexDirection: 'row', gap: 20 } });
