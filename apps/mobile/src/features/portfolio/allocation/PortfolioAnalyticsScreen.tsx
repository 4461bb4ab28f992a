import {
  type DashboardBreakdownType,
  DashboardFields,
  isSharedDashboard,
  useDashboard,
  useDashboardBreakdown,
  useReloadDashboard,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { ReturnSwitcher } from '../../../components/returns/ReturnSwitcher';
import { ListPage } from '../../../controls/ListPage';
import { Page } from '../../../controls/Page';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { useShownTab } from '../../../controls/TabView/use-shown-tab';
import { HeaderRight } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { TEST_IDS } from '../../../test-ids';
import { ShareButton } from '../sharing-prompt/ShareButton';
import { useCurrentFigures } from '../use-current-figures';
import { useDashboardSubscription } from '../use-dashboard-subscription';
import { BaseAnalyticsTab } from './BaseAnalyticsTab';
import { PositionsAnalyticsTab } from './PositionsAnalyticsTab';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.ANALYTICS]: Props;
  }
}

type Props = {
  uuid: string;
  initialTab?: DashboardBreakdownType;
  /** The index of the instrument type that is open at first. */
  selected?: number;
};

/** Shows the allocation of a portfolio, with one tab for each breakdown. */
const PortfolioAnalytics = ({ uuid, initialTab = 'positions', selected }: Props) => {
  const { t } = useTranslation();
  const { breakdown, total } = useDashboardBreakdown(uuid);
  const isFailed = useDashboard(uuid, DashboardFields.FAILED);
  const reload = useReloadDashboard(uuid);
  const showTab = useShownTab(initialTab);
  useDashboardSubscription(uuid, useIsFocused());
  useCurrentFigures(uuid);

  const isShared = isSharedDashboard(uuid);
  const routes = Object.values(breakdown ?? {}).map((view) => ({
    key: view.id,
    title: view.type === 'flat' ? t('dashboard:all_positions') : view.name,
    testID: `${TEST_IDS.PORTFOLIO_SCREEN.ANALYTICS.TAB}_${view.id.toUpperCase()}`,
    view,
  }));
  return (
    <Page hasNavigation>
      {!isShared && (
        <HeaderRight>
          <ShareButton
            name="analytics"
            testID={TEST_IDS.DASHBOARD.SHARE_ANALYTICS_BUTTON}
            uuid={uuid}
          />
        </HeaderRight>
      )}
      {routes.length === 0 && isFailed && <ScreenFailed onRetry={reload} />}
      <PortfolioContextProviderMobile shared={isShared} uuid={uuid}>
        {routes.length > 0 && (
          <TabView
            {...showTab(routes)}
            renderScene={({ route: { view } }) => (
              <ListPage>
                <View style={styles.switcher}>
                  <ReturnSwitcher />
                </View>
                {view.type === 'flat' ? (
                  <PositionsAnalyticsTab data={view.positions} />
                ) : (
                  <BaseAnalyticsTab
                    data={view.groups}
                    defaultSection={view.id === 'types' ? selected : undefined}
                    total={total}
                  />
                )}
              </ListPage>
            )}
            TabBarComponent={TextWidthTabBar}
            testID={TEST_IDS.TABVIEW.ANALYTICS}
          />
        )}
      </PortfolioContextProviderMobile>
    </Page>
  );
};

export const PortfolioAnalyticsScreen = makeScreen(PortfolioAnalytics, {
  safeAreaProps: { skip: true },
});

const styles = RStyleSheet.create({
  switcher: { alignItems: 'flex-end', marginTop: 20, paddingHorizontal: 16 },
});
