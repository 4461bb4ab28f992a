import { type DividendsInsights, getKPIS, useDashboardDividendsInsights } from '@korvane/dividends';
import {
  DashboardFields,
  isSharedDashboard,
  useDashboard,
  useDashboards,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { runAfterInteractions, TimeseriesPeriod } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Page } from '../../../controls/Page';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { useShownTab } from '../../../controls/TabView/use-shown-tab';
import { ErrorFallback } from '../../../navigation/ErrorFallback';
import { HeaderRight } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { navigate } from '../../../navigation/service';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { ShareButton } from '../sharing-prompt/ShareButton';
import { useCurrentFigures } from '../use-current-figures';
import { DividendsTab } from './DividendsTab';
import { PortfolioDividendsSkeleton } from './PortfolioDividendsSkeleton';
import { useInstrumentInfo } from './use-instrument-info';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.DIVIDENDS]: Props;
  }
}

type Props = {
  /** The UUID of a portfolio, or the code of a shared one. */
  uuid: string;
};

/** Shows the received and expected dividends of a portfolio, with one tab for each year. */
const PortfolioDividends = ({ uuid }: Props) => {
  const isShared = isSharedDashboard(uuid);
  const [, { isSample }] = useDashboards();
  const hasReceived = useDashboard(uuid, DashboardFields.DIVIDENDS_RECEIVED) > 0;
  const showPictures = () => navigate(ROUTE.SHARED_ROUTES.DASHBOARD.SHARE_DIVIDENDS, { uuid });
  useCurrentFigures(uuid);
  return (
    <Page hasNavigation testID={TEST_IDS.SCREENS.PORTFOLIO_DIVIDENDS_SCREEN}>
      <PortfolioContextProviderMobile shared={isShared} uuid={uuid}>
        {!isShared && (
          <HeaderRight>
            <ShareButton
              name="dividends"
              onPress={hasReceived && !isSample ? showPictures : undefined}
              testID={TEST_IDS.DASHBOARD.SHARE_DIVIDENDS_BUTTON}
              uuid={uuid}
            />
          </HeaderRight>
        )}
        <Content uuid={uuid} />
      </PortfolioContextProviderMobile>
    </Page>
  );
};

const Content = ({ uuid }: Props) => {
  const { t } = useTranslation();
  const showTab = useShownTab(TimeseriesPeriod.ALLTIME);
  const isOpen = useIsOpen();
  const { dividends, dividendsInsights, error, initialLoading, refetch } =
    useDashboardDividendsInsights({
      currency: useCurrency(),
      fetchPolicy: 'cache-first',
      // The calculation waits for the transition to the screen.
      skipCalculations: !isOpen,
      skipYields: true,
      uuid,
    });
  const kpis = getKPIS({
    dividends,
    portfolioCost: useDashboard(uuid, DashboardFields.MAX_UNREALIZED_PURCHASE_PRICE),
    portfolioTotal: useDashboard(uuid, DashboardFields.TOTAL),
  });
  const getInstrumentInfoByIsin = useInstrumentInfo(uuid, dividends);

  if (error && dividends.length === 0) return <ScreenFailed onRetry={refetch} />;
  if (initialLoading || !isOpen) return <PortfolioDividendsSkeleton />;
  if (!dividendsInsights) {
    return <ErrorFallback text={t('transactions:no_dividend_securities')} withReload={false} />;
  }
  const routes = getTabs(dividendsInsights).map((key) => ({
    key,
    title: key === TimeseriesPeriod.ALLTIME ? t('tools:alltime') : key,
  }));
  return (
    <TabView
      {...showTab(routes)}
      renderLabel={({ route, color }) => (
        <Typography.Headline size="medium" style={{ color }}>
          {route.title}
        </Typography.Headline>
      )}
      renderScene={({ route }) => (
        <DividendsTab
          dividendsInsights={dividendsInsights}
          getInstrumentInfoByIsin={getInstrumentInfoByIsin}
          kpis={kpis}
          route={route.key}
        />
      )}
      TabBarComponent={TextWidthTabBar}
      testID={TEST_IDS.TABVIEW.TRANSACTION}
    />
  );
};

/** Returns all time and the years with dividends, newest first. */
const getTabs = ({ alltime }: DividendsInsights) => {
  const years = Object.entries(alltime.byYear).filter(([, { dividends }]) => dividends.length > 0);
  return [TimeseriesPeriod.ALLTIME, ...years.map(([year]) => year).reverse()];
};

/** Returns whether the transition to the screen has finished. */
const useIsOpen = () => {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => runAfterInteractions(() => setOpen(true)), []);
  return isOpen;
};

export const PortfolioDividendsScreen = makeScreen(PortfolioDividends, {
  safeAreaProps: { skip: true },
});
