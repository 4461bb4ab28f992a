import { type DividendsInsights, type DividendsKpis, getFormattedValue } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import {
  browserStyle,
  createDynamicStyles,
  px2dp,
  Typography,
  useRowHeight,
} from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { useRef } from 'react';
import { SectionList, useWindowDimensions, View } from 'react-native';
import { AverageChartWithScroll } from '../../../components/dividends/AverageChartWithScroll';
import type {
  DividendsChartGroup,
  DividendsChartItem,
} from '../../../components/dividends/chart-group';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { Divider } from '../../../controls/Divider';
import { ListPage } from '../../../controls/ListPage';
import { useScrollSettings } from '../../../controls/use-scroll-settings';
import { TEST_IDS } from '../../../test-ids';
import { BaseKPIView } from './BaseKPIView';
import { DividendKPIs } from './DividendKPIs';
import { DividendsTabFooter } from './DividendsTabFooter';
import {
  DividendsTabSectionHeader,
  DividendsTabSectionItem,
  SECTION_HEADER_HEIGHT,
  SECTION_ITEM_HEIGHT,
} from './DividendsTabSection';
import {
  type GetInstrumentInfo,
  isAlltimeRoute,
  toDividendsChartData,
} from './to-dividends-chart-data';

/** On lower screens, the whole footer would leave space for only one row of the list. */
const LEAST_HEIGHT = px2dp(730);

type Props = {
  dividendsInsights: DividendsInsights;
  getInstrumentInfoByIsin: GetInstrumentInfo;
  kpis: DividendsKpis;
  /** A year, or "alltime". */
  route: string;
};

type Section = Pick<DividendsChartGroup, 'amount' | 'growth'> & {
  title: string;
  data: DividendsChartItem[];
};

/** The dividends of all years, or of the months of one year, as a chart and as a list. */
export const DividendsTab = ({
  dividendsInsights,
  getInstrumentInfoByIsin,
  kpis,
  route,
}: Props) => {
  const { t, i18n } = useTranslation();
  const styles = useStyles();
  const scrollSettings = useScrollSettings();
  const list = useRef<SectionList<DividendsChartItem, Section>>(null);
  const isAlltime = isAlltimeRoute(route);
  const groups = toDividendsChartData({
    dividendsInsights,
    getInstrumentInfoByIsin,
    route,
    language: i18n.language,
  });
  const sections = groups
    .filter(({ dividends }) => dividends.length > 0)
    .map(({ group, dividends, amount, growth }) => ({
      title: group,
      data: dividends,
      amount,
      growth,
    }))
    .reverse();
  const headerHeight = useRowHeight(SECTION_HEADER_HEIGHT);
  const itemHeight = useRowHeight(SECTION_ITEM_HEIGHT);
  const hasLargeTexts = itemHeight > SECTION_ITEM_HEIGHT;
  const isLow = useWindowDimensions().height < LEAST_HEIGHT;
  // On a low screen or with large texts, the yields follow the list; with both, the total as well.
  const isInList = isLow && hasLargeTexts;
  const yields = isAlltime ? <DividendKPIs {...kpis} /> : undefined;
  const yieldsInList = isLow !== hasLargeTexts ? yields : undefined;
  const footer = (
    <View style={isInList ? styles.listed : [styles.pinned, PINNED]}>
      <Divider />
      <DividendsTabFooter dividendsInsights={dividendsInsights} kpis={kpis} route={route}>
        {!yieldsInList && yields}
      </DividendsTabFooter>
    </View>
  );

  return (
    <ListPage>
      <AverageChartWithScroll
        AverageWrapper={PortfolioSensitiveInfo}
        data={groups}
        listRef={list}
        period={isAlltime ? TimeseriesPeriod.ALLTIME : TimeseriesPeriod.YEAR}
        sectionMarkers={sections.map(({ title }) => title)}
      >
        {isAlltime && (
          <BaseKPIView
            infoText={t('dashboard:noCAGRExplanation')}
            testID={TEST_IDS.PORTFOLIO_DIVIDENDS_SCREEN.PORTFOLIO_KPI_CAGR}
            title={t('dashboard:cagr')}
            value={getFormattedValue(kpis.cagr, i18n.language)}
          />
        )}
      </AverageChartWithScroll>
      <View style={styles.headings}>
        <Typography.Headline color="secondary" size="small">
          {t(isAlltime ? 'tools:year_long' : 'tools:month_long')}
        </Typography.Headline>
        <Typography.Headline color="secondary" size="small">
          {t('dashboard:growth')}
        </Typography.Headline>
      </View>
      <SectionList
        {...scrollSettings}
        contentContainerStyle={styles.list}
        getItemLayout={createGetItemLayout(headerHeight, itemHeight)}
        ListFooterComponentStyle={!isInList && styles.yields}
        ListFooterComponent={isInList ? footer : yieldsInList}
        keyExtractor={({ name, pay_date }, index) => `${name} - ${pay_date}-${index}`}
        ref={list}
        renderItem={({ item }) => <DividendsTabSectionItem {...item} hideSubtitleRow={isAlltime} />}
        renderSectionHeader={({ section }) => <DividendsTabSectionHeader {...section} />}
        sections={sections}
        stickySectionHeadersEnabled
        style={styles.frame}
      />
      {!isInList && footer}
    </ListPage>
  );
};

/**
 * The list counts the header, the rows and the footer of each section. Here, footers have no
 * height.
 */
const createGetItemLayout =
  (header: number, item: number) => (sections: readonly Section[] | null, index: number) => {
    let [offset, place] = [0, index];
    for (const { data } of sections ?? []) {
      if (place === 0) return { index, offset, length: header };
      offset += header;
      if (place <= data.length) {
        return { index, offset: offset + (place - 1) * item, length: item };
      }
      offset += data.length * item;
      if (place === data.length + 1) break;
      place -= data.length + 2;
    }
    return { index, offset, length: 0 };
  };

/** Keeps the total visible while a low browser window scrolls as one page. */
const PINNED = browserStyle({ position: 'sticky', bottom: 0 });

const useStyles = createDynamicStyles(({ palette }) => ({
  headings: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 9,
    paddingHorizontal: 16,
    paddingVertical: 9,
  },
  frame: { flex: 1 },
  list: { paddingHorizontal: 16 },
  // The footer has its own margins.
  listed: { marginHorizontal: -16 },
  pinned: { backgroundColor: palette.backgroundBody },
  yields: { paddingBottom: 16 },
}));
