import { makeStack } from '../../../navigation/make-stack';
import { NativeStack } from '../../../navigation/NativeStack';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';
import { AnalysisDetails } from './AnalysisDetails';
import type { DETAILS } from './analysis-texts';
import { PortfolioAnalysisOverview } from './PortfolioAnalysisOverview';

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

const DETAIL_SCREENS: [name: string, title: string, topic: keyof typeof DETAILS][] = [
  [DIVERSIFICATION, 'Diversification', 'diversification'],
  [RECOMMENDATIONS, 'Recommendations', 'recommendations'],
  [FEES, 'Fees', 'fees'],
  [RISKS, 'Risks', 'risks'],
  [MACRO_FACTORS, 'Macro Factors', 'macroFactors'],
];

const SCREENS: ScreenDescription[] = [
  {
    name: OVERVIEW,
    component: PortfolioAnalysisOverview,
    options: { title: 'Last updated: Today' },
  },
  ...DETAIL_SCREENS.map(([name, title, topic]) => ({
    name,
    component: AnalysisDetails,
    initialParams: { topic },
    options: { title },
  })),
];

/** What was found out about a portfolio. */
export const PortfolioAnalysisStack = makeStack(function PortfolioAnalysis() {
  return <NativeStack screens={SCREENS} />;
});
