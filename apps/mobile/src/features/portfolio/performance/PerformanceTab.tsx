import type { BreakdownSection, PerformancePeriod, PerformanceTree } from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { EmptyComponent } from '../../../components/EmptyComponent';
import { Divider } from '../../../controls/Divider';
import { ListPage } from '../../../controls/ListPage';
import { useScrollSettings } from '../../../controls/use-scroll-settings';
import { VirtualizedScrollView } from '../../../controls/VirtualizedScrollView';
import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { TEST_IDS } from '../../../test-ids';
import { PerformanceBarChart } from './PerformanceBarChart';
import { PerformanceHeatMap } from './PerformanceHeatMap';
import { PerformanceLineChart } from './PerformanceLineChart';
import { PerformanceTotals } from './PerformanceTotals';
import { PerformanceView } from './performance-view';
import { RealizedReturnsSection } from './RealizedReturnsSection';

const PERFORMANCE_CHART_BY_VIEW = {
  [PerformanceView.BAR]: PerformanceBarChart,
  [PerformanceView.HEATMAP]: PerformanceHeatMap,
  [PerformanceView.LINE]: PerformanceLineChart,
};

type Props = {
  performance: PerformanceTree;
  getPeriodBreakdown: (period?: PerformancePeriod) => BreakdownSection[];
  /** A year, or "alltime". */
  period: string;
  view: PerformanceView;
};

/** Shows one period: a chart, where the return comes from, and the totals. */
export const PerformanceTab = ({ performance, getPeriodBreakdown, period, view }: Props) => {
  const scrollSettings = useScrollSettings();
  const shown =
    period === TimeseriesPeriod.ALLTIME
      ? performance.alltime
      : performance.byYear?.[Number(period)];
  const Chart = PERFORMANCE_CHART_BY_VIEW[view];
  const chart = (
    <ErrorBoundary ErrorFallback={EmptyComponent}>
      <Chart data={performance} period={period} />
    </ErrorBoundary>
  );
  // The heat map has one row for each year, so it scrolls together with the page.
  const isScrolling = view === PerformanceView.HEATMAP;
  return (
    <ListPage>
      {!isScrolling && chart}
      <VirtualizedScrollView {...scrollSettings} style={styles.page}>
        {isScrolling && chart}
        {getPeriodBreakdown(shown).map((section) => (
          <RealizedReturnsSection key={section.key} section={section} />
        ))}
      </VirtualizedScrollView>
      <Divider />
      {shown && (
        <PerformanceTotals
          style={styles.footer}
          total={shown.insights.total}
          totalTestID={TEST_IDS.PORTFOLIO_PERFORMANCE.TOTAL_RETURN}
          ttwror={shown.insights.ttwror}
          ttwrorTestID={TEST_IDS.PORTFOLIO_PERFORMANCE.TTWROR}
        />
      )}
    </ListPage>
  );
};

const styles = RStyleSheet.create({ page: { flex: 1 }, footer: { padding: 16 } });
