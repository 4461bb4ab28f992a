import type { StyleProp, ViewStyle } from 'react-native';
import { EmptyComponent } from '../../../components/EmptyComponent';
import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { PortfolioAnalytics } from '../allocation/PortfolioAnalytics';
import { PortfolioDividends } from '../dividends/PortfolioDividends';
import { PortfolioPerformance } from '../performance/PortfolioPerformance';
import { PortfolioSoldPositions } from '../sold/PortfolioSoldPositions';
import { TransactionsOverview } from '../transactions/TransactionsOverview';
import { WhileInSight } from './WhileInSight';

type Props = {
  /** Whether performance and dividends are shown. */
  hasEarnings: boolean;
  shared: boolean;
  /** The style of each section. */
  style: StyleProp<ViewStyle>;
};

/** The sections below the positions of a portfolio. */
export const LowerSections = ({ hasEarnings, shared, style }: Props) => (
  <>
    {hasEarnings && (
      <>
        <ErrorBoundary ErrorFallback={EmptyComponent}>
          <WhileInSight>
            <PortfolioPerformance style={style} />
          </WhileInSight>
        </ErrorBoundary>
        <ErrorBoundary ErrorFallback={EmptyComponent}>
          <PortfolioDividends style={style} />
        </ErrorBoundary>
      </>
    )}
    <WhileInSight>
      <PortfolioAnalytics style={style} />
    </WhileInSight>
    <PortfolioSoldPositions style={style} />
    {!shared && <TransactionsOverview style={style} />}
  </>
);
