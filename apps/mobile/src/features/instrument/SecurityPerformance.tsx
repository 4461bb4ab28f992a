import { type InstrumentDetails, useTimeseries } from '@korvane/instruments';
import { ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { formatNumber, formatPercent, ReturnState } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { CompareButton } from '../../components/CompareButton';
import {
  InteractablePerformanceChart,
  prepareChart,
} from '../../components/chart/InteractablePerformanceChart';
import { TimeseriesTabBar } from '../../components/TimeseriesTabBar';
import { NextStep } from '../../navigation/NextStep';
import { TEST_IDS } from '../../test-ids';
import { PriceRow } from './PriceRow';
import { formatQuotedPrice, useQuotation } from './quotation';
import { SimulatedPrices } from './SimulatedPrices';
import { useChartHeight } from './sizes';
import { useFailure } from './use-failure';

/** Shows the price and the chart. Touching the chart shows the price at that time. */
export const SecurityPerformance = ({ instrument }: { instrument: InstrumentDetails }) => {
  const { i18n } = useTranslation();
  useEffect(prepareChart, []);
  const chartHeight = useChartHeight();
  const quotation = useQuotation(instrument);
  const {
    changePeriod,
    currentPrice,
    disabledPeriods,
    error,
    instrumentReturn,
    isCrypto,
    isInitialLoading,
    periods,
    refetch,
    selectedPeriod,
    setPointedValue,
    threshold,
    timeseries,
  } = useTimeseries({
    focused: useIsFocused(),
    lastValue: quotation.lastValue,
    variables: { currency: quotation.asked, isin: instrument.symbol },
  });
  const isKnown = timeseries.length > 0;
  const { isFailed, retry } = useFailure({ error, isKnown, period: selectedPeriod, refetch });
  const hasChart = disabledPeriods.length < periods.length;
  const isWaiting = hasChart && !isKnown && !isFailed;

  const locale = i18n.language;
  const signed = { currency: quotation.currency, locale, signDisplay: 'exceptZero' } as const;

  return (
    <>
      <PriceRow
        currentPrice={currentPrice}
        isReturnKnown={!isWaiting}
        quotation={quotation}
        threshold={threshold}
        // The current price stays visible while another period is loaded.
        value={instrumentReturn?.value ?? currentPrice}
      />
      {hasChart && (
        <>
          <InteractablePerformanceChart
            currentPrice={currentPrice}
            failed={isFailed}
            getSelectionPerformance={({ value: start }, { value: end }) => ({
              relative: formatPercent(end / start - 1, signed),
              absolute: formatNumber(end - start, signed),
              positive: { absolute: end >= start, relative: end >= start },
            })}
            getSelectionPointLabel={({ value }) => formatQuotedPrice(value, quotation, { locale })}
            hasCryptoData={isCrypto}
            hasIntradayData={!instrument.noIntradayData}
            loaded={isKnown}
            onPointHover={(point) => setPointedValue(point?.value || null)}
            onRetry={retry}
            period={selectedPeriod}
            positive={instrumentReturn?.state === ReturnState.POSITIVE}
            returnType={ReturnType.ABSOLUTE}
            style={[styles.chart, { height: chartHeight }]}
            threshold={threshold}
            timeseries={timeseries}
          />
          <NextStep>
            <CompareButton instrument={instrument} />
            <TimeseriesTabBar
              onChange={changePeriod}
              periods={periods.map((period) => ({
                ...period,
                disabled: period.disabled && !isInitialLoading,
              }))}
              selected={selectedPeriod}
              testID={TEST_IDS.PORTFOLIO_SCREEN.CHART_OPTION}
            />
            <SimulatedPrices />
          </NextStep>
        </>
      )}
    </>
  );
};

const styles = RStyleSheet.create({ chart: { marginTop: 8 } });
