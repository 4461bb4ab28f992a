import { PortfolioAnalyticsScreen } from './allocation/PortfolioAnalyticsScreen';
import { PortfolioDividendsScreen } from './dividends/PortfolioDividendsScreen';
import { PortfolioPerformanceScreen } from './performance/PortfolioPerformanceScreen';
import { SoldPositionsScreen } from './sold/SoldPositionsScreen';

/** The screens with details of a portfolio, each with the text beside the last of its amounts. */
export const DETAILS = [
  { name: 'the performance', component: PortfolioPerformanceScreen, last: 'Total return' },
  { name: 'the dividends', component: PortfolioDividendsScreen, last: 'Net total received' },
  { name: 'the allocation', component: PortfolioAnalyticsScreen, last: 'Wrist watch from 1968' },
  { name: 'the sold positions', component: SoldPositionsScreen, last: 'Siemens' },
];
