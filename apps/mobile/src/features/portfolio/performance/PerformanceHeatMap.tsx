import type { PerformancePeriod, PerformanceTree } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import { formatNumber, TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { Divider } from '../../../controls/Divider';
import { getColor } from './get-color';
import type { PerformanceChartProps } from './performance-chart';

/** How many years are shown before the user expands the chart. */
const MAX_ROWS = 4;

/** Shows the return of each quarter, with a color for how high it was. */
export const PerformanceHeatMap = ({ data, period }: PerformanceChartProps) => {
  const { t } = useTranslation();
  const [isExpanded, expand] = useState(false);
  const rows = toHeatMapChartData(data, period);
  const quarters = Object.keys(rows[0]?.quarters ?? {});
  if (rows.length === 0) return null;
  return (
    <>
      <View style={styles.map}>
        <View aria-hidden style={styles.row}>
          <View style={styles.year} />
          {quarters.map((quarter) => (
            <Typography.Headline
              key={quarter}
              align="center"
              color="secondary"
              size="medium"
              style={styles.quarter}
            >
              {nameQuarter(quarter)}
            </Typography.Headline>
          ))}
        </View>
        {rows.slice(0, isExpanded ? undefined : MAX_ROWS).map(({ year, quarters: cells }) => (
          <View key={year} style={styles.row}>
            <Typography.Headline
              color="secondary"
              numberOfLines={1}
              size="medium"
              style={styles.year}
            >
              {year}
            </Typography.Headline>
            {Object.entries(cells).map(([quarter, cell]) => (
              <Cell key={quarter} label={`${nameQuarter(quarter)} ${year}`} quarter={cell} />
            ))}
          </View>
        ))}
        {rows.length > MAX_ROWS && (
          <Button
            color="link"
            iconEnd={isExpanded ? <ChevronUpOutlined /> : <ChevronDownOutlined />}
            onPress={() => expand(!isExpanded)}
            size="large"
            type="text"
          >
            {t(isExpanded ? 'shared:show_less' : 'shared:show_more')}
          </Button>
        )}
      </View>
      <Divider />
    </>
  );
};

const Cell = ({ label, quarter }: { label: string; quarter: PerformancePeriod }) => {
  const { i18n } = useTranslation();
  const { palette } = useTheme();
  const [backgroundColor, color] = getColor(quarter, palette);
  const text = formatNumber(quarter.insights.ttwror * 100, {
    locale: i18n.language,
    maximumFractionDigits: 2,
    minimumFractionDigits: 0,
  });
  const isEmpty = quarter.timeseries.length === 0;
  return (
    <View
      accessible
      aria-label={isEmpty ? label : `${label}: ${text} %`}
      role="img"
      style={[styles.cell, { backgroundColor }]}
    >
      {!isEmpty && (
        <Typography.Numeric adjustsFontSizeToFit numberOfLines={1} size="medium" style={{ color }}>
          {text}
        </Typography.Numeric>
      )}
    </View>
  );
};

/** Returns the years, newest first. */
const toHeatMapChartData = ({ byYear = {} }: PerformanceTree, period: string) =>
  Object.entries(byYear)
    .filter(([year]) => period === TimeseriesPeriod.ALLTIME || year === period)
    .map(([year, { byQuarter }]) => ({ year, quarters: byQuarter }))
    .reverse();

const nameQuarter = (quarter: string) => `Q${quarter}`;

const styles = RStyleSheet.create({
  map: { gap: 10, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  year: { width: 40 },
  quarter: { flex: 1 },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
});
