import { type DividendsInsights, type DividendsKpis, getFormattedValue } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import { BaseKPIView } from './BaseKPIView';
import { DividendRelativeValue, DividendTotalValue } from './Figures';
import { isAlltimeRoute } from './to-dividends-chart-data';

const KPI_IDS = TEST_IDS.PORTFOLIO_DIVIDENDS_SCREEN;

type Props = { dividendsInsights: DividendsInsights; kpis: DividendsKpis; route: string };

/** The totals of the tab. */
export const DividendsTabFooter = ({ dividendsInsights, kpis, route }: Props) => {
  const { t, i18n } = useTranslation();
  const isAlltime = isAlltimeRoute(route);
  const year = dividendsInsights.alltime.byYear[Number(route)];
  const title = `dashboard:${isAlltime ? 'all' : 'year'}_total` as const;
  // Expected dividends aren't received yet, so the total isn't a net amount.
  const isReceived = isAlltime || year?.amount === year?.paidAmount;
  const isNet = isReceived && kpis.total !== kpis.total_brutto;
  return (
    <View style={styles.footer}>
      <View style={styles.line} testID={KPI_IDS.PORTFOLIO_KPI_TOTAL}>
        <Typography.Headline size="medium">
          {t(isNet ? `${title}_netto` : title)}
        </Typography.Headline>
        <DividendTotalValue amount={isAlltime ? kpis.total : year?.amount} size="large" />
      </View>
      {Boolean(year?.growth) && (
        <View style={styles.line}>
          <Typography color="secondary">{t('dashboard:yoy_growth')}</Typography>
          <DividendRelativeValue growthRate={year?.growth} />
        </View>
      )}
      {isAlltime && (
        <View style={styles.cards}>
          <BaseKPIView
            styled
            testID={KPI_IDS.PORTFOLIO_KPI_YIELD_TTM}
            title={t('dashboard:yieldTTM')}
            value={getFormattedValue(kpis.yield_ttm, i18n.language)}
          />
          <BaseKPIView
            styled
            testID={KPI_IDS.PORTFOLIO_KPI_YOC_TTM}
            title={t('dashboard:yocTTM')}
            value={getFormattedValue(kpis.yoc_ttm, i18n.language)}
          />
        </View>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  footer: { gap: 8, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cards: { flexDirection: 'row', gap: 8, marginTop: 4 },
});
