import { PortfolioAnalyticsScreen } from './allocation/PortfolioAnalyticsScreen';
import { PortfolioDividendsScreen } from './dividends/PortfolioDividendsScreen';
import { PortfolioPerformanceScreen } from './performance/PortfolioPerformanceScreen';
import { SoldPositionsScreen } from './sold/SoldPositionsScreen';

/** The screens with a portfolio's details, each with a text that appears with the last amount. */
export const DETAILS = [
  { name: 'the performance', component: PortfolioPerformanceScreen, last: 'Total return' },
  { name: 'the dividends', component: PortfolioDividendsScreen, last: 'Net total received' },
  { name: 'the allocation', component: PortfolioAnalyticsScreen, last: 'iShares Core MSCI World' },
  { name: 'the sold positions', component: SoldPositionsScreen, last: 'Siemens' },
];
