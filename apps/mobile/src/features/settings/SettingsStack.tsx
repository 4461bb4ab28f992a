import { useSocialConnection, useUser } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { makeScreen } from '../../navigation/make-screen';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { TEST_IDS } from '../../test-ids';
import { ListItem } from '../../ui-kit/ListItem';
import { Page } from '../../ui-kit/Page';
import { ChangeEmailScreen } from './credentials/ChangeEmailScreen';
import { ChangePasswordScreen } from './credentials/ChangePasswordScreen';
import { ForgotPasswordScreen } from './credentials/ForgotPasswordScreen';
import { VerificationOfEmailScreen } from './credentials/VerificationOfEmailScreen';

const {
  INDEX,
  PERSONAL_INFORMATION,
  CHANGE_EMAIL,
  CHANGE_PASSWORD,
  EMAIL_VERIFICATION,
  FORGOT_PASSWORD_FLOW,
  ...OTHERS
} = ROUTE.SETTINGS;

/** All that can be set yet: how somebody with a password signs in. */
const Settings = makeScreen(function Settings() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const email = useUser()?.email ?? '';
  const hasPassword = useSocialConnection();
  return (
    <Page hasPadding>
      <Typography.Headline role="heading" size="large" style={styles.title}>
        {t('camera_roll:settings')}
      </Typography.Headline>
      {hasPassword && (
        <>
          <ListItem
            description={email}
            label={t('auth:email')}
            onPress={() => navigate(CHANGE_EMAIL)}
            testID={TEST_IDS.PERSONAL_INFORMATION_SCREEN.CHANGE_EMAIL_BUTTON}
          />
          <ListItem
            label={t('settings:change_password')}
            onPress={() => navigate(CHANGE_PASSWORD)}
            testID={TEST_IDS.SETTINGS_SCREEN.CHANGE_PASSWORD.CHANGE_PASSWORD_BUTTON}
          />
        </>
      )}
    </Page>
  );
});

const screens = [
  { name: INDEX, component: Settings },
  { name: PERSONAL_INFORMATION, component: Settings },
  {
    name: CHANGE_EMAIL,
    component: ChangeEmailScreen,
    i18nTitleKey: 'settings:account_settings',
  },
  {
    name: CHANGE_PASSWORD,
    component: ChangePasswordScreen,
    i18nTitleKey: 'settings:account_settings',
  },
  {
    name: EMAIL_VERIFICATION,
    component: VerificationOfEmailScreen,
    i18nTitleKey: 'settings:change_email',
  },
  {
    name: FORGOT_PASSWORD_FLOW,
    component: ForgotPasswordScreen,
    i18nTitleKey: 'settings:change_password',
  },
  ...placeholdersFor(OTHERS, 'camera_roll:settings'),
];

export const SettingsStack = makeStack(function Settings() {
  return <NativeStack screens={useScreensTranslatedTitle(screens)} />;
});

const styles = RStyleSheet.create({ title: { marginBottom: 16 } });
