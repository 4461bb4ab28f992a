import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { Placeholder } from '../../components/placeholder/Placeholder';
import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { useLogOut } from '../../features/auth/use-log-out';
import { useGoToSettings } from '../../features/settings/use-go-to-settings';
import { makeScreen } from '../../navigation/make-screen';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { TEST_IDS } from '../../test-ids';

const { HOME, MY_PROFILE } = ROUTE.MAIN;

/** Settings and signing out stand here until there is a profile around them. */
const MyProfile = makeScreen(function MyProfile() {
  const { t } = useTranslation();
  return (
    <Placeholder
      picture="stayAhead"
      textKey="navigation:profile_soon"
      titleKey="navigation:profile"
    >
      <Button
        block
        onPress={useGoToSettings()}
        size="hero"
        testID={TEST_IDS.PROFILE_SCREEN.APP_SETTINGS_BUTTON}
        type="outlined"
      >
        {t('camera_roll:settings')}
      </Button>
      <Button
        block
        onPress={useLogOut()}
        size="hero"
        testID={TEST_IDS.SETTINGS_SCREEN.LOGOUT_BUTTON}
        type="text"
      >
        {t('shared:logout')}
      </Button>
    </Placeholder>
  );
});

const SCREENS: Record<string, ScreenDescription[]> = {
  [HOME.stack]: placeholdersFor(HOME, 'navigation:home', {
    picture: 'betterTogether',
    textKey: 'navigation:home_soon',
  }),
  [MY_PROFILE.stack]: [{ name: MY_PROFILE.MY_PROFILE, component: MyProfile }],
};

/** Stands in each tab until the tab has a stack of its own. */
export const TabStack = makeStack(function Tab({ route }: { route: { name: string } }) {
  const own = SCREENS[route.name]?.map((screen, index) =>
    index ? screen : { ...screen, options: { headerShown: false } },
  );
  return <NativeStack screens={useScreensTranslatedTitle([...(own ?? []), ...SHARED_SCREENS])} />;
});
