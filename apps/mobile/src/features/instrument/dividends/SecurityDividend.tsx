/*
 * Shows one dividend payment as a table row: the ex-date, the pay date, the yield, the growth
 * since the previous payment and the amount. The widths come from COLUMNS, so the cells line up
 * with the titles and the years. The growth is calculated here from amount and prevAmount, while
 * the yield arrives ready as a fraction. Every date goes through Day, and the amount is formatted
 * in the currency of the user's settings.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatDate } from '@korvane/utils';
import { memo } from 'react';
import { View } from 'react-native';
import { Badge } from '../../../components/dividends/Badge';
import { ColumnAmount } from '../../../components/dividends/ColumnAmount';
import { TEST_IDS } from '../../../test-ids';
import { getBadgeType } from './badge-type';
import { COLUMNS } from './columns';
import { getGrowthRate } from './get-dividends';
import { GrowthRate } from './SectionHeader';
import { useAmountFormat } from './use-amount-format';

/**
 * All props are strings, numbers or null, so memo compares them by value and skips a row whose
 * figures are unchanged, even if the parent builds new objects.
 */
type Props = {
  payDate: string;
  exDate: string | null;
  amount: number;
  /** The length of the longest amount in the table. */
  amountLength: number;
  /** The amount of the previous payment. */
  prevAmount: number | null;
  dividendType: string;
  /** A fraction. */
  yieldAmount: number | null;
};

/** A row with one dividend. */
export const SecurityDividend = memo(
  ({ payDate, exDate, amount, amountLength, prevAmount, dividendType, yieldAmount }: Props) => {
    const formatAmount = useAmountFormat();
    // Undefined for a regular payment that has been made and for other types such as 'special';
    // the row then has no badge.
    const type = getBadgeType(payDate, dividendType);
    const { YEAR_LIST_ITEM, YEAR_LIST_ITEM_PERCENT } = TEST_IDS.DIVIDENDS.ALL_PAGE;
    return (
      <View style={styles.payment}>
        {type && <Badge type={type} />}
        <View style={COLUMNS.row} testID={`${YEAR_LIST_ITEM}_${payDate}`}>
          <View style={COLUMNS.date}>
            <Day>{exDate}</Day>
          </View>
          <View style={[COLUMNS.date, styles.right]}>
            <Day>{payDate}</Day>
          </View>
          <View style={COLUMNS.figures}>
            <View style={COLUMNS.figure}>
              <GrowthRate growth={yieldAmount} size="small" />
            </View>
            <View style={COLUMNS.figure}>
              <GrowthRate
                growth={getGrowthRate(amount, prevAmount)}
                size="small"
                testID={YEAR_LIST_ITEM_PERCENT}
              />
            </View>
            <View style={COLUMNS.amount}>
              <ColumnAmount length={amountLength} size="small">
                {formatAmount(amount)}
              </ColumnAmount>
            </View>
          </View>
        </View>
      </View>
    );
  },
);

/**
 * A missing date becomes a dash, so the column keeps its place when exDate is null.
 */
const Day = ({ children: date }: { children: string | null }) => {
  const { i18n } = useTranslation();
  return (
    <Typography numberOfLines={1} size="medium">
      {date ? formatDate(date, 'day', i18n.language) : '-'}
    </Typography>
  );
};

const styles = RStyleSheet.create({
  payment: { paddingVertical: 8 },
  right: { alignItems: 'flex-end' },
});
