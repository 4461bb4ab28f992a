import { runAfterInteractions } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { BackButton, BackButtonView } from '../../navigation/BackButton';
import { makeLazyScreen } from '../../navigation/make-lazy-screen';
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
  makeLazyScreen(async () => (await loadAccountScreens())[name]);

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
  // Also for users who open the link in the mail while they are signed out.
  { name: SETTINGS.EMAIL_VERIFICATION, component: later('VerificationOfEmailScreen') },
  { name: AUTH.WELCOME, component: WelcomeScreen, options: WITHOUT_HEADER },
];

/** The screens for signing in and registering. */
export const AuthStack = makeStack(function Auth() {
  useEffect(() => runAfterInteractions(fetchAhead), []);
  // After a session has expired, the user already has an account, so the login comes first.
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

/**
 * If a link has opened one of these screens, there is no previous screen, and the button leads to
 * the welcome screen.
 */
const WayBack = () => {
  const { canGoBack, dispatch } = useNavigation();
  if (canGoBack()) return <BackButton />;
  return <BackButtonView onPress={() => dispatch(StackActions.replace(AUTH.WELCOME))} />;
};

/** Loads the code of the next screens in advance. After a failure, they load it themselves. */
function fetchAhead() {
  loadAccountScreens().catch(() => {});
}
