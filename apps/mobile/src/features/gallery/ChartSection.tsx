/*
 * Renders charts from sample prices: a live one with selectable periods, the special states of the
 * interactive chart, and small static ones. The live example and the states go through PriceChart,
 * which derives the threshold and the direction from the series and lets the caller override them.
 * Sample series are built once from the shared prices, while the current price, the period and the
 * touched point are state of LiveChart. The components below ChartSection are constants, which
 * works because they are first used when it renders.
 */
import { ReturnType } from '@korvane/settings';
import { Button, Typography } from '@korvane/ui-kit';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { formatNumber, formatPercent, TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { ActionsRow } from '../../components/ActionsRow';
import { InteractablePerformanceChart } from '../../components/chart/InteractablePerformanceChart';
import type { ChartPoint, Series } from '../../components/chart/model/point';
import { StaticPerformanceChart } from '../../components/chart/StaticPerformanceChart';
import { PriceDots } from '../../components/PriceDots';
import { TimeseriesTabBar } from '../../components/TimeseriesTabBar';
import { day, listDecades, year } from './prices';
import { Row, Section } from './Section';

const { ALLTIME, INTRADAY, MONTH, YEAR } = TimeseriesPeriod;

/**
 * Every value is equal, so the chart gets a price range of zero.
 */
const flat = day.map((point) => ({ ...point, value: 100 }));
/**
 * Keeps the first 180 points and cuts the later ones to 45 %, so a price of 200 would become 90
 * from index 180 on.
 */
const crash = year.map((point, index) => ({
  ...point,
  value: index < 180 ? point.value : point.value * 0.45,
}));

/**
 * Passed to useState as an initializer, so the series are built once per mounted LiveChart. There
 * is no entry for WEEK, hence the Partial. The day is cut to its first 110 points, and the month
 * is the last 22 points of the year.
 */
const listPeriods = (): Partial<Record<TimeseriesPeriod, Series>> => ({
  [INTRADAY]: day.slice(0, 110),
  [MONTH]: year.slice(-22),
  [YEAR]: year,
  [ALLTIME]: listDecades(),
});
/**
 * WEEK is disabled here because listPeriods has no series for it.
 */
const OPTIONS = [
  { label: '1D', value: INTRADAY },
  { label: '1W', value: TimeseriesPeriod.WEEK, disabled: true },
  { label: '1M', value: MONTH },
  { label: '1Y', value: YEAR },
  { label: 'Max', value: ALLTIME },
];

/**
 * The keys are shown as headings and the values are spread into PriceChart. The empty series for
 * loading and failure differ only in their flags, and "One price" has a first point that is also
 * its last.
 */
const STATES = {
  'A crash': { timeseries: crash, period: YEAR },
  'Nothing moves': { timeseries: flat, period: INTRADAY },
  'One price': { timeseries: day.slice(0, 1), period: INTRADAY },
  Loading: { timeseries: [], period: INTRADAY, loaded: false },
  Failed: { timeseries: [], period: INTRADAY, failed: true, onRetry: () => {} },
};

const ACTIONS = [
  { key: 'watch', title: 'Watch', Icon: StarOutlined },
  { key: 'add', title: 'Add to portfolio', Icon: StarOutlined },
];

const QUOTE = 'Quote';

/**
 * The small charts use their first price as key, so the three series must start with different
 * values. Their direction is set by position: the first is drawn as negative whatever its prices
 * are.
 */
export const ChartSection = () => (
  <Section title="Charts">
    <LiveChart />
    <ActionsRow actions={ACTIONS} />
    {Object.entries(STATES).map(([name, state]) => (
      <View key={name}>
        <Typography>{name}</Typography>
        <PriceChart {...state} />
      </View>
    ))}
    <Row>
      {[day, year.slice(-30), flat].map((timeseries, index) => (
        <StaticPerformanceChart
          key={timeseries[0]?.value}
          positive={index > 0}
          style={{ width: 90, height: 45 }}
          threshold={timeseries[0]?.value}
          timeseries={timeseries}
        />
      ))}
    </Row>
  </Section>
);

/** An example with a changing price. Touching the chart shows the price at that time. */
const LiveChart = () => {
  const [period, setPeriod] = useState<TimeseriesPeriod>(INTRADAY);
  // Only the value is kept, since the series don't change after mounting; a new current price
  // isn't written into them.
  const [periods] = useState(listPeriods);
  // The fallback covers a period without a series.
  const timeseries = periods[period] ?? [];
  // A press on the button multiplies this by a factor from 0.99 up to just under 1.01, so 386.4
  // becomes something between about 382.54 and 390.26.
  const [price, setPrice] = useState(386.4);
  // Null means that no point is touched, and the current price is shown instead.
  const [pointed, setPointed] = useState<ChartPoint | null>(null);
  const first = timeseries[0]?.value ?? 0;
  // The large number and the chart's direction follow the touched point, while PriceDots and
  // currentPrice keep the real price.
  const value = pointed?.value ?? price;
  return (
    <View>
      <Row>
        <Typography.Numeric size="hero" testID="PRICE">
          {formatPrice(value)}
        </Typography.Numeric>
        <PriceDots value={price} />
        <Button onPress={() => setPrice(price * (0.99 + Math.random() * 0.02))} size="small">
          {QUOTE}
        </Button>
      </Row>
      <PriceChart
        currentPrice={price}
        onPointHover={setPointed}
        period={period}
        positive={value >= first}
        timeseries={timeseries}
      />
      <TimeseriesTabBar onChange={setPeriod} periods={OPTIONS} selected={period} testID="PERIOD" />
    </View>
  );
};

type PriceChartProps = Partial<Parameters<typeof InteractablePerformanceChart>[0]> & {
  timeseries: Series;
  period: TimeseriesPeriod;
};

/**
 * The remaining props are spread last, so LiveChart's own `positive` replaces the one computed
 * here from the last point. For a selection from 200 to 210, the absolute change is 10 and the
 * relative one 210 / 200 - 1 = 0.05. An unchanged price counts as positive but gets no sign.
 */
const PriceChart = ({ timeseries, ...props }: PriceChartProps) => {
  // An empty series gives 0 here and for the last value too, so it counts as positive.
  const first = timeseries[0]?.value ?? 0;
  return (
    <InteractablePerformanceChart
      getSelectionPerformance={(start, end) => ({
        absolute: formatPrice(end.value - start.value, 'exceptZero'),
        relative: formatPercent(end.value / start.value - 1, {
          locale: 'en',
          signDisplay: 'exceptZero',
        }),
        positive: { absolute: end.value >= start.value, relative: end.value >= start.value },
      })}
      getSelectionPointLabel={({ value }) => formatPrice(value)}
      hasIntradayData
      positive={(timeseries.at(-1)?.value ?? 0) >= first}
      returnType={ReturnType.ABSOLUTE}
      style={{ height: 250, marginHorizontal: -16 }}
      threshold={first}
      timeseries={timeseries}
      {...props}
    />
  );
};

/**
 * Currency and locale are fixed, so these prices don't follow the language chosen in the gallery.
 * Without signDisplay, a gain has no plus sign.
 */
const formatPrice = (value: number, signDisplay?: 'exceptZero') =>
  formatNumber(value, { currency: 'EUR', locale: 'en', signDisplay });
