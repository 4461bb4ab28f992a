import { useDashboardAggregation, useDashboardTaxAllowance } from '@korvane/portfolio';
import { SUPPORTED_CURRENCIES_RECORD } from '@korvane/settings/choices';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { AmountInput } from '../../../controls/AmountInput';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { SettingSwitch } from '../SettingSwitch';
import { DASHBOARD_SETTINGS_ITEM_HEIGHT } from '../sizes';
import { PortfolioNameInput } from './PortfolioNameInput';

const { SHOW_IN_AGGREGATED, TAX_ALLOWANCE, TAX_ALLOWANCE_INPUT } = TEST_IDS.DASHBOARD_SETTINGS;

type Props = { name: string; uuid: string };

export const PortfolioForm = ({ name, uuid }: Props) => {
  const { t } = useTranslation();
  const currency = useCurrency();
  const aggregation = useDashboardAggregation(uuid);
  const allowance = useDashboardTaxAllowance(uuid);
  return (
    <View style={styles.form}>
      <Typography.Headline headingLevel={2} size="large">
        {t('dashboard:portfolio_name')}
      </Typography.Headline>
      <PortfolioNameInput name={name} uuid={uuid} />
      <Typography.Headline headingLevel={2} size="large">
        {t('dashboard:aggregation')}
      </Typography.Headline>
      <SettingSwitch
        disabled={aggregation.updating}
        label={t('dashboard:show_in_aggregated')}
        onChange={aggregation.onChange}
        style={styles.aggregation}
        testID={SHOW_IN_AGGREGATED}
        value={aggregation.value}
      />
      <SettingSwitch
        label={t('dashboard:tax_free_allowance')}
        onChange={allowance.onEnabledChange}
        style={styles.row}
        testID={TAX_ALLOWANCE}
        value={allowance.enabled}
      />
      {allowance.enabled && (
        <AmountInput
          label={`${t('dashboard:tax_free_allowance_amount')} (${currency})`}
          name="tax-free-allowance"
          onChange={allowance.onAllowanceChange}
          testID={TAX_ALLOWANCE_INPUT}
          unit={`${currency} ${SUPPORTED_CURRENCIES_RECORD[currency]?.sign ?? ''}`}
          value={allowance.allowance}
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  form: { marginBottom: 32 },
  row: { height: DASHBOARD_SETTINGS_ITEM_HEIGHT },
  aggregation: { height: DASHBOARD_SETTINGS_ITEM_HEIGHT, marginTop: 16, marginBottom: 24 },
});
