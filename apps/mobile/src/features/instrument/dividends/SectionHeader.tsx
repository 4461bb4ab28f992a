import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { dayjs, formatPercent } from '@korvane/utils';
import { memo } from 'react';
import { View } from 'react-native';
import { ColumnAmount } from '../../../components/dividends/ColumnAmount';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import { TEST_IDS } from '../../../test-ids';
import { COLUMNS } from './columns';
import { getGrowthRate } from './get-dividends';
import { useAmountFormat } from './use-amount-format';

type Props = {
  year: number;
  totalValue: number;
  /** Of the longest amount in the table. */
  amountLength: number;
  /** The total of the year with dividends before. */
  prevTotalValue: number | null;
  /** A fraction. */
  divYield: number;
};

/** What a year came to. */
export const SectionHeader = memo(
  ({ year, totalValue, amountLength, prevTotalValue, divYield }: Props) => {
    const locale = useTranslation().i18n.language;
    const { palette } = useTheme();
    const formatAmount = useAmountFormat();
    const growth = getGrowthRate(totalValue, prevTotalValue);
    return (
      <View
        style={[COLUMNS.row, styles.header, { backgroundColor: palette.backgroundBody }]}
        testID={TEST_IDS.DIVIDENDS.ALL_PAGE.YEAR_LIST_HEADER}
      >
        <Typography.Headline role="heading" size="medium">
          {year}
        </Typography.Headline>
        <View style={COLUMNS.figures}>
          <View style={COLUMNS.figure}>
            <Typography.Numeric size="medium">
              {divYield ? formatPercent(divYield, { locale }) : '-'}
            </Typography.Numeric>
          </View>
          <View style={COLUMNS.figure}>
            {/* A year that isn't over can't be compared. */}
            {year < dayjs().year() && <Change growth={growth} size="medium" />}
          </View>
          <View style={COLUMNS.amount}>
            <ColumnAmount length={amountLength} size="medium">
              {formatAmount(totalValue)}
            </ColumnAmount>
          </View>
        </View>
      </View>
    );
  },
);

type ChangeProps = { growth: number | null; size: 'medium' | 'small'; testID?: string };

/** A fraction as a gain or loss; what isn't known is a dash. */
export const Change = ({ growth, ...props }: ChangeProps) => (
  <RelativeReturn
    {...props}
    value={(growth ?? Number.NaN) * 100}
    signDisplay="auto"
    withIcon={false}
  />
);

const styles = RStyleSheet.create({
  header: { justifyContent: 'space-between', paddingVertical: 8 },
});
