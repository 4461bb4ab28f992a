import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

/** Buttons to sign up or log in. The screen to return to afterwards is already saved. */
export const LoginPrompt = ({ close }: { close: () => void }) => {
  const { t } = useTranslation();
  const { push } = useNavigation();
  const openStack = (screen: typeof ROUTE.AUTH.WELCOME | typeof ROUTE.AUTH.LOGIN) => () => {
    // If a sign-in screen is already open below this one, `navigate` would go back to it and close
    // this one.
    push(ROUTE.AUTH.stack, { screen });
    close();
  };
  return (
    <>
      <Typography>{t('community_deprecated:activity_guest')}</Typography>
      <Button
        onPress={openStack(ROUTE.AUTH.WELCOME)}
        size="large"
        style={styles.button}
        testID={TEST_IDS.BOTTOM_SHEET.LOGIN_PROMPT_BUTTON}
      >
        {t('shared:signup')}
      </Button>
      <View style={styles.login}>
        <Typography color="secondary" size="medium" weight="bold">
          {t('auth:account_existing')}
        </Typography>
        <Typography
          color="link"
          onPress={openStack(ROUTE.AUTH.LOGIN)}
          style={styles.link}
          size="medium"
          weight="bold"
        >
          {t('auth:log_in_register')}
        </Typography>
      </View>
    </>
  );
};

const styles = RStyleSheet.create({
  button: { marginTop: 20 },
  login: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 40 },
  link: { margin: -14, padding: 14 },
});
