import { LoginFormField, useLoginForm } from '@korvane/auth';
import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { ForgotPasswordButton } from '../../../components/account/ForgotPasswordButton';
import { EmailInput } from '../../../components/EmailInput';
import { FormPage } from '../../../components/FormPage';
import { PasswordInput } from '../../../controls/PasswordInput';
import { SubmitButton } from '../../../controls/SubmitButton';
import { useAnnouncedOnPhones } from '../../../controls/use-announced';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { EDGES } from '../../../navigation/SafeAreaView';
import { useNavigation } from '../../../navigation/use-navigation';
import { useInterruption } from '../../../store/selectors/helpers';
import { TEST_IDS } from '../../../test-ids';
import { HelpMessage } from '../parts/HelpMessage';
import { Logo } from '../parts/Logo';
import { SocialButtons } from '../social/SocialButtons';
import { useLogin } from '../use-login';
import { useOpenMailboxScreen } from '../use-open-mailbox-screen';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.AUTH.LOGIN]: Props;
  }
}

type Props = {
  /** Whether the user has just set a new password. */
  resetPassword?: boolean;
};

const Login = ({ resetPassword }: Props) => {
  const { t } = useTranslation();
  const { navigate, setParams } = useNavigation();
  const [login, { loading }] = useLogin({ onUnconfirmed: useOpenMailboxScreen() });
  const isInterrupted = Boolean(useInterruption());
  useAnnouncedOnPhones(isInterrupted ? t('validations:unauthenticated') : undefined);
  const passwordRef = useRef<TextInputInstance>(null);
  const { state: credentials, handleChange, handleSubmit } = useLoginForm(login);

  useEffect(() => {
    if (!resetPassword) return;
    Toast.success({ text: t('shared:saved_password_success') });
    setParams({ resetPassword: false });
  }, [resetPassword, setParams, t]);

  const submit = () => {
    if (!loading) handleSubmit();
    // In a browser, the field keeps the focus, so that a wrong password can be corrected.
    if (!IS_WEB) Keyboard.dismiss();
  };

  return (
    <FormPage style={styles.page}>
      <Logo />
      <Typography.Headline align="center" headingLevel={1} size="large" style={styles.title}>
        {t('auth:login')}
      </Typography.Headline>
      {isInterrupted && (
        <Typography align="center" role="alert">
          {t('validations:unauthenticated')}
        </Typography>
      )}
      <EmailInput
        name={LoginFormField.EMAIL}
        onChange={handleChange}
        onNext={() => passwordRef.current?.focus()}
        value={credentials.email}
      />
      <PasswordInput
        enterKeyHint="go"
        name={LoginFormField.PASSWORD}
        onChange={handleChange}
        onSubmitEditing={submit}
        placeholder={t('auth:password')}
        ref={passwordRef}
        textContentType="none"
        value={credentials.password}
      />
      <ForgotPasswordButton
        route={ROUTE.AUTH.FORGOT_PASSWORD}
        testID={TEST_IDS.LOGIN_SCREEN.FORGOT_PASSWORD_LINK}
        text={t('auth:forgot_password')}
      />
      <SubmitButton
        block
        loading={loading}
        onPress={submit}
        size="hero"
        style={styles.button}
        testID={TEST_IDS.LOGIN_SCREEN.LOGIN_BUTTON}
      >
        {t('auth:log_in_register')}
      </SubmitButton>
      <SocialButtons text={t('auth:login_with')} />
      <HelpMessage
        actionText={t('auth:register')}
        onPress={() => navigate(ROUTE.AUTH.WELCOME)}
        questionText={t('auth:help')}
        testID={TEST_IDS.LOGIN_SCREEN.REGISTER_LINK}
      />
    </FormPage>
  );
};

// Without a header, the page would scroll below the notch.
export const LoginScreen = makeScreen(Login, {
  safeAreaProps: { edges: [EDGES.top, EDGES.bottom] },
});

const styles = RStyleSheet.create({
  page: { justifyContent: 'flex-end', gap: 12, paddingTop: 24 },
  title: { marginBottom: 12 },
  button: { marginTop: 8 },
});
