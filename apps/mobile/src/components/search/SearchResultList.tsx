import { type PagedSection, SEARCH_SECTION_TO_TYPE, useSectionSearch } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import type { ReactElement } from 'react';
import { Keyboard, View } from 'react-native';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { FlatList } from '../../ui-kit/FlatList';
import { ActivityIndicator } from '../ActivityIndicator';
import { SecurityItem } from '../Instrument/SecurityItem';
import { InstrumentsSkeleton } from './InstrumentsSkeleton';
import { SearchFailed } from './NoSearchResults';

type Props = {
  category: PagedSection;
  search: string;
  /** Names the place in reports; without it there are none. */
  source?: string;
  ListEmptyComponent?: ReactElement;
};

const PAGE = 10;

/** Everything of one section that a text finds; further results come as one scrolls on. */
export const SearchResultList = ({ category, search, source, ListEmptyComponent }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const results = useSectionSearch({ section: category, search, limit: PAGE });
  const { data, error, hasResults, isFetchMore, loading, onEndReached, retry, retryPage } = results;
  const isMissing = Boolean(error) && !hasResults;
  useRetryWhenOnline(retryPage ?? retry, isMissing || Boolean(retryPage));

  if (loading && !hasResults) {
    return (
      <View style={styles.skeleton}>
        <InstrumentsSkeleton />
      </View>
    );
  }
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={data}
      keyboardDismissMode="on-drag"
      keyExtractor={({ symbol }) => symbol}
      ListEmptyComponent={isMissing ? <SearchFailed onRetry={retry} /> : ListEmptyComponent}
      ListFooterComponent={
        retryPage ? (
          <Button color="link" onPress={retryPage} size="large" type="plaintext">
            {t('shared:try_again')}
          </Button>
        ) : (
          <ActivityIndicator active={isFetchMore} />
        )
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      onScrollBeginDrag={Keyboard.dismiss}
      renderItem={({ item }) => (
        <SecurityItem
          {...item}
          onPress={() => {
            navigate(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol: item.symbol });
            if (!source) return;
            const type = SEARCH_SECTION_TO_TYPE[category];
            Analytics.log(Analytics.EVENTS.SEARCH_RESULT_CLICKED, { type, source, term: search });
          }}
          testID={TEST_IDS.SEARCH.SUGGESTED[category]}
        />
      )}
    />
  );
};

const styles = RStyleSheet.create({
  skeleton: { flex: 1, paddingTop: 16 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
});
