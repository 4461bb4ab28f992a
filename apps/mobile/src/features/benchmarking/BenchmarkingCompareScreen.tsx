import { type ComparisonPoint, getItemsWithReturn, useBenchmarking } from '@korvane/instruments';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { formatTooltipDate } from '../../components/chart/tooltips/format-tooltip-date';
import { ListPage } from '../../controls/ListPage';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { useBenchmarkingContext } from './benchmarking-context';
import { BenchmarkingChart } from './components/compare/BenchmarkingChart';
import { Items } from './components/compare/Items';
import { Loader } from './components/compare/Loader';
import { useBenchmarkSelection } from './components/compare/use-benchmark-selection';

/** Compares the chosen instruments and portfolios in one chart, and lists their returns. */
export const BenchmarkingCompareScreen = makeScreen(function BenchmarkingCompare() {
  const { disabled, items } = useBenchmarkingContext();
  const { data, error, initialLoading, quotes, refetch } = useBenchmarking(items);
  const { start, end, ...selection } = useBenchmarkSelection(data);
  if (initialLoading) return <Loader />;
  return (
    <Page hasNavigation>
      <ListPage>
        <BenchmarkingChart
          {...selection}
          failed={Boolean(error) && data.length === 0}
          onRetry={() => refetch()}
          quotes={quotes}
          style={styles.chart}
        />
        <Typography align="center" color="secondary" style={styles.period}>
          {getDays([start ?? data[0], end ?? data.at(-1)])}
        </Typography>
        <Items disabled={disabled} items={getItemsWithReturn(start, end, items, quotes)} />
      </ListPage>
    </Page>
  );
});

/** Formats the period of the returns. */
const getDays = (points: readonly (ComparisonPoint | undefined)[]) =>
  points
    .flatMap((point) => point ?? [])
    .map(({ timestamp }) => formatTooltipDate(timestamp, TimeseriesPeriod.ALLTIME, false))
    .join(' – ');

const styles = RStyleSheet.create({
  chart: { width: '100%', height: 250 },
  period: { marginTop: 8 },
});
