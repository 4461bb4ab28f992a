/*
 * Shows a member's portfolio as ratio rows, or whatever has to stand in for them. useTabAccess
 * decides whether the query may run, useProfilePortfolio delivers the sorted positions, and the
 * early returns try failure, notice, skeleton and list in that order.
 */
import { FlatList } from '../../../controls/FlatList';
import { PAGE_PADDING } from '../../../controls/page-layout';
import { CollapsibleFlatList } from '../../../controls/TabView/CollapsibleFlatList';
import type { ProfileRecord } from '../profile-record';
import { ListFailed } from './ListFailed';
import { ProfilePortfolioPosition } from './ProfilePortfolioPosition';
import { ProfileWatchlistSkeleton } from './ProfileWatchlistSkeleton';
import { TabNotice } from './TabNotice';
import { type ProfilePosition, useProfilePortfolio } from './use-profile-portfolio';
import { useRenewedAccess, useTabAccess } from './use-tab-access';

type Props = { index: number; profile: ProfileRecord };

/** The positions of a member's portfolio as shares of the whole, without amounts. */
export const ProfilePortfolioTab = ({ index, profile }: Props) => {
  const { canAsk, getNotice } = useTabAccess(profile, 'portfolio');
  const { error, loading, positions, refetch } = useProfilePortfolio({
    skip: !canAsk,
    variables: { username: profile.username },
  });
  // A skipped query also leaves the list empty, but useRenewedAccess checks access itself and then
  // does nothing.
  useRenewedAccess(profile, !loading && positions.length === 0);
  // With positions at hand, an error falls through and the list stays.
  if (error && positions.length === 0) return <ListFailed onRetry={refetch} />;
  // Loading counts as having a list, otherwise the text for an empty portfolio would appear before
  // the first answer.
  const notice = getNotice(loading || positions.length > 0);
  if (notice) return <TabNotice textKey={notice} />;
  if (loading) return <ProfileWatchlistSkeleton />;
  return (
    <FlatList<ProfilePosition>
      contentContainerStyle={INSET}
      data={positions}
      FlatListComponent={CollapsibleFlatList}
      index={index}
      keyExtractor={({ isin }) => isin}
      renderItem={({ item }) => <ProfilePortfolioPosition position={item} size="small" />}
    />
  );
};

const INSET = { paddingHorizontal: PAGE_PADDING };
