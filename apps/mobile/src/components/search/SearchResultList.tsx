/*
 * Lists the results of a single section and loads them in pages. `useSectionSearch` holds the
 * data, the errors and the paging, and its callbacks go straight to the list. Until there is
 * something to show, a skeleton takes the place of the list. Presses take three paths: posts open
 * by themselves, blocked or blocking profiles lead to the profile, and other results go through
 * `useOnSearchResultPress`. Only the profiles of the blocked sections are opened without a report.
 */
import {
  BlockedSearchSection,
  isSearchSection,
  SEARCH_SECTION_TO_TYPE,
  type SearchedSection,
  SearchSection,
  useSectionSearch,
} from '@korvane/search';
import { RStyleSheet } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { ActivityIndicator } from '../ActivityIndicator';
import { SecurityItem } from '../Instrument/SecurityItem';
import { LoadFailed } from '../LoadFailed';
import { PagedList } from '../PagedList';
import { ProfileListSkeleton } from '../people/ProfileListSkeleton';
import { PostContainer } from '../post-card/PostContainer';
import { ActivitiesSkeleton } from '../post-list/ActivitiesSkeleton';
import { PostDivider } from '../post-list/PostDivider';
import { BlockingProfileItem } from './BlockingProfileItem';
import { InstrumentsSkeleton } from './InstrumentsSkeleton';
import { ProfileItem } from './ProfileItem';
import { useAnnouncedResults } from './use-announced-results';
import { useOnSearchResultPress } from './use-on-search-result-press';

type Props = {
  category: SearchedSection;
  search: string;
  /** Where the search takes place, for analytics. Without it, no events are sent. */
  source?: string;
  /**
   * Gives way to `LoadFailed` if the search has failed without any results.
   */
  ListEmptyComponent?: ReactElement;
  /** False in a tab that isn't shown. */
  isOpen?: boolean;
};

/**
 * The limit for one request, not for the whole list.
 */
const PAGE = 10;

/**
 * The lookup by `category` has no fallback, so a new section needs an entry here before it can be
 * shown.
 */
const SKELETONS = {
  [SearchSection.INSTRUMENTS]: InstrumentsSkeleton,
  [SearchSection.PROFILES]: ProfileListSkeleton,
  [SearchSection.ACTIVITIES]: ActivitiesSkeleton,
  [BlockedSearchSection.BLOCKED_PROFILES]: ProfileListSkeleton,
  [BlockedSearchSection.BLOCKING_PROFILES]: ProfileListSkeleton,
};

/** All results of one section. More are loaded while the user scrolls. */
export const SearchResultList = ({
  category,
  search,
  source,
  ListEmptyComponent,
  isOpen = true,
}: Props) => {
  const results = useSectionSearch({ section: category, search, limit: PAGE });
  const { data, error, hasResults, isFetchMore, loading, onEndReached, retry, retryPage } = results;
  // An error after some results have arrived doesn't count, so that they stay on the screen. A
  // page that failed is repeated by `retryPage`, the whole search by `retry`.
  const isMissing = Boolean(error) && !hasResults;
  // An empty query yields no text to announce, which keeps a hidden tab silent. The count covers
  // what has been loaded so far: after a second full page it is 20 instead of 10.
  useAnnouncedResults({ query: isOpen ? search : '', count: data.length, loading });
  const open = useOnSearchResultPress();
  const { push } = useNavigation();
  const isOfPosts = category === SearchSection.ACTIVITIES;

  // The check of the section also narrows `category` for the lookup of the type, which covers no
  // blocked sections.
  const report = () => {
    if (!source || !isSearchSection(category)) return;
    const type = SEARCH_SECTION_TO_TYPE[category];
    Analytics.log(Analytics.EVENTS.SEARCH_RESULT_CLICKED, { type, source, term: search });
  };

  // This return has to stay below the hooks, because React needs them in the same order on every
  // render. Loading with results at hand doesn't end up here, so the list stays mounted and keeps
  // its scroll position.
  if (loading && !hasResults) {
    const SectionSkeleton = SKELETONS[category];
    return (
      <View style={styles.skeleton}>
        <SectionSkeleton />
      </View>
    );
  }
  return (
    <PagedList
      contentContainerStyle={[styles.content, !isOfPosts && styles.inset]}
      data={data}
      ItemSeparatorComponent={isOfPosts ? PostDivider : undefined}
      initialNumToRender={isOfPosts ? 1 : undefined}
      keyboardDismissMode="on-drag"
      keyExtractor={(item) => String('symbol' in item ? item.symbol : item.id)}
      ListEmptyComponent={isMissing ? <LoadFailed onRetry={retry} /> : ListEmptyComponent}
      ListFooterComponent={<ActivityIndicator active={isFetchMore} />}
      maxToRenderPerBatch={isOfPosts ? 2 : undefined}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      onRetryPage={retryPage}
      renderItem={({ item }) => {
        // A post handles the press itself.
        if ('code' in item) return <PostContainer item={item} onPress={report} search={search} />;
        if (!isSearchSection(category)) {
          // Without a username there is no profile to open, so the row stays empty.
          if (!('username' in item)) return null;
          const { username } = item;
          return (
            <BlockingProfileItem
              {...item}
              onPress={() => push(ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username })}
              testID={TEST_IDS.SEARCH.SUGGESTED.profiles}
            />
          );
        }
        // Spread after the item in both rows below, so this `onPress` and `testID` win over fields
        // of the same name.
        const row = {
          onPress() {
            open(item);
            report();
          },
          testID: TEST_IDS.SEARCH.SUGGESTED[category],
        };
        // Posts and blocked sections have returned above, so an item without a symbol is a profile
        // here. The keys of the list rest on the same check.
        return 'symbol' in item ? (
          <SecurityItem {...item} {...row} />
        ) : (
          <ProfileItem {...item} {...row} />
        );
      }}
    />
  );
};

/**
 * `inset` follows `content` in the style array, so its `paddingTop` of 0 replaces the 16. Posts
 * get no `inset`: they keep the space above and span the full width.
 */
const styles = RStyleSheet.create({
  skeleton: { flex: 1, paddingTop: 16 },
  content: { flexGrow: 1, paddingTop: 16 },
  inset: { paddingTop: 0, paddingHorizontal: 16 },
});
