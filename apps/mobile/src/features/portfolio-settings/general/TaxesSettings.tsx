import { AGGREGATED, useDashboardTaxRate, useSelectedDashboard } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Alert } from '../../../components/Alert';
import { AmountInput } from '../../../controls/AmountInput';
import { TEST_IDS } from '../../../test-ids';
import { SettingSwitch } from '../SettingSwitch';

const { TAX_RATE_INPUT, TAX_SWITCHER } = TEST_IDS.DASHBOARD_SETTINGS;

/** The tax rate that is deducted from the dividends of all portfolios. */
export const TaxesSettings = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const uuid = useSelectedDashboard() || AGGREGATED;
  const { taxRate, taxesEnabled, onTaxRateChange, onTaxesEnabledChange } =
    useDashboardTaxRate(uuid);
  return (
    <View style={style}>
      <Typography.Headline headingLevel={2} size="large" style={styles.title}>
        {t('dashboard:your_tax_settings')}
      </Typography.Headline>
      <SettingSwitch
        label={t('dashboard:dividend_taxes')}
        onChange={onTaxesEnabledChange}
        style={styles.row}
        testID={TAX_SWITCHER}
        value={taxesEnabled}
      />
      {taxesEnabled && (
        <View style={styles.rate}>
          <AmountInput
            label={`${t('dashboard:dividend_tax_rate')} (%)`}
            name="tax-rate"
            onChange={onTaxRateChange}
            testID={TAX_RATE_INPUT}
            unit="%٪"
            value={taxRate}
          />
          <Alert
            iconSize={16}
            localeProps={{ i18nKey: 'dashboard:dividend_taxes_explanation' }}
            type="info"
          />
        </View>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  title: { marginBottom: 24 },
  row: { marginBottom: 24 },
  rate: { gap: 16, marginBottom: 24 },
});
