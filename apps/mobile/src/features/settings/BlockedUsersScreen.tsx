import { BlockedSearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { useState } from 'react';
import { View } from 'react-native';
import { NoSearchResults } from '../../components/search/NoSearchResults';
import { SearchResultList } from '../../components/search/SearchResultList';
import { SearchWithTitle } from '../../components/search/SearchWithTitle';
import { Page } from '../../controls/Page';
import { SvgContainer } from '../../controls/SvgContainer';
import { HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

/** The blocked members, with buttons to unblock them. */
const BlockedUsers = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const [search, setSearch] = useState('');
  return (
    <Page hasNavigation>
      <HeaderRight>
        <Touchable
          accessibilityRole="button"
          aria-label={t('relations:block_user')}
          hitSlop={12}
          onPress={() => navigate(ROUTE.SETTINGS.SOCIAL_BLOCKING_USERS)}
          testID={TEST_IDS.SETTINGS_SCREEN.BLOCKED_USERS.ADD_USER_CTA}
        >
          <SvgContainer>
            <PlusOutlined />
          </SvgContainer>
        </Touchable>
      </HeaderRight>
      <SearchWithTitle
        onChange={setSearch}
        placeholder={t('community_deprecated:search_user')}
        testID={TEST_IDS.BLOCKED_USERS_SCREEN.BLOCKED_USERS_SEARCH}
        title={t('relations:blocked_user')}
      >
        <SearchResultList
          category={BlockedSearchSection.BLOCKED_PROFILES}
          ListEmptyComponent={
            search ? (
              <NoSearchResults query={search} />
            ) : (
              <View style={styles.empty}>
                <Typography align="center" weight="bold">
                  {t('community_deprecated:empty_blocked_users_list')}
                </Typography>
              </View>
            )
          }
          search={search}
        />
      </SearchWithTitle>
    </Page>
  );
};

export const BlockedUsersScreen = makeScreen(BlockedUsers, { safeAreaProps: { skip: true } });

const styles = RStyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
