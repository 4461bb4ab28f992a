import { useFailedPage } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { Page } from '../../../controls/Page';
import { HeaderTitle } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ProfileSearchView } from './ProfileSearchView';
import { useMutualProfiles } from './use-mutual-profiles';

type Params = { username: string; headerTitle?: string };

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.PROFILE.MUTUAL_PROFILES_LIST]: Params;
  }
}

const limit = 10;

const MutualProfiles = ({ headerTitle = '', username }: Params) => {
  const [search, setSearch] = useState('');
  const { data, error, fetchMore, isLoading, refetch } = useMutualProfiles({
    variables: { search, username, limit },
  });
  const profiles = data?.results ?? [];
  const offset = profiles.length;
  const [isPageFailed, watchPage] = useFailedPage(`${username} ${search}`, offset);
  const continueList = async () => {
    if (offset >= (data?.count ?? 0)) return;
    await watchPage(fetchMore({ variables: { limit, offset } })).catch(() => {});
  };
  return (
    <Page hasNavigation>
      <HeaderTitle title={headerTitle} />
      <ProfileSearchView
        data={profiles}
        isFailed={Boolean(error)}
        isLoading={isLoading}
        ListHeaderComponent={Heading}
        onEndReached={continueList}
        onRetry={() => refetch()}
        onRetryPage={isPageFailed ? continueList : undefined}
        onSearchChange={setSearch}
        searchValue={search}
      />
    </Page>
  );
};

const Heading = () => {
  const { t } = useTranslation();
  return (
    <Typography.Headline color="secondary" size="medium" style={styles.heading}>
      {t('community_deprecated:common_followers')}
    </Typography.Headline>
  );
};

const styles = RStyleSheet.create({ heading: { paddingVertical: 16 } });

/** All followers that a member and the signed-in member have in common. */
export const MutualProfilesScreen = makeScreen(MutualProfiles, { safeAreaProps: { skip: true } });
