/*
 * Shows a member's watchlist as rows with price and day change. Access is settled first, then the
 * query runs, and the early returns choose between failure, notice, skeleton and list. Whether
 * there is a list to show depends on showWatchlist and not on the number of entries.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { FlatList } from '../../../controls/FlatList';
import { CollapsibleFlatList } from '../../../controls/TabView/CollapsibleFlatList';
import { useCurrency } from '../../../store/selectors/settings';
import type { ProfileRecord } from '../profile-record';
import { ListFailed } from './ListFailed';
import { ProfileWatchlistSkeleton } from './ProfileWatchlistSkeleton';
import { SecurityEod } from './SecurityEod';
import { TabNotice } from './TabNotice';
import { type ProfileWatchlistItem, useProfileWatchlist } from './use-profile-watchlist';
import { useRenewedAccess, useTabAccess } from './use-tab-access';

type Props = { index: number; profile: ProfileRecord };

/** A member's watchlist with live prices. */
export const ProfileWatchlistTab = ({ index, profile }: Props) => {
  // The currency is a variable of the query, so a change of the setting asks for the watchlist
  // anew.
  const currency = useCurrency();
  const { canAsk, getNotice } = useTabAccess(profile, 'watchlist');
  const { error, loading, refetch, showWatchlist, watchlist } = useProfileWatchlist({
    skip: !canAsk,
    variables: { currency, username: profile.username },
  });
  // Tests the length instead of showWatchlist: a watchlist of default entries is hidden, but it is
  // no sign of lost access.
  useRenewedAccess(profile, !loading && watchlist.length === 0);
  if (error && watchlist.length === 0) return <ListFailed onRetry={refetch} />;
  // Three entries that are all default give showWatchlist false, so after loading the notice for
  // an empty watchlist appears although the array has three items.
  const notice = getNotice(loading || showWatchlist);
  if (notice) return <TabNotice textKey={notice} />;
  if (loading) return <ProfileWatchlistSkeleton />;
  return (
    <FlatList<ProfileWatchlistItem>
      contentContainerStyle={styles.list}
      data={watchlist}
      FlatListComponent={CollapsibleFlatList}
      index={index}
      keyExtractor={({ isin }) => isin}
      renderItem={({ item }) => (
        <SecurityEod instrument={item.instrument} size="large" style={styles.row} />
      )}
    />
  );
};

const styles = RStyleSheet.create({
  list: { paddingHorizontal: 16 },
  row: { marginBottom: 20, paddingVertical: 0 },
});
