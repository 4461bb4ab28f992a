import { BlockedSearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { useState } from 'react';
import { NoSearchResults } from '../../components/search/NoSearchResults';
import { SearchResultList } from '../../components/search/SearchResultList';
import { SearchWithTitle } from '../../components/search/SearchWithTitle';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { TEST_IDS } from '../../test-ids';

/** Searches for members to block. */
const BlockingUsers = () => {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  return (
    <Page hasNavigation>
      <SearchWithTitle
        onChange={setSearch}
        placeholder={t('community_deprecated:search_user')}
        testID={TEST_IDS.BLOCKED_USERS_SCREEN.BLOCKING_USERS_SEARCH}
        title={t('relations:block_user')}
      >
        <SearchResultList
          category={BlockedSearchSection.BLOCKING_PROFILES}
          ListEmptyComponent={<NoSearchResults query={search} />}
          search={search}
        />
      </SearchWithTitle>
    </Page>
  );
};

export const BlockingUsersScreen = makeScreen(BlockingUsers, { safeAreaProps: { skip: true } });
