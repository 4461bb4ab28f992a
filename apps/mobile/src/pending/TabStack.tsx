import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useLogOut } from '../features/auth/use-log-out';
import { makeScreen } from '../navigation/make-screen';
import { makeStack } from '../navigation/make-stack';
import { NativeStack } from '../navigation/NativeStack';
import { ROUTE } from '../navigation/route';
import type { ScreenDescription } from '../navigation/screen-description';
import { navigate } from '../navigation/service';
import { SHARED_SCREENS } from '../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../navigation/use-screens-translated-title';
import { TEST_IDS } from '../test-ids';
import { Placeholder } from './Placeholder';
import { placeholdersFor } from './PlaceholderScreen';

const { HOME, SEARCH, MARKETS, MY_PROFILE } = ROUTE.MAIN;

/** Signing out stands here until there are settings. */
const MyProfile = makeScreen(function MyProfile() {
  const { t } = useTranslation();
  const testID = TEST_IDS.SETTINGS_SCREEN.LOGOUT_BUTTON;
  const action = { labelKey: 'shared:logout', onPress: useLogOut(), testID };
  return (
    <>
      <Placeholder action={action} titleKey="navigation:profile" />
      <Button
        onPress={() => navigate(ROUTE.SETTINGS.stack)}
        size="hero"
        testID={TEST_IDS.PROFILE_SCREEN.APP_SETTINGS_BUTTON}
        type="text"
      >
        {t('camera_roll:settings')}
      </Button>
    </>
  );
});

const SCREENS: Record<string, ScreenDescription[]> = {
  [HOME.stack]: placeholdersFor(HOME, 'navigation:home'),
  [SEARCH.stack]: placeholdersFor(SEARCH, 'navigation:search'),
  [MARKETS.stack]: placeholdersFor(MARKETS, 'navigation:markets'),
  [MY_PROFILE.stack]: [{ name: MY_PROFILE.MY_PROFILE, component: MyProfile }],
};

/** Stands in each tab until the tab has a stack of its own. */
export const TabStack = makeStack(function Tab({ route }: { route: { name: string } }) {
  const own = SCREENS[route.name]?.map((screen, index) =>
    index ? screen : { ...screen, options: { headerShown: false } },
  );
  return <NativeStack screens={useScreensTranslatedTitle([...(own ?? []), ...SHARED_SCREENS])} />;
});
