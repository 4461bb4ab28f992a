import { InstrumentCategoryEnum } from '@korvane/gql';
import { useDashboards } from '@korvane/portfolio';
import { useInstrumentsDailyTop, useMostSearchedByCategory } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { TEST_IDS } from '../../../../test-ids';
import { FlatList } from '../../../../ui-kit/FlatList';
import { TabView } from '../../../../ui-kit/TabView/TabView';
import { TextWidthTabBar } from '../../../../ui-kit/TabView/TextWidthTabBar';
import { PortfolioItem } from './PortfolioItem';
import { proxiedIndices } from './proxied-indices';
import { SearchItem } from './SearchItem';

const { CRYPTO, ETF, INDEX, STOCK } = InstrumentCategoryEnum;
const POPULAR = 'POPULAR';
const PORTFOLIOS = 'PORTFOLIOS';
const { TABS: TEST_ID } = TEST_IDS.BENCHMARKING;

const TABS = [
  { key: POPULAR, i18nKey: 'benchmarking:popular', testID: TEST_ID.POPULAR },
  { key: INDEX, i18nKey: 'benchmarking:indices', testID: TEST_ID.INDICES },
  { key: STOCK, i18nKey: 'benchmarking:stocks', testID: TEST_ID.STOCKS },
  { key: CRYPTO, i18nKey: 'benchmarking:crypto', testID: TEST_ID.CRYPTO },
  { key: PORTFOLIOS, i18nKey: 'benchmarking:portfolios', testID: TEST_ID.PORTFOLIOS },
] as const;

/** What many want to compare with, and what is one's own. */
export const SearchTabView = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const routes = TABS.map(({ i18nKey, ...tab }) => ({ ...tab, title: t(i18nKey) }));
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route: { key } }) => {
        if (key === POPULAR) return <PopularTab />;
        if (key === PORTFOLIOS) return <PortfoliosTab />;
        return key === INDEX ? <ProxiedIndices /> : <MostSearchedTab category={key} />;
      }}
      TabBarComponent={TextWidthTabBar}
    />
  );
};

const POPULAR_CATEGORIES = [STOCK, CRYPTO, ETF];
const ALL = Number.POSITIVE_INFINITY;

const PopularTab = () => {
  const { data } = useInstrumentsDailyTop({ categories: POPULAR_CATEGORIES, limit: ALL });
  return <Instruments data={data} />;
};

const MostSearchedTab = ({ category }: { category: InstrumentCategoryEnum }) => {
  const [data] = useMostSearchedByCategory({ category }, ALL);
  return <Instruments data={data} />;
};

const ProxiedIndices = () => <Instruments data={proxiedIndices} />;

const Instruments = ({ data }: { data: readonly ComponentProps<typeof SearchItem>[] }) => (
  <FlatList
    contentContainerStyle={styles.list}
    data={data}
    keyExtractor={({ symbol }) => symbol}
    renderItem={({ item }) => <SearchItem {...item} />}
  />
);

const PortfoliosTab = () => {
  const [data] = useDashboards();
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PortfolioItem {...item} />}
    />
  );
};

const styles = RStyleSheet.create({ list: { paddingHorizontal: 16, paddingVertical: 8 } });
