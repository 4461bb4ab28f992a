import { VerificationOfEmailScreen } from '../../components/account/VerificationOfEmailScreen';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { AppearanceScreen } from './AppearanceScreen';
import { PersonalInformationScreen } from './account/PersonalInformationScreen';
import { BlockedUsersScreen } from './BlockedUsersScreen';
import { BlockingUsersScreen } from './BlockingUsersScreen';
import { ChangeEmailScreen } from './credentials/ChangeEmailScreen';
import { ChangePasswordScreen } from './credentials/ChangePasswordScreen';
import { ForgotPasswordScreen } from './credentials/ForgotPasswordScreen';
import { DocumentsScreen } from './DocumentsScreen';
import { HomeIndividualizeScreen } from './HomeIndividualizeScreen';
import { MainScreen } from './MainScreen';
import { NotificationScreen } from './NotificationScreen';
import { ReferralScreen } from './referral/ReferralScreen';
import { SocialScreen } from './SocialScreen';

const { SETTINGS } = ROUTE;

const SCREENS: ScreenDescription[] = [
  { name: SETTINGS.INDEX, component: MainScreen, i18nTitleKey: 'users_deprecated:settings' },
  {
    name: SETTINGS.PERSONAL_INFORMATION,
    component: PersonalInformationScreen,
    i18nTitleKey: 'settings:account_settings',
  },
  {
    name: SETTINGS.REFERRAL,
    component: ReferralScreen,
    i18nTitleKey: 'settings:invite_friend_title',
  },
  {
    name: SETTINGS.DOCUMENTS,
    component: DocumentsScreen,
    i18nTitleKey: 'users_deprecated:documents',
  },
  {
    name: SETTINGS.NOTIFICATIONS,
    component: NotificationScreen,
    i18nTitleKey: 'notifications:title',
  },
  { name: SETTINGS.SOCIAL_INDEX, component: SocialScreen, i18nTitleKey: 'settings:social' },
  { name: SETTINGS.SOCIAL_BLOCKED_USERS, component: BlockedUsersScreen },
  { name: SETTINGS.SOCIAL_BLOCKING_USERS, component: BlockingUsersScreen },
  { name: SETTINGS.APPEARANCE, component: AppearanceScreen, i18nTitleKey: 'settings:appearance' },
  {
    name: SETTINGS.HOME_INDIVIDUALIZE,
    component: HomeIndividualizeScreen,
    i18nTitleKey: 'settings:individual_home_screen',
  },
  {
    name: SETTINGS.CHANGE_EMAIL,
    component: ChangeEmailScreen,
    i18nTitleKey: 'settings:account_settings',
  },
  {
    name: SETTINGS.CHANGE_PASSWORD,
    component: ChangePasswordScreen,
    i18nTitleKey: 'settings:account_settings',
  },
  {
    name: SETTINGS.EMAIL_VERIFICATION,
    component: VerificationOfEmailScreen,
    i18nTitleKey: 'settings:change_email',
  },
  {
    name: SETTINGS.FORGOT_PASSWORD_FLOW,
    component: ForgotPasswordScreen,
    i18nTitleKey: 'settings:change_password',
  },
];

export const SettingsStack = makeStack(function Settings() {
  return <NativeStack screens={useScreensTranslatedTitle([...SCREENS, ...SHARED_SCREENS])} />;
});
