import { useTranslation } from '@korvane/translations';
import { PerformanceValue, RStyleSheet, Tag, Typography, useTheme } from '@korvane/ui-kit';
import { isNullish } from '@korvane/utils';
import { memo } from 'react';
import { View } from 'react-native';
import { INFO_HELPER_FLOAT_TEXT_STYLE, InfoHelper } from '../../../components/InfoHelper';
import { TEST_IDS } from '../../../test-ids';
import { Section } from '../Section';

type Row = {
  /** The name of the period. */
  title: string;
  growthType: string | null;
  formattedValue: string | null;
  /** A fraction. */
  value: number | null;
};

const { GROWTH_ROW, GROWTH_TAG, GROWTH_VALUE } = TEST_IDS.SECURITY_DETAILS.DIVIDENDS_TAB;

/** Shows the yearly growth of the dividends for several periods. */
export const InstrumentDividendsGrowth = memo(({ growth }: { growth: readonly Row[] }) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  if (growth.length === 0) return null;
  const name = t('instrument:growth_cagr');
  const title = (
    <View style={styles.title}>
      <Typography.Headline headingLevel={2} size="large">
        {name}
      </Typography.Headline>
      <InfoHelper
        iconColor={palette.textSecondary}
        iconStyle={INFO_HELPER_FLOAT_TEXT_STYLE}
        size={20}
        title={name}
      >
        {t('instrument:growth_cagr_explanation')}
      </InfoHelper>
    </View>
  );
  return (
    <Section title={title}>
      <View style={styles.rows}>
        {growth.map((row) => (
          <Growth key={row.title} {...row} />
        ))}
      </View>
    </Section>
  );
});

const Growth = ({ title, growthType, formattedValue, value }: Row) => (
  <View style={styles.row} testID={`${GROWTH_ROW}_${title}`}>
    <Typography.Headline size="medium">{title}</Typography.Headline>
    {!isNullish(growthType) && <Tag testID={GROWTH_TAG}>{growthType}</Tag>}
    <View style={styles.value} testID={GROWTH_VALUE}>
      <PerformanceValue {...(formattedValue ? {} : UNKNOWN)} isPositive={(value ?? 0) >= 0}>
        {formattedValue?.replace(/^-/, '') ?? '-'}
      </PerformanceValue>
    </View>
  </View>
);

/** An unknown value is shown neither as a gain nor as a loss. */
const UNKNOWN = { colored: false, withIcon: false };

const styles = RStyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { marginLeft: 'auto' },
});
