import {
  GET_PROFILES,
  ProfileSearchListType,
  useOwnConnectionsFilter,
  useProfilesQuery,
} from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { type ComponentProps, useState } from 'react';
import { useActivityIndicator } from '../../../components/use-activity-indicator';
import { Page } from '../../../controls/Page';
import { CHANGES, useRefetchAfterChanges } from '../../../hooks/use-refetch-after-changes';
import { ProfileSearchView } from './ProfileSearchView';

type Props = {
  type: ProfileSearchListType;
  profileId: number;
  /** Whether its tab is the selected one. */
  isOpen?: boolean;
  pageProps?: ComponentProps<typeof Page>;
};

/** The followers of a member, or the members whom they follow. */
export const ProfileSearch = ({ isOpen, pageProps, profileId, type }: Props) => {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const filter = useOwnConnectionsFilter({ profileId, listType: type });
  const [{ profiles }, query] = useProfilesQuery(GET_PROFILES, {
    variables: { search, [type]: profileId },
    filter,
  });
  useRefetchAfterChanges(CHANGES.FOLLOWERS, query.refetch, { isOpen, isSteady: true });
  const [footer] = useActivityIndicator({
    loading: query.isFetchingMore,
    props: { style: { marginTop: 0 } },
  });
  const isOfFollowers = type === ProfileSearchListType.FOLLOWED_BY;
  return (
    <Page hasNavigation {...pageProps}>
      <ProfileSearchView
        data={profiles}
        emptyText={t(isOfFollowers ? 'profile:no_followers' : 'profile:no_following')}
        isFailed={Boolean(query.error)}
        isLoading={query.isLoading}
        ListFooterComponent={footer ?? undefined}
        onEndReached={() => query.fetchMore()}
        onRetry={() => query.refetch()}
        onRetryPage={query.retryPage}
        onSearchChange={setSearch}
        searchValue={search}
      />
    </Page>
  );
};
