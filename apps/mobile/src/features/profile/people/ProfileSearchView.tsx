import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoadFailed } from '../../../components/LoadFailed';
import { type ListedProfile, ProfileList } from '../../../components/people/ProfileList';
import { ProfileListSkeleton } from '../../../components/people/ProfileListSkeleton';
import { useAnnouncedResults } from '../../../components/search/use-announced-results';
import { Search } from '../../../controls/Search/Search';
import { useAnnounced } from '../../../controls/use-announced';

type Props<Profile extends ListedProfile> = Omit<
  ComponentProps<typeof ProfileList<Profile>>,
  'data' | 'style'
> & {
  data: Profile[];
  isLoading: boolean;
  /** The request failed; a retry is offered. */
  isFailed?: boolean;
  onRetry?: () => void;
  searchValue: string;
  onSearchChange: (text: string) => void;
  /** Shown when the list is empty without a search. */
  emptyText?: string;
  style?: StyleProp<ViewStyle>;
};

/** A list of members with a search field. */
export const ProfileSearchView = <Profile extends ListedProfile>({
  data,
  emptyText,
  isFailed = false,
  isLoading,
  onRetry = () => {},
  onSearchChange,
  searchValue,
  style,
  ...list
}: Props<Profile>) => {
  const { t } = useTranslation();
  const isEmpty = data.length === 0;
  useAnnouncedResults({ query: searchValue, count: data.length, loading: isLoading });
  return (
    <View style={[styles.column, style]}>
      <Search
        clearable
        name="search"
        onChange={onSearchChange}
        placeholder={t('shared:search')}
        value={searchValue}
      />
      {isEmpty && isLoading && (
        <View style={styles.skeleton}>
          <ProfileListSkeleton />
        </View>
      )}
      {isEmpty && !isLoading && isFailed && <LoadFailed onRetry={onRetry} />}
      {isEmpty && !isLoading && !isFailed && (
        <View style={styles.nothing}>
          {emptyText && !searchValue ? (
            <Typography align="center">{emptyText}</Typography>
          ) : (
            <NothingFound search={searchValue} />
          )}
        </View>
      )}
      {!isEmpty && (
        <ProfileList
          {...list}
          contentContainerStyle={styles.rows}
          data={data}
          style={styles.list}
        />
      )}
    </View>
  );
};

const NothingFound = ({ search }: { search: string }) => {
  const { t } = useTranslation();
  const quoted = `"${search}"`;
  useAnnounced(`${t('shared:no_results_for')} ${quoted}`);
  return (
    <>
      <Typography align="center">{t('shared:no_results_for')}</Typography>
      <Typography align="center" numberOfLines={4} weight="bold">
        {quoted}
      </Typography>
    </>
  );
};

const styles = RStyleSheet.create({
  column: { flex: 1, padding: 16, paddingBottom: 0 },
  // As wide as the screen, because the list would cut off the outline of a focused row.
  list: { flex: 1, marginTop: 10, marginHorizontal: -16 },
  rows: { paddingHorizontal: 16 },
  skeleton: { flex: 1, marginHorizontal: -16 },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
