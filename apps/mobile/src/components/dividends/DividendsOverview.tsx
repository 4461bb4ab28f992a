import { getNetAmount, safeDivide } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEXTS_APART } from '../../controls/texts-apart';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { ColumnAmount } from './ColumnAmount';
import { type DividendsColors, getDividendsColors } from './colors';
import { formatPayout } from './format-payout';
import {
  getDividendsOverviewData,
  type OverviewDividend,
  type OverviewMonth,
} from './overview-data';
import { Timeline } from './Timeline';

type PriceWrapper = ComponentType<{
  children: ReactNode;
  width?: number;
  style?: StyleProp<ViewStyle>;
}>;

type Props = {
  dividends: readonly OverviewDividend[];
  /** Wraps the total of a month, for instance to hide it. */
  PriceWrapper?: PriceWrapper;
};

/** The next and the latest months with dividends. */
export const DividendsOverview = ({ dividends, PriceWrapper }: Props) => {
  const locale = useTranslation().i18n.language;
  const currency = useCurrency();
  const months = getDividendsOverviewData(dividends, undefined, locale).map((month) => ({
    ...month,
    price: formatPayout(month.total, { currency, locale }),
  }));
  const colors = getDividendsColors(dividends);
  const maxAmount = Math.max(...months.map(({ total }) => total));
  const priceLength = Math.max(...months.map(({ price }) => price.length));
  return (
    <View {...TEXTS_APART} testID={TEST_IDS.DIVIDENDS.CHARTS}>
      {months.map((month, index) => (
        <DividendsOverviewBar
          {...month}
          key={month.month}
          colors={colors}
          isLast={index === months.length - 1}
          maxAmount={maxAmount}
          priceLength={priceLength}
          PriceWrapper={PriceWrapper}
        />
      ))}
    </View>
  );
};

type BarProps = OverviewMonth & {
  /** The formatted total. */
  price: string;
  /** Length of the longest total. */
  priceLength: number;
  maxAmount: number;
  isLast: boolean;
  colors: DividendsColors;
  PriceWrapper?: PriceWrapper;
};

const DividendsOverviewBar = ({
  month,
  dividends,
  announced,
  total,
  price,
  priceLength,
  maxAmount,
  isLast,
  colors,
  PriceWrapper,
}: BarProps) => {
  const amount = (
    <ColumnAmount
      align="right"
      length={priceLength}
      size="medium"
      style={styles.price}
      testID={TEST_IDS.DIVIDENDS.CHART_PRICE}
    >
      {price}
    </ColumnAmount>
  );
  return (
    <View style={styles.row} testID={TEST_IDS.DIVIDENDS.CHART}>
      <Timeline isAnnounced={announced} isLast={isLast} />
      <Typography.Headline
        adjustsFontSizeToFit
        color={announced ? 'secondary' : 'primary'}
        numberOfLines={1}
        size="medium"
        style={styles.month}
        testID={TEST_IDS.DIVIDENDS.CHART_DATE}
      >
        {month}
      </Typography.Headline>
      <View aria-hidden style={styles.column}>
        <View style={[styles.bar, { width: `${safeDivide(total, maxAmount) * 100}%` }]}>
          {dividends.map((dividend, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: an instrument can pay twice a month.
              key={`${dividend.isin} ${index}`}
              style={{
                width: `${safeDivide(getNetAmount(dividend), total) * 100}%`,
                backgroundColor: colors[dividend.announced ? 'future' : 'paid'].get(dividend.isin),
              }}
              testID={TEST_IDS.DIVIDENDS.SEGMENT}
            />
          ))}
        </View>
      </View>
      <View style={styles.total}>
        {PriceWrapper ? <PriceWrapper width={60}>{amount}</PriceWrapper> : amount}
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52 },
  // Wide enough for "Sept. 25".
  month: { width: 62, marginRight: 18 },
  column: { flex: 1 },
  bar: { flexDirection: 'row', height: 8, overflow: 'hidden', borderRadius: 4 },
  // Wide enough for eight characters in full size, such as "119,70 €".
  total: { alignItems: 'flex-end', width: 72, marginLeft: 18 },
  price: { width: 72 },
});
