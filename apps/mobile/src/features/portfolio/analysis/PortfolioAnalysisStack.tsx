/*
 * Registers the overview and the detail screens of an analysis in one native stack. The detail
 * screens share a single component and differ only in the row of a table that gives their route,
 * title and topic.
 */
import type { TextKey } from '@korvane/translations';
import { makeStack } from '../../../navigation/make-stack';
import { NativeStack } from '../../../navigation/NativeStack';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';
import { useScreensTranslatedTitle } from '../../../navigation/use-screens-translated-title';
import { AnalysisDetails } from './AnalysisDetails';
import type { DETAILS } from './analysis-texts';
import { PortfolioAnalysisOverview } from './PortfolioAnalysisOverview';

/**
 * Merges the params of these routes into the app's shared type. `topic` is absent because callers
 * don't pass it.
 */
declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_ANALYSIS.OVERVIEW]: { uuid: string };
    [ROUTE.PORTFOLIO_ANALYSIS.DIVERSIFICATION]: { uuid: string };
    [ROUTE.PORTFOLIO_ANALYSIS.RECOMMENDATIONS]: { uuid: string };
    [ROUTE.PORTFOLIO_ANALYSIS.FEES]: { uuid: string };
    [ROUTE.PORTFOLIO_ANALYSIS.RISKS]: { uuid: string };
    [ROUTE.PORTFOLIO_ANALYSIS.MACRO_FACTORS]: { uuid: string };
  }
}

const { DIVERSIFICATION, FEES, MACRO_FACTORS, OVERVIEW, RECOMMENDATIONS, RISKS } =
  ROUTE.PORTFOLIO_ANALYSIS;

/**
 * A new topic needs a row here, a builder in `DETAILS` and an entry in the route params above.
 */
const DETAIL_SCREENS: [name: string, title: TextKey, topic: keyof typeof DETAILS][] = [
  [DIVERSIFICATION, 'portfolio_analysis:diversification_title', 'diversification'],
  [RECOMMENDATIONS, 'portfolio_analysis:recommendations_title', 'recommendations'],
  [FEES, 'portfolio_analysis:fees_title', 'fees'],
  [RISKS, 'portfolio_analysis:risk_title', 'risks'],
  [MACRO_FACTORS, 'portfolio_analysis:macro_factors_title', 'macroFactors'],
];

/**
 * The overview has no title key, since it sets a title with a date itself. For the others, React
 * Navigation merges `initialParams` with the `uuid` passed on navigation, so the component
 * receives both.
 */
const SCREENS: ScreenDescription[] = [
  { name: OVERVIEW, component: PortfolioAnalysisOverview },
  ...DETAIL_SCREENS.map(([name, i18nTitleKey, topic]) => ({
    name,
    component: AnalysisDetails,
    initialParams: { topic },
    i18nTitleKey,
  })),
];

/** The screens of a portfolio's analysis. */
export const PortfolioAnalysisStack = makeStack(function PortfolioAnalysis() {
  return <NativeStack screens={useScreensTranslatedTitle(SCREENS)} />;
});
