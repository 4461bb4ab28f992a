import { type Credentials, useLogin } from '@korvane/auth';
import { getErrorStatusCode, QueryError } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { useState } from 'react';
import { Image, KeyboardAvoidingView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import logo from '../../assets/images/logo.png';
import { TextInput } from '../../ui-kit/TextInput';

export const LoginScreen = () => {
  const { t } = useTranslation();
  const { credentials, handleChange, submit, loading, errorKey } = useLoginForm();

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView behavior="padding" role="form" style={styles.form}>
        <Image source={logo} style={styles.logo} />
        <Typography size="hero" weight="bold" role="heading" style={styles.title}>
          {t('auth:login')}
        </Typography>
        <TextInput
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          inputMode="email"
          name="email"
          onChange={handleChange}
          onSubmitEditing={submit}
          placeholder={t('auth:email')}
          testID="COMMON_INPUTS_EMAIL"
          value={credentials.email}
        />
        <TextInput
          autoComplete="current-password"
          name="password"
          onChange={handleChange}
          onSubmitEditing={submit}
          placeholder={t('auth:password')}
          secureTextEntry
          testID="COMMON_INPUTS_PASSWORD"
          value={credentials.password}
        />
        <View aria-live="polite" style={styles.error}>
          {errorKey && (
            <Typography size="medium" color="error">
              {t(errorKey)}
            </Typography>
          )}
        </View>
        <Button loading={loading} onPress={submit} testID="LOGIN_SCREEN_LOGIN_BUTTON">
          {t('auth:log_in_register')}
        </Button>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
};

const useLoginForm = () => {
  const login = useLogin();
  const [credentials, setCredentials] = useState<Credentials>({ email: '', password: '' });
  const [loading, setLoading] = useState(false);
  const [errorKey, setErrorKey] = useState<string>();

  const handleChange = (value: string, name: string) =>
    setCredentials((current) => ({ ...current, [name]: value }));

  const submit = async () => {
    if (loading) return;
    setLoading(true);
    setErrorKey(undefined);
    try {
      await login(credentials);
    } catch (error) {
      const isRefused =
        error instanceof QueryError && getErrorStatusCode(error.graphQLErrors) === 400;
      if (!isRefused) Logger.error(error);
      setErrorKey(isRefused ? 'validations:invalid_login' : 'validations:standard_error');
    }
    setLoading(false);
  };

  return { credentials, handleChange, submit, loading, errorKey };
};

const styles = RStyleSheet.create({
  page: { flex: 1 },
  form: { flex: 1, justifyContent: 'flex-end', padding: 24, gap: 12 },
  logo: { width: 64, height: 64, alignSelf: 'center' },
  title: { textAlign: 'center', marginBottom: 12 },
  error: { minHeight: 20 },
});
