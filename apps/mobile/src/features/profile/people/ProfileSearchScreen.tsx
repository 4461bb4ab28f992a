import { ProfileSearchListType, useAbonnement } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useState } from 'react';
import { TabView } from '../../../controls/TabView/TabView';
import { HeaderTitle } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';
import { ProfileSearch } from './ProfileSearch';

type Params = {
  /** A link passes it as text, and passes no other parameter. */
  profileId: number | string;
  type?: ProfileSearchListType;
  username?: string;
  headerTitle?: string;
  /** The counts when the lists were opened. */
  counts?: { followers_count: number; followees_count: number };
};

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.PROFILE.PROFILE_LIST]: Params;
  }
}

const { FOLLOWED_BY, FOLLOWS } = ProfileSearchListType;
const TYPES = [FOLLOWED_BY, FOLLOWS];

const FollowLists = ({ counts, headerTitle, profileId, type = FOLLOWED_BY, username }: Params) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [index, setIndex] = useState(Math.max(TYPES.indexOf(type), 0));
  // Updates the counts when the member follows or removes people in these lists.
  const live = useAbonnement({ variables: { username: username ?? '' } });
  const { followers_count, followees_count } = { ...counts, ...live };
  const titles = {
    [FOLLOWED_BY]: `${followers_count || ''} ${t('relations:followers')}`,
    [FOLLOWS]: `${followees_count || ''} ${t('relations:following')}`,
  };
  return (
    <>
      <HeaderTitle title={headerTitle || username || ''} />
      <TabView
        keyboardDismissMode="on-drag"
        navigationState={{ index, routes: TYPES.map((key) => ({ key, title: titles[key] })) }}
        onIndexChange={setIndex}
        renderScene={({ route: { key } }) => (
          <ProfileSearch isOpen={key === TYPES[index]} profileId={Number(profileId)} type={key} />
        )}
        tabBarProps={{
          scrollEnabled: false,
          activeColor: palette.linkActive,
          indicatorStyle: { backgroundColor: palette.linkActive },
          tabStyle: styles.tab,
        }}
        testID={TEST_IDS.TABVIEW.USER_FOLLOWERS}
      />
    </>
  );
};

const styles = RStyleSheet.create({ tab: { paddingVertical: 16 } });

/** Two tabs: a member's followers, and the members whom they follow. */
export const ProfileSearchScreen = makeScreen(FollowLists, { safeAreaProps: { skip: true } });
