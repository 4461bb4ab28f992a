import { SUPPORTED_CURRENCIES_RECORD } from '@korvane/settings/choices';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CurrencySelector } from '../../../components/CurrencySelector';
import { SvgContainer } from '../../../controls/SvgContainer';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { DASHBOARD_SETTINGS_ITEM_HEIGHT, SECTION_TITLE_PADDING } from '../sizes';
import { useCurrencyChange } from './use-currency-change';

const { ACTUAL_CURRENCY_BADGE, CURRENCY_OPTION } = TEST_IDS.INVESTMENT_SCREEN;

/** Lets the user choose the currency of all amounts. */
export const CurrencySettings = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const currency = useCurrency();
  const change = useCurrencyChange();
  const { sign } = SUPPORTED_CURRENCIES_RECORD[currency] ?? { sign: '' };
  return (
    <View style={style}>
      <Typography.Headline headingLevel={2} size="large" style={styles.title}>
        {t('dashboard:your_currency')}
      </Typography.Headline>
      <CurrencySelector
        onChange={change}
        preview={
          <View style={styles.row} testID={CURRENCY_OPTION}>
            <Typography style={styles.label}>{t('shared:currency')}</Typography>
            <Typography color="secondary" testID={ACTUAL_CURRENCY_BADGE}>
              {[currency, sign].join(' · ')}
            </Typography>
            <SvgContainer>
              <ChevronRightOutlined />
            </SvgContainer>
          </View>
        }
        value={currency}
      />
    </View>
  );
};

const styles = RStyleSheet.create({
  title: { marginBottom: SECTION_TITLE_PADDING },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    height: DASHBOARD_SETTINGS_ITEM_HEIGHT,
  },
  label: { flex: 1 },
});
