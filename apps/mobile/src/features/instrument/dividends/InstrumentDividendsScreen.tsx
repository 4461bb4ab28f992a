import {
  FORECASTING_QUERY_VARIABLES,
  getInstrumentName,
  useInstrumentDetails,
} from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { useRef } from 'react';
import { SectionList, View } from 'react-native';
import { AverageChartWithScroll } from '../../../components/dividends/AverageChartWithScroll';
import { Divider } from '../../../controls/Divider';
import { ListPage } from '../../../controls/ListPage';
import { Page } from '../../../controls/Page';
import { useScrollSettings } from '../../../controls/use-scroll-settings';
import { Header } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { InstrumentHeader } from '../InstrumentHeader';
import { SecurityPerformanceHeader } from '../SecurityPerformanceHeader';
import { getInstrumentDividends } from './dividends-of';
import { ListHeader } from './ListHeader';
import { SectionHeader } from './SectionHeader';
import { SecurityDividend } from './SecurityDividend';
import { type DividendRow, type DividendsSection, getSections } from './sections';
import { useAmountFormat } from './use-amount-format';
import { getYearGroups } from './year-groups';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.INSTRUMENT.DIVIDENDS]: { symbol: string };
  }
}

const InstrumentDividends = ({ symbol }: { symbol: string }) => {
  const { t, i18n } = useTranslation();
  const scrollSettings = useScrollSettings();
  const list = useRef<SectionList<DividendRow, DividendsSection>>(null);
  const { details } = useInstrumentDetails({
    // The previous page has loaded the details.
    fetchPolicy: 'cache-first',
    variables: {
      currency: useCurrency(),
      symbol,
      lang: i18n.language,
      useFallback: false,
      dividend_type: FORECASTING_QUERY_VARIABLES,
    },
  });
  const name = getInstrumentName(details);
  const dividends = getInstrumentDividends(details);
  const groups = getYearGroups(dividends, {
    name,
    logo: details?.logo ?? '',
    logo_dark: details?.logo_dark ?? '',
  });
  const sections = getSections(dividends);
  const formatAmount = useAmountFormat();
  const amounts = [...dividends, ...sections.map(({ totalValue: amount }) => ({ amount }))];
  const amountLength = Math.max(...amounts.map(({ amount }) => formatAmount(amount).length));
  if (groups.length === 0) return null;

  return (
    <Page hasNavigation testID={TEST_IDS.SCREENS.SECURITY_DIVIDENDS_SCREEN}>
      {details?.lastValue && (
        <Header>
          <InstrumentHeader
            center={
              <SecurityPerformanceHeader
                instrument={details}
                title={`${name}. ${t('instrument:dividends')}`}
              />
            }
          />
        </Header>
      )}
      <ListPage>
        <AverageChartWithScroll
          data={groups}
          listRef={list}
          period={TimeseriesPeriod.ALLTIME}
          sectionMarkers={sections.map(({ title }) => title)}
        />
        <Divider style={styles.divider} />
        <View style={styles.table}>
          <ListHeader />
          <SectionList
            {...scrollSettings}
            // The list can only scroll to rendered rows.
            initialNumToRender={dividends.length + 2 * sections.length}
            keyExtractor={({ id, isin, ex_date }) => (id ? String(id) : `${isin}${ex_date}`)}
            onScrollToIndexFailed={() => {}}
            ref={list}
            renderItem={({ item }) => (
              <SecurityDividend
                amount={item.amount}
                amountLength={amountLength}
                dividendType={item.dividend_type}
                exDate={item.ex_date}
                payDate={item.pay_date}
                prevAmount={item.prevAmount}
                yieldAmount={item.yield_amount}
              />
            )}
            renderSectionFooter={renderFooter}
            renderSectionHeader={({ section }) => (
              <SectionHeader
                amountLength={amountLength}
                divYield={section.divYield}
                prevTotalValue={section.prevTotalValue}
                totalValue={section.totalValue}
                year={Number(section.title)}
              />
            )}
            sections={sections}
            stickySectionHeadersEnabled
          />
        </View>
      </ListPage>
    </Page>
  );
};

/** Lists all paid and expected dividends of an instrument. */
export const InstrumentDividendsScreen = makeScreen(InstrumentDividends, {
  safeAreaProps: { skip: true },
});

const renderFooter = () => <View style={styles.footer} />;

const styles = RStyleSheet.create({
  divider: { marginVertical: 12 },
  table: { flex: 1, paddingHorizontal: 16 },
  footer: { height: 24 },
});
