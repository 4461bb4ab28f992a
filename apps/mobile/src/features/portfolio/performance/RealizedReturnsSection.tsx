import type { BreakdownRow, BreakdownSection } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatAbsoluteValue } from '@korvane/utils';
import { View } from 'react-native';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import {
  PortfolioSensitiveInfo,
  SharedPortfolioSensitiveInfo,
} from '../../../components/SensitiveInfo';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { BaseRow } from './BaseRow';

/** A section that explains a part of the return. */
export const RealizedReturnsSection = ({ section }: { section: BreakdownSection }) => (
  <View style={styles.section}>
    <Typography.Headline headingLevel={2} size="medium">
      {section.title}
    </Typography.Headline>
    {section.rows.map((row) => (
      <RealizedReturnsRow key={row.id} row={row} />
    ))}
  </View>
);

const RealizedReturnsRow = ({ row }: { row: BreakdownRow }) => {
  const { id, title, description, absolute, relative, signDisplay } = row;
  const locale = useTranslation().i18n.language;
  const currency = useCurrency();
  return (
    <BaseRow
      helper={description}
      style={styles.row}
      testID={ROW_IDS[id.toUpperCase()]}
      title={title}
      titleProps={{ size: 'medium', numberOfLines: 2 }}
    >
      {relative !== undefined && (
        <SharedPortfolioSensitiveInfo action="hide">
          <RelativeReturn size="small" style={styles.relative} value={relative * 100} />
        </SharedPortfolioSensitiveInfo>
      )}
      <View style={styles.absolute}>
        <PortfolioSensitiveInfo sensitive>
          <Typography.Numeric numberOfLines={1} size="small">
            {formatAbsoluteValue({ value: absolute, currency, locale, signDisplay })}
          </Typography.Numeric>
        </PortfolioSensitiveInfo>
      </View>
    </BaseRow>
  );
};

const ROW_IDS: Record<string, string> = TEST_IDS.PORTFOLIO_PERFORMANCE;

const styles = RStyleSheet.create({
  section: { gap: 4, paddingTop: 20, paddingHorizontal: 16 },
  row: { minHeight: 32 },
  relative: { marginLeft: 12 },
  // Aligns the amounts and the percentages of all rows.
  absolute: { alignItems: 'flex-end', minWidth: 104, marginLeft: 12 },
});
