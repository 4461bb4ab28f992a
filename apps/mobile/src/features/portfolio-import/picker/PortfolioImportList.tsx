/*
 * Fetches the sources of a category, or those that match a search, and shows them as a grid of
 * tiles or as rows. The fetched options are first reduced to those the app can use, and only these
 * are counted, announced and rendered. The empty slot of the list holds either the error or the
 * message that nothing was found, while the footer shows the progress of the first and of later
 * pages.
 */
import {
  CustomSlug,
  getBics,
  NO_SOURCE,
  usePortfolioImportContext,
  usePortfolioImportSearch,
} from '@korvane/connections';
import { PortfolioImportCategory } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Keyboard, View } from 'react-native';
import { ActivityIndicator } from '../../../components/ActivityIndicator';
import { LoadFailed } from '../../../components/LoadFailed';
import { PagedList } from '../../../components/PagedList';
import { useAnnouncedResults } from '../../../components/search/use-announced-results';
import { useAnnounced } from '../../../controls/use-announced';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { HAS_PLAID, isAvailable } from '../plaid/plaid-link';
import { CustomPopularListItem } from './CustomPopularListItem';
import type { ImportChoice, ImportLocation } from './choices';
import { PortfolioImportItem } from './PortfolioImportItem';

type Props = {
  /** Without a category, all sources are searched. */
  category?: PortfolioImportCategory;
  search?: string;
  /**
   * Only passed on to the items, which log it with the selection.
   */
  location: ImportLocation;
  onBrokerSelection: (choice: ImportChoice) => void;
  /**
   * Affects only the button below an empty result.
   */
  suppressManual?: boolean;
  isOnboarding?: boolean;
};

/** A list of import sources, which loads more when the user scrolls. */
export const PortfolioImportList = ({
  category,
  search = '',
  location,
  onBrokerSelection,
  suppressManual = false,
  isOnboarding = false,
}: Props) => {
  const { flow } = usePortfolioImportContext();
  // The debounced term, not the typed one, is used for the announcement and the message, so that
  // they don't change with each key. The rest, in list, holds the functions and flags for
  // refetching and paging.
  const {
    options: found,
    debouncedSearch,
    error,
    loading,
    isPageMissing,
    ...list
  } = usePortfolioImportSearch(flow, search, category);
  // Without HAS_PLAID, a source needs at least one available feature, so a source with an empty
  // feature list is dropped too. This happens after fetching, so a page can add fewer rows than it
  // delivered.
  const options = found.filter(({ features }) => HAS_PLAID || features.some(isAvailable));
  // Popular sources are shown in two columns and don't load more at the end. The key of the list
  // depends on this flag as well, because a React Native list can't change its number of columns
  // while it is mounted.
  const isPopular = category === PortfolioImportCategory.POPULAR;
  useAnnouncedResults({ query: debouncedSearch, count: options.length, loading });

  // An error replaces only an empty list. If sources are already shown, they stay, and a page that
  // is missing can be requested again with onRetryPage.
  return (
    <PagedList
      key={isPopular ? 'tiles' : 'rows'}
      columnWrapperStyle={isPopular && styles.columns}
      contentContainerStyle={isPopular ? styles.tiles : styles.rows}
      bounces={!isPopular}
      data={options}
      keyboardDismissMode="on-drag"
      keyExtractor={({ slug }) => slug}
      ListEmptyComponent={
        error ? (
          <LoadFailed onRetry={() => list.refetch()} />
        ) : (
          <NothingFound
            isOnboarding={isOnboarding}
            loading={loading}
            search={debouncedSearch}
            suppressManual={suppressManual}
          />
        )
      }
      ListFooterComponent={
        <ActivityIndicator active={list.isFetchingMore || (loading && options.length === 0)} />
      }
      numColumns={isPopular ? 2 : 1}
      // The list calls this only once for each end, so the handler must be missing while it can't
      // load more.
      onEndReached={isPopular || !list.canFetchMore ? undefined : list.fetchMore}
      onEndReachedThreshold={0.5}
      onRetryPage={isPageMissing ? list.fetchMore : undefined}
      onScrollBeginDrag={Keyboard.dismiss}
      renderItem={({ item: { slug, name, features } }) =>
        slug === CustomSlug.KORVANE ? (
          <CustomPopularListItem features={features} onPress={onBrokerSelection} />
        ) : (
          <PortfolioImportItem
            bics={getBics(features)}
            features={features}
            isPopular={isPopular}
            location={location}
            name={name}
            onPress={onBrokerSelection}
            slug={slug}
          />
        )
      }
    />
  );
};

type NothingProps = Required<Pick<Props, 'isOnboarding' | 'search' | 'suppressManual'>> & {
  loading: boolean;
};

const NothingFound = ({ isOnboarding, loading, search, suppressManual }: NothingProps) => {
  const { t } = useTranslation();
  // For the search my uncle, this is the term in quotation marks with a space in front, so it can
  // follow the text directly. Without a search it stays empty and adds nothing.
  const quoted = search && ` "${search}"`;
  const text = t(search ? 'shared:no_results_for' : 'shared:no_results');
  // This hook has to run before the early return, since React needs the same hooks on each render.
  // While loading, it gets undefined, so no result is announced too early.
  useAnnounced(loading ? undefined : `${text}${quoted}`);
  if (loading) return null;
  return (
    <View style={styles.nothing}>
      <Typography align="center" style={styles.message}>
        {text}
        {quoted && <Typography weight="bold">{quoted}</Typography>}
      </Typography>
      {!suppressManual && (
        <Button
          color="link"
          onPress={() => openTransactionForm(null, { slug: NO_SOURCE, isOnboarding })}
          type="plaintext"
        >
          {t('portfolio_import:enter_manually')}
        </Button>
      )}
    </View>
  );
};

/**
 * With flexGrow, short content still fills the height of the list. In the grid, the gap of tiles
 * separates the lines and the gap of columns separates the two tiles in a line.
 */
const styles = RStyleSheet.create({
  rows: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8 },
  tiles: { flexGrow: 1, gap: 16, padding: 16 },
  columns: { gap: 16 },
  nothing: { alignItems: 'center', gap: 16, paddingTop: 30 },
  // Lets long words wrap.
  message: { maxWidth: '100%' },
});
