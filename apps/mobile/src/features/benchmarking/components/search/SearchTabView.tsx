/*
 * Shows a tab for each kind of suggestion and leaves the selection to the rows, which read it from
 * the benchmarking context. Each tab gets its own data: two of them use search hooks, the indices
 * come from a local list and the portfolios from the dashboards. The instrument tabs share one
 * list component that handles waiting, failure and rows.
 */
import { InstrumentCategoryEnum } from '@korvane/gql';
import { useDashboards } from '@korvane/portfolio';
import { useInstrumentsDailyTop, useMostSearchedByCategory } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../../../components/ActivityIndicator';
import { LoadFailed } from '../../../../components/LoadFailed';
import { InstrumentsSkeleton } from '../../../../components/search/InstrumentsSkeleton';
import { FlatList } from '../../../../controls/FlatList';
import { TabView } from '../../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../../controls/TabView/TextWidthTabBar';
import { TEST_IDS } from '../../../../test-ids';
import { PortfolioItem } from './PortfolioItem';
import { proxiedIndices } from './proxied-indices';
import { SearchItem } from './SearchItem';

const { CRYPTO, ETF, INDEX, STOCK } = InstrumentCategoryEnum;
const POPULAR = 'POPULAR';
const PORTFOLIOS = 'PORTFOLIOS';
const { TABS: TEST_ID } = TEST_IDS.BENCHMARKING;

/**
 * The order here is the order of the tabs, and index 0 is open at first. `as const` keeps the keys
 * as literal types, which `renderScene` needs to narrow them.
 */
const TABS = [
  { key: POPULAR, i18nKey: 'benchmarking:popular', testID: TEST_ID.POPULAR },
  { key: INDEX, i18nKey: 'benchmarking:indices', testID: TEST_ID.INDICES },
  { key: STOCK, i18nKey: 'benchmarking:stocks', testID: TEST_ID.STOCKS },
  { key: CRYPTO, i18nKey: 'benchmarking:crypto', testID: TEST_ID.CRYPTO },
  { key: PORTFOLIOS, i18nKey: 'benchmarking:portfolios', testID: TEST_ID.PORTFOLIOS },
] as const;

/** Suggests popular instruments and the user's portfolios. */
export const SearchTabView = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  // Replaces the translation key with the translated title, and keeps `key` and `testID`.
  const routes = TABS.map(({ i18nKey, ...tab }) => ({ ...tab, title: t(i18nKey) }));
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route: { key } }) => {
        if (key === POPULAR) return <PopularTab />;
        if (key === PORTFOLIOS) return <PortfoliosTab />;
        // Only INDEX, STOCK and CRYPTO can get here, so after INDEX the key is a valid category
        // for the request. A new tab that isn't a category needs its own case above.
        return key === INDEX ? <ProxiedIndices /> : <MostSearchedTab category={key} />;
      }}
      TabBarComponent={TextWidthTabBar}
    />
  );
};

/**
 * ETFs have no tab of their own and are requested only here.
 */
const POPULAR_CATEGORIES = [STOCK, CRYPTO, ETF];
const ALL = Number.POSITIVE_INFINITY;

const PopularTab = () => {
  const { data, error, loading, refetch } = useInstrumentsDailyTop({
    categories: POPULAR_CATEGORIES,
    limit: ALL,
  });
  // Without an error, `onRetry` is falsy, and an empty list then shows no failure message.
  return <Instruments data={data} loading={loading} onRetry={error && refetch} />;
};

const MostSearchedTab = ({ category }: { category: InstrumentCategoryEnum }) => {
  const [data, loading, retry] = useMostSearchedByCategory({ category }, ALL);
  return <Instruments data={data} loading={loading} onRetry={retry} />;
};

/**
 * The data is local, so there is neither a loading state nor a retry.
 */
const ProxiedIndices = () => <Instruments data={proxiedIndices} />;

type InstrumentsProps = {
  data: readonly ComponentProps<typeof SearchItem>[];
  loading?: boolean;
  /** Set if the request has failed. */
  onRetry?: () => void;
};

const Instruments = ({ data, loading, onRetry }: InstrumentsProps) => {
  // The skeleton is shown only while there is nothing to display. If data is loaded again, the
  // rows already there stay visible.
  if (loading && data.length === 0) {
    return (
      <View style={styles.waiting}>
        <InstrumentsSkeleton />
      </View>
    );
  }
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={data}
      keyExtractor={({ symbol }) => symbol}
      ListEmptyComponent={onRetry && <LoadFailed onRetry={onRetry} />}
      renderItem={({ item }) => <SearchItem {...item} />}
    />
  );
};

/**
 * The list is shown from the start, with the activity indicator as its footer during the first
 * load. The failure message appears only if there are no portfolios to show, because it takes the
 * place of an empty list.
 */
const PortfoliosTab = () => {
  const [data, { error, initialLoading, refetch }] = useDashboards();
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={data}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={error && <LoadFailed onRetry={refetch} />}
      ListFooterComponent={<ActivityIndicator active={initialLoading} />}
      renderItem={({ item }) => <PortfolioItem {...item} />}
    />
  );
};

const styles = RStyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  waiting: { paddingTop: 8 },
});
