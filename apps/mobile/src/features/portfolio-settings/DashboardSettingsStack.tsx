import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { PortfoliosSettingsScreen } from './general/PortfoliosSettingsScreen';
import { PortfolioSettingsScreen } from './one/PortfolioSettingsScreen';

const { INDEX, PORTFOLIO_SETTINGS } = ROUTE.DASHBOARD_SETTINGS;

export const screens: ScreenDescription[] = [
  {
    name: INDEX,
    component: PortfoliosSettingsScreen,
    i18nTitleKey: 'dashboard:portfolios_settings',
  },
  { name: PORTFOLIO_SETTINGS, component: PortfolioSettingsScreen },
];

/** The settings of all portfolios, and of each one. */
export const DashboardSettingsStack = makeStack(function DashboardSettings() {
  return <NativeStack initialRouteName={INDEX} screens={useScreensTranslatedTitle(screens)} />;
});
