import { type DividendsKpis, getFormattedValue } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import { BaseKPIView } from './BaseKPIView';

const KPI_IDS = TEST_IDS.PORTFOLIO_DIVIDENDS_SCREEN;

type Props = Pick<DividendsKpis, 'yield_ttm' | 'yoc_ttm'>;

/** The yields of the last twelve months. */
export const DividendKPIs = ({ yield_ttm, yoc_ttm }: Props) => {
  const { t, i18n } = useTranslation();
  return (
    <View style={styles.cards}>
      <BaseKPIView
        styled
        testID={KPI_IDS.PORTFOLIO_KPI_YIELD_TTM}
        title={t('dashboard:yieldTTM')}
        value={getFormattedValue(yield_ttm, i18n.language)}
      />
      <BaseKPIView
        styled
        testID={KPI_IDS.PORTFOLIO_KPI_YOC_TTM}
        title={t('dashboard:yocTTM')}
        value={getFormattedValue(yoc_ttm, i18n.language)}
      />
    </View>
  );
};

const styles = RStyleSheet.create({ cards: { flexDirection: 'row', gap: 8, marginTop: 4 } });
