import type { FinancialSpan, FinancialSpans } from '@korvane/instruments';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { PercentageBar } from '../../../controls/PercentageBar';
import { Ends } from './Ends';

type Props = {
  spans: FinancialSpans;
  /** The width of the mark for the current price, in percent of the bar. */
  gapWidth: number;
};

/**
 * Shows the lowest and highest price of a day and a year, and where the current price is between
 * them.
 */
export const PerformancePeriods = ({ spans: { intraday, year }, gapWidth }: Props) =>
  [intraday, year].map(
    (span) =>
      span && (
        <View key={span.title} style={styles.period}>
          <Typography color="secondary" numberOfLines={1} size="medium" style={styles.title}>
            {span.title}
          </Typography>
          <PerformanceSpan gapWidth={gapWidth} span={span} />
        </View>
      ),
  );

export const PerformanceSpan = ({ gapWidth, span }: { gapWidth: number; span: FinancialSpan }) => (
  <>
    <Ends end={span.highFormatted} start={span.lowFormatted} />
    <PercentageBar
      innerStyle={[GLIDING, { marginLeft: `${span.barOffset}%` }]}
      style={styles.bar}
      value={gapWidth}
    />
  </>
);

/** Animates the mark when the price changes. */
const GLIDING = { transitionProperty: 'marginLeft', transitionDuration: 300 } as const;

const styles = RStyleSheet.create({
  period: { marginBottom: 20 },
  title: { marginBottom: 4 },
  bar: { marginTop: 8 },
});
