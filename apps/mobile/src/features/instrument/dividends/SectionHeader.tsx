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
  /** The length of the longest amount in the table. */
  amountLength: number;
  /** The total of the last earlier year with dividends. */
  prevTotalValue: number | null;
  /** A fraction. */
  divYield: number;
};

/** The header of a year, with its total. */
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
        <Typography.Headline headingLevel={2} size="medium">
          {year}
        </Typography.Headline>
        <View style={COLUMNS.figures}>
          <View style={COLUMNS.figure}>
            <Typography.Numeric size="medium">
              {divYield ? formatPercent(divYield, { locale }) : '-'}
            </Typography.Numeric>
          </View>
          <View style={COLUMNS.figure}>
            {/* The current year is incomplete and can't be compared. */}
            {year < dayjs().year() && <GrowthRate growth={growth} size="medium" />}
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

type GrowthRateProps = { growth: number | null; size: 'medium' | 'small'; testID?: string };

/** Shows a fraction as a gain or loss in percent, or a dash if it is unknown. */
export const GrowthRate = ({ growth, ...props }: GrowthRateProps) => (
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
