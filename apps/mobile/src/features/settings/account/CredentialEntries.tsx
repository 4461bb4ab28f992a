import { useUser } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { ListItem } from '../../../controls/ListItem';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

/** E-mail address and password, for members who don't sign in with a provider. */
export const CredentialEntries = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <>
      <ListItem
        description={useUser()?.email ?? ''}
        label={t('auth:email')}
        onPress={() => navigate(ROUTE.SETTINGS.CHANGE_EMAIL)}
        testID={TEST_IDS.PERSONAL_INFORMATION_SCREEN.CHANGE_EMAIL_BUTTON}
      />
      <ListItem
        label={t('settings:change_password')}
        onPress={() => navigate(ROUTE.SETTINGS.CHANGE_PASSWORD)}
        testID={TEST_IDS.SETTINGS_SCREEN.CHANGE_PASSWORD.CHANGE_PASSWORD_BUTTON}
      />
    </>
  );
};
