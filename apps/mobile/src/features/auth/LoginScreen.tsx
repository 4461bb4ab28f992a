import { AuthStrategy, getAuthError, useLoginForm } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { Image, KeyboardAvoidingView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import logo from '../../assets/images/logo.png';
import { PasswordInput } from '../../ui-kit/PasswordInput';
import { TextInput } from '../../ui-kit/TextInput';
import { SocialButtons } from './social/SocialButtons';
import { useLogin } from './use-login';

export const LoginScreen = () => {
  const { t } = useTranslation();
  const [errorKey, setErrorKey] = useState<string>();
  const [login, { loading }] = useLogin({
    onError: (error) =>
      setErrorKey(
        getAuthError({
          strategy: AuthStrategy.LOCAL,
          error,
          localStrategyError: 'validations:invalid_login',
        }),
      ),
  });
  const { state: credentials, handleChange, handleSubmit } = useLoginForm(login);
  const submit = () => {
    if (loading) return;
    setErrorKey(undefined);
    handleSubmit();
  };

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView behavior="padding" role="form" style={styles.form}>
        <Image source={logo} style={styles.logo} />
        <Typography.Headline role="heading" style={styles.title}>
          {t('auth:login')}
        </Typography.Headline>
        <TextInput
          name="email"
          onChange={handleChange}
          onSubmitEditing={submit}
          placeholder={t('auth:email')}
          testID="COMMON_INPUTS_EMAIL"
          type="email-address"
          value={credentials.email}
        />
        <PasswordInput
          name="password"
          onChange={handleChange}
          onSubmitEditing={submit}
          placeholder={t('auth:password')}
          value={credentials.password}
        />
        <View aria-live="polite" style={styles.error}>
          {errorKey && (
            <Typography size="medium" color="error">
              {t(errorKey)}
            </Typography>
          )}
        </View>
        <Button
          block
          loading={loading}
          onPress={submit}
          size="hero"
          testID="LOGIN_SCREEN_LOGIN_BUTTON"
        >
          {t('auth:log_in_register')}
        </Button>
        <SocialButtons text={t('auth:login_with')} />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1 },
  form: { flex: 1, justifyContent: 'flex-end', padding: 24, gap: 12 },
  logo: { width: 64, height: 64, alignSelf: 'center' },
  title: { textAlign: 'center', marginBottom: 12 },
  error: { minHeight: 20 },
});
