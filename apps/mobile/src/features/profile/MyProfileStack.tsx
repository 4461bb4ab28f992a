import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { MyProfileScreen } from './MyProfileScreen';

const OWN_SCREEN: ScreenDescription = {
  name: ROUTE.MAIN.MY_PROFILE.MY_PROFILE,
  component: MyProfileScreen,
  options: { headerShown: true, title: '' },
};

export const MyProfileStack = makeStack(function MyProfile() {
  return <NativeStack screens={useScreensTranslatedTitle([OWN_SCREEN, ...SHARED_SCREENS])} />;
});
