import {
  mapCategoryResultsToSection,
  SearchCategory,
  SearchSection,
  useGlobalSearch,
  useMostSearched,
} from '@korvane/search';
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { selectLastSearchedInstruments, useTrackingSelector } from '../../store/selectors/tracking';
import { TEST_IDS } from '../../test-ids';
import { NoSearchResults, NoSearchResultsHelper } from './NoSearchResults';
import { SearchList, type SearchListSection, type SearchResult } from './SearchList';
import { SearchSectionHeader } from './SearchSectionHeader';
import { SearchWithTitle } from './SearchWithTitle';
import { getTitle } from './section-titles';
import { TopMovers } from './top-movers/TopMovers';

type Props = Omit<ComponentProps<typeof SearchWithTitle>, 'content' | 'onSubmitEditing'> & {
  /** Whose most searched instruments stand there before there is a text. */
  topCategories?: readonly SearchCategory[];
  /** In the place of opening what is pressed. */
  componentProps?: SearchListSection<SearchResult>['componentProps'];
  /** Null leaves the plain title. */
  SectionHeader?: typeof SearchSectionHeader | null;
  lastSearchedLimit?: number;
  mostSearchedLimit?: number;
  /** The keyboard's search key. */
  onPressEnter?: (text: string) => void;
};

const { STOCK, CRYPTO, ETF } = SearchCategory;
const TOP_CATEGORIES = [STOCK, CRYPTO, ETF];

// People and posts join them once they can be searched.
const SECTIONS = [SearchSection.INSTRUMENTS];

/** Searches everything at once; before there is a text, it shows what may well be wanted. */
export const GlobalSearch = ({
  topCategories = TOP_CATEGORIES,
  componentProps,
  SectionHeader = SearchSectionHeader,
  lastSearchedLimit,
  mostSearchedLimit,
  onPressEnter,
  children,
  ...header
}: Props) => {
  const { navigate } = useNavigation();
  const { searchInput, searchResults, searchLoading, searchError, ...search } = useGlobalSearch({
    sections: SECTIONS,
  });
  const [mostSearched, isPopularLoading, retryPopular] = useMostSearched(
    undefined,
    mostSearchedLimit,
  );
  const retrySearch = searchError && search.retrySearch;
  useRetryWhenOnline(() => {
    retrySearch?.();
    retryPopular?.();
  });
  const lastSearches = useTrackingSelector(selectLastSearchedInstruments) as SearchResult[];

  const open = ({ symbol }: SearchResult) => {
    Keyboard.dismiss();
    navigate(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol });
  };
  const rowProps = { onPress: open, ...componentProps };

  const getSection = (category: SearchCategory): SearchListSection<SearchResult> => ({
    category,
    data: mapCategoryResultsToSection({ category, searchResults, mostSearched }),
    title: getTitle(category),
    componentProps: rowProps,
  });
  const found = SECTIONS.map((section) => ({
    ...getSection(section),
    sectionHeader: SectionHeader ? (
      <SectionHeader
        search={searchInput}
        section={section}
        testID={TEST_IDS.SEARCH.SHOW_ALL[section]}
      />
    ) : undefined,
  }));
  const popular = topCategories.map(getSection);
  const lastSearched = {
    data: lastSearches.slice(0, lastSearchedLimit),
    title: 'community_deprecated:lastSearches',
    componentProps: rowProps,
  };

  return (
    <SearchWithTitle
      {...header}
      content={children}
      onChange={search.handleSearchInput}
      onSubmitEditing={({ nativeEvent }) => onPressEnter?.(nativeEvent.text.trim())}
      search={searchInput}
    >
      <SearchList
        ListEmptyComponent={
          <NoSearchResults query={searchInput}>
            <NoSearchResultsHelper i18nKey="no_results_helper_global" ns="search" />
          </NoSearchResults>
        }
        // It is missing, too, where there was no answer, and begins anew with the next.
        ListHeaderComponent={searchInput || retryPopular ? undefined : TopMovers}
        onRetry={searchInput ? retrySearch : retryPopular}
        search={searchInput}
        searching={searchInput ? searchLoading : isPopularLoading}
        sections={searchInput ? found : [lastSearched, ...popular]}
        setSearch={search.setSearchInput}
        source={header.source}
      />
    </SearchWithTitle>
  );
};
