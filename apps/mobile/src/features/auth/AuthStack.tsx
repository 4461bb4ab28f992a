import { runAfterInteractions } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { BackButton, BackButtonView } from '../../navigation/BackButton';
import { makeLazyStack } from '../../navigation/make-lazy-stack';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { NATIVE_SCREEN_OPTIONS } from '../../navigation/screen-options';
import { useNavigation } from '../../navigation/use-navigation';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { useInterruption } from '../../store/selectors/helpers';
import { loadAccountScreens } from './load-account-screens';
import { LoginScreen } from './screens/LoginScreen';
import { WelcomeScreen } from './screens/WelcomeScreen';

const { AUTH, SETTINGS } = ROUTE;

const later = (name: keyof Awaited<ReturnType<typeof loadAccountScreens>>) =>
  makeLazyStack(async () => (await loadAccountScreens())[name]);

const WITHOUT_HEADER = { headerShown: false };
const OPTIONS = { ...NATIVE_SCREEN_OPTIONS, headerLeft: () => <WayBack /> };

const SCREENS: ScreenDescription[] = [
  { name: AUTH.LOGIN, component: LoginScreen, options: WITHOUT_HEADER },
  { name: AUTH.FORGOT_PASSWORD, component: later('ForgotPasswordScreen') },
  { name: AUTH.RESET_PASSWORD, component: later('ResetPasswordScreen') },
  {
    name: AUTH.REGISTRATION,
    component: later('RegistrationScreen'),
    i18nTitleKey: 'auth:create_account',
  },
  { name: AUTH.INSTRUCTION, component: later('InstructionScreen') },
  { name: AUTH.VERIFICATION, component: later('VerificationScreen') },
  // Here for those who read the mail where they aren't signed in.
  { name: SETTINGS.EMAIL_VERIFICATION, component: later('VerificationOfEmailScreen') },
  { name: AUTH.WELCOME, component: WelcomeScreen, options: WITHOUT_HEADER },
];

/** Everything a person meets before they are in. */
export const AuthStack = makeStack(function Auth() {
  useEffect(() => runAfterInteractions(fetchAhead), []);
  // Whose session ended between two runs is no newcomer.
  const isInterrupted = Boolean(useInterruption());
  const [initialRouteName] = useState(isInterrupted ? AUTH.LOGIN : AUTH.WELCOME);
  return (
    <NativeStack
      initialRouteName={initialRouteName}
      options={OPTIONS}
      screens={useScreensTranslatedTitle(SCREENS)}
    />
  );
});

/** A link may have opened one of these screens alone; the way out of it is the welcome. */
const WayBack = () => {
  const { canGoBack, dispatch } = useNavigation();
  if (canGoBack()) return <BackButton />;
  return <BackButtonView onPress={() => dispatch(StackActions.replace(AUTH.WELCOME))} />;
};

/** So that the next screen opens at once. Where this fails, that screen tries again. */
function fetchAhead() {
  loadAccountScreens().catch(() => {});
}
