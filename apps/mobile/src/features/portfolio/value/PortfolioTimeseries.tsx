import {
  beginPage,
  useDashboardTimeseries,
  useHasPositions,
  usePortfolioContext,
} from '@korvane/portfolio';
import { px2dp } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { COMPARE_HEIGHT, CompareButton } from '../../../components/CompareButton';
import { FailedTimeseries } from '../../../components/chart/FailedTimeseries';
import { prepareChart } from '../../../components/chart/InteractablePerformanceChart';
import { TimeseriesTabBar } from '../../../components/TimeseriesTabBar';
import { MovingView } from '../../../controls/MovingView';
import { TEXTS_APART } from '../../../controls/texts-apart';
import type { AppStore } from '../../../store';
import { TEST_IDS } from '../../../test-ids';
import { CHART, PerformanceChartSkeleton } from './PerformanceChartSkeleton';
import { TimeseriesHeader } from './TimeseriesHeader';
import { ValueChart } from './ValueChart';

type Props = {
  /** Whether the portfolio's page is the selected one. */
  active: boolean;
  /** The style of the header. */
  style?: StyleProp<ViewStyle>;
};

/** Shows the value of a portfolio and how it has changed in a period. */
export const PortfolioTimeseries = (props: Props) => {
  const dispatch = useDispatch<AppStore['dispatch']>();
  const { uuid } = usePortfolioContext();
  // A retry mounts the chart again, so that it starts with all periods.
  const [attempt, setAttempt] = useState(0);
  useEffect(prepareChart, []);
  const retry = () => {
    dispatch(beginPage(uuid));
    setAttempt(attempt + 1);
  };
  return <Timeseries {...props} key={attempt} onRetry={retry} />;
};

/** Contains neither value nor return, so that live prices render only the header and the line. */
const Timeseries = ({ active, onRetry, style }: Props & { onRetry: () => void }) => {
  const { uuid, portfolioChartType, shared } = usePortfolioContext();
  const hasPositions = useHasPositions(uuid);
  const {
    changePeriod,
    chart,
    hasCryptoPositions,
    hasIntradayDataPositions,
    hasTimeseries,
    isReturnKnown,
    periodsOptions,
    selectedPeriod,
    setPointedItem,
    shownPeriod,
  } = useDashboardTimeseries({
    active,
    returnType: portfolioChartType,
    uuid,
  });
  const isEmpty = chart.timeseries.length === 0;
  return (
    <View {...TEXTS_APART} testID={TEST_IDS.PORTFOLIO_SCREEN.PERFORMANCE}>
      <TimeseriesHeader chart={chart} isReturnKnown={isReturnKnown} style={style} />
      {isEmpty && hasTimeseries && <PerformanceChartSkeleton />}
      {!hasTimeseries && hasPositions && (
        <View style={FAILED}>
          <FailedTimeseries onRetry={onRetry} />
        </View>
      )}
      {!isEmpty && (
        <>
          <MovingView style={shownPeriod === selectedPeriod ? LIT : DIMMED}>
            <ValueChart
              chart={chart}
              hasCryptoData={hasCryptoPositions}
              hasIntradayData={hasIntradayDataPositions}
              onPoint={setPointedItem}
              period={shownPeriod}
            />
          </MovingView>
          {!shared && <CompareButton uuid={uuid} />}
          <TimeseriesTabBar
            onChange={changePeriod}
            periods={periodsOptions}
            selected={selectedPeriod}
            testID={TEST_IDS.PORTFOLIO_SCREEN.CHART_OPTION}
          />
        </>
      )}
    </View>
  );
};

const LIT = { opacity: 1, transitionProperty: 'opacity', transitionDuration: 200 } as const;
/** Dims the line of the previous period, unless the new one is loaded at once. */
const DIMMED = { ...LIT, opacity: 0.3, transitionDelay: 150 } as const;

/** The height of the chart and its periods. */
const FAILED = { height: CHART.height + COMPARE_HEIGHT + px2dp(48) };
