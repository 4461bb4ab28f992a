/*
 * Connects the search field to the global search and switches between two views. An empty input
 * shows the tabs with suggestions; otherwise the list shows the server's instruments, followed by
 * the local indices that match the same text.
 */
import { SearchSection, useGlobalSearch } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import {
  NoSearchResults,
  NoSearchResultsHelper,
} from '../../../../components/search/NoSearchResults';
import { SearchList } from '../../../../components/search/SearchList';
import { SearchWithTitle } from '../../../../components/search/SearchWithTitle';
import { TEST_IDS } from '../../../../test-ids';
import { getProxiedBySearch } from './proxied-indices';
import { SearchItem } from './SearchItem';
import { SearchTabView } from './SearchTabView';

/**
 * Created once outside the component, like the variables below, so the hook gets the same
 * references on each render.
 */
const SECTIONS = [SearchSection.INSTRUMENTS];
const VARIABLES = { limit: 10 };

/** Searches for instruments and indices, and shows suggestions until the user types. */
export const InstrumentsSearch = () => {
  const { t } = useTranslation();
  const { handleSearchInput, retrySearch, searchError, searchInput, searchLoading, searchResults } =
    useGlobalSearch({ sections: SECTIONS, variables: VARIABLES });
  // `onRetry` is falsy unless the search has failed. The local indices are left out while
  // `searchLoading` is true, so they are added below the server's results in one step. The row key
  // includes the position because a symbol alone may not be unique.
  return (
    <SearchWithTitle
      cancelable
      cancelOnFocused
      onChange={handleSearchInput}
      placeholder={t('shared:search')}
      testID={TEST_IDS.BENCHMARKING.SEARCH_INPUT}
      title={t('benchmarking:add_benchmark')}
    >
      {searchInput ? (
        <SearchList
          ListEmptyComponent={
            <NoSearchResults query={searchInput}>
              <NoSearchResultsHelper i18nKey="search:no_results_helper_instruments" />
            </NoSearchResults>
          }
          // The server's results can contain an index a second time.
          keyExtractor={({ symbol }, index) => `${index} ${symbol}`}
          onRetry={searchError && retrySearch}
          search={searchInput}
          searching={searchLoading}
          sections={[
            {
              category: SearchSection.INSTRUMENTS,
              component: SearchItem,
              data: [
                ...searchResults.instruments,
                ...getProxiedBySearch(searchInput, searchLoading),
              ],
            },
          ]}
        />
      ) : (
        <SearchTabView />
      )}
    </SearchWithTitle>
  );
};
