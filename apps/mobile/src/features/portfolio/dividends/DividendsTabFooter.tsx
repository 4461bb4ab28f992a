import type { DividendsInsights, DividendsKpis } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import { DividendRelativeValue, DividendTotalValue } from './Figures';
import { isAlltimeRoute } from './to-dividends-chart-data';

const KPI_IDS = TEST_IDS.PORTFOLIO_DIVIDENDS_SCREEN;

type Props = {
  dividendsInsights: DividendsInsights;
  kpis: DividendsKpis;
  route: string;
  /** Further figures. */
  children?: ReactNode;
};

/** The totals of the tab. */
export const DividendsTabFooter = ({ dividendsInsights, kpis, route, children }: Props) => {
  const { t } = useTranslation();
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
      {children}
    </View>
  );
};

const styles = RStyleSheet.create({
  footer: { gap: 8, padding: 16 },
  line: {
    flexDirection: 'row',
    // An enlarged amount may need a line of its own.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
