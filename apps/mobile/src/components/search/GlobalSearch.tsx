import {
  mapCategoryResultsToSection,
  SearchCategory,
  SearchSection,
  useGlobalSearch,
  useMostSearched,
} from '@korvane/search';
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { categoryOf, type SearchedItem } from '../../store/last-searches';
import {
  selectLastSearchesByCategoryList,
  useTrackingSelector,
} from '../../store/selectors/tracking';
import { TEST_IDS } from '../../test-ids';
import { NoSearchResults, NoSearchResultsHelper } from './NoSearchResults';
import { SearchList, type SearchListSection, type SearchResult } from './SearchList';
import { SearchSectionFooter } from './SearchSectionFooter';
import { SearchSectionHeader } from './SearchSectionHeader';
import { SearchWithTitle } from './SearchWithTitle';
import { getTitle } from './section-titles';
import { TopMovers } from './top-movers/TopMovers';
import { useOnSearchResultPress } from './use-on-search-result-press';

type HeaderProps = ComponentProps<typeof SearchWithTitle>;
type Props = Omit<HeaderProps, 'children' | 'content' | 'onSubmitEditing'> & {
  /** Shown instead of the hidden results. */
  children?: ReactNode;
  /** Categories whose most searched instruments are shown while the field is empty. */
  topCategories?: readonly SearchCategory[];
  /** Sections to search, in the order in which they are shown. */
  sections?: readonly SearchSection[];
  /** Its `onPress` replaces opening the pressed instrument. */
  componentProps?: SearchListSection<SearchResult>['componentProps'];
  /** Null shows the plain title. */
  SectionHeader?: typeof SearchSectionHeader | null;
  lastSearchedLimit?: number;
  mostSearchedLimit?: number;
  /** Called for the Enter key, with the first section that has results. */
  onPressEnter?: (text: string, found: SearchSection | undefined) => void;
};

const { STOCK, CRYPTO, ETF } = SearchCategory;
const TOP_CATEGORIES = [STOCK, CRYPTO, ETF];

const { INSTRUMENTS, PROFILES, ACTIVITIES } = SearchSection;
const SECTIONS = [INSTRUMENTS, PROFILES, ACTIVITIES];
/** The last searches contain no posts. */
const REMEMBERED_SECTIONS = [INSTRUMENTS, PROFILES];

/** Searches several sections at once. While the field is empty, it shows suggestions. */
export const GlobalSearch = ({
  sections = SECTIONS,
  topCategories = TOP_CATEGORIES,
  componentProps,
  SectionHeader = SearchSectionHeader,
  lastSearchedLimit,
  mostSearchedLimit,
  onPressEnter,
  children,
  ...header
}: Props) => {
  const { searchInput, searchResults, searchLoading, searchError, ...search } = useGlobalSearch({
    sections,
  });
  const [mostSearched, isPopularLoading, retryPopular] = useMostSearched(
    undefined,
    mostSearchedLimit,
  );
  const retrySearch = searchError && search.retrySearch;
  const lastSearches = useTrackingSelector((state) =>
    selectLastSearchesByCategoryList(state, REMEMBERED_SECTIONS),
  );
  const open = useOnSearchResultPress();
  /** The text for which Enter was pressed. It is handled once its results have loaded. */
  const [entered, setEntered] = useState<string>();
  const rowProps = {
    onPress(item: SearchedItem, setSearch?: (text: string) => void) {
      setEntered(undefined);
      const isOther = componentProps?.onPress && categoryOf(item) === INSTRUMENTS;
      if (isOther) componentProps.onPress?.(item as SearchResult, setSearch);
      else open(item);
    },
  };

  const getSection = (category: SearchCategory): SearchListSection<SearchedItem> => ({
    category,
    data: mapCategoryResultsToSection<SearchedItem, SearchedItem>({
      category,
      searchResults,
      mostSearched,
    }),
    title: getTitle(category),
    componentProps: rowProps,
  });
  const found = sections.map((section) => ({
    ...getSection(section),
    section,
    sectionHeader: SectionHeader ? (
      <SectionHeader
        search={searchInput}
        section={section}
        testID={TEST_IDS.SEARCH.SHOW_ALL[section]}
      />
    ) : undefined,
    sectionFooter: SectionHeader ? (
      <SearchSectionFooter search={searchInput} section={section} />
    ) : undefined,
  }));
  const isAnswered = entered === searchInput && !searchLoading;
  const showResults = useEffectEvent(() => {
    setEntered(undefined);
    onPressEnter?.(searchInput, found.find(({ data }) => data.length > 0)?.section);
  });
  useEffect(() => {
    if (isAnswered) showResults();
  }, [isAnswered]);
  const popular = topCategories.map(getSection);
  const lastSearched = {
    data: lastSearches.slice(0, lastSearchedLimit),
    title: 'community_deprecated:lastSearches' as const,
    componentProps: rowProps,
  };

  return (
    <SearchWithTitle
      {...header}
      content={children}
      onChange={(text) => {
        if (text !== entered) setEntered(undefined);
        search.handleSearchInput(text);
      }}
      onSubmitEditing={({ nativeEvent }) => setEntered(nativeEvent.text.trim())}
      search={searchInput}
    >
      {(close) => (
        <SearchList
          ListEmptyComponent={
            <NoSearchResults query={searchInput}>
              {sections.includes(INSTRUMENTS) && (
                <NoSearchResultsHelper
                  i18nKey={
                    sections.length > 1
                      ? 'search:no_results_helper_global'
                      : 'search:no_results_helper_instruments'
                  }
                />
              )}
            </NoSearchResults>
          }
          // Hidden after a failed request, so that they load again when the user retries.
          ListHeaderComponent={searchInput || retryPopular ? undefined : TopMovers}
          onRetry={searchInput ? retrySearch : retryPopular}
          search={searchInput}
          searching={searchInput ? searchLoading : isPopularLoading}
          sections={searchInput ? found : [lastSearched, ...popular]}
          setSearch={(text) => {
            search.setSearchInput(text);
            close();
          }}
          source={header.source}
        />
      )}
    </SearchWithTitle>
  );
};
