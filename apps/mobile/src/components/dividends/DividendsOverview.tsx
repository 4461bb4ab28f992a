import { getNetAmount, safeDivide } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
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
  /** May hide the total of a month. */
  PriceWrapper?: PriceWrapper;
};

/** The next and the latest months with dividends. */
export const DividendsOverview = ({ dividends, PriceWrapper }: Props) => {
  const { i18n } = useTranslation();
  const months = getDividendsOverviewData(dividends, undefined, i18n.language);
  const colors = getDividendsColors(dividends);
  const maxAmount = Math.max(...months.map(({ total }) => total));
  return (
    <View testID={TEST_IDS.DIVIDENDS.CHARTS}>
      {months.map((month, index) => (
        <DividendsOverviewBar
          {...month}
          key={month.month}
          colors={colors}
          isLast={index === months.length - 1}
          maxAmount={maxAmount}
          PriceWrapper={PriceWrapper}
        />
      ))}
    </View>
  );
};

type BarProps = OverviewMonth & {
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
  maxAmount,
  isLast,
  colors,
  PriceWrapper,
}: BarProps) => {
  const { i18n } = useTranslation();
  const currency = useCurrency();
  const price = (
    <Typography.Numeric
      adjustsFontSizeToFit
      align="right"
      numberOfLines={1}
      size="medium"
      style={styles.price}
      testID={TEST_IDS.DIVIDENDS.CHART_PRICE}
    >
      {formatPayout(total, { currency, locale: i18n.language })}
    </Typography.Numeric>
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
              // biome-ignore lint/suspicious/noArrayIndexKey: one instrument may pay twice a month.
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
        {PriceWrapper ? <PriceWrapper width={60}>{price}</PriceWrapper> : price}
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52 },
  month: { flex: 1, marginRight: 18 },
  column: { flex: 3 },
  bar: { flexDirection: 'row', height: 8, overflow: 'hidden', borderRadius: 4 },
  total: { alignItems: 'flex-end', width: 60, marginLeft: 18 },
  price: { width: 60 },
});
