import { getRefusalReason } from '@korvane/auth';
import { RegistrationFormField, useRegistrationForm } from '@korvane/auth/forms';
import { getReferralCode } from '@korvane/sharing';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { getFormError, isFormError, Toast } from '@korvane/utils';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { EmailInput } from '../../../components/EmailInput';
import { FormPage } from '../../../components/FormPage';
import { PasswordInput } from '../../../controls/PasswordInput';
import { makeScreen } from '../../../navigation/make-screen';
import { TEST_IDS } from '../../../test-ids';
import { getDeviceHeaders } from '../request-headers';
import { useLogin } from '../use-login';
import { useOpenMailboxScreen } from '../use-open-mailbox-screen';

const { EMAIL, PASSWORD } = RegistrationFormField;

const Registration = () => {
  const { t } = useTranslation();
  const openMailboxScreen = useOpenMailboxScreen();
  const passwordRef = useRef<TextInputInstance>(null);
  const [login] = useLogin({
    onError: (error) =>
      Toast.error({ text: getRefusalReason(error) ?? t('shared:registered_but_wrong_password') }),
  });
  const form = useRegistrationForm({
    onLogin: login,
    onCompleted: ({ payload }) => openMailboxScreen(payload.email),
    getReferralCode,
    headers: getDeviceHeaders(),
  });

  const { values, errors, touched, asyncError, isSubmitting } = form;
  const getError = (field: typeof EMAIL | typeof PASSWORD) => {
    const key = getFormError(field, errors, touched);
    return key && t(toUncheckedKey(key));
  };
  const isIncomplete = isFormError(errors) || !values.email || !values.password;
  const submit = () => {
    if (!isSubmitting) form.handleSubmit();
  };

  return (
    <FormPage style={styles.page} testID={TEST_IDS.SCREENS.REGISTRATION_SCREEN}>
      <EmailInput
        autoFocus
        error={getError(EMAIL)}
        errorProps={{ testID: TEST_IDS.COMMON_INPUTS.EMAIL_ERROR }}
        name={EMAIL}
        onBlur={form.handleBlur(EMAIL)}
        onChange={form.handleChange(EMAIL)}
        onNext={() => passwordRef.current?.focus()}
        value={values.email}
      />
      <PasswordInput
        autoComplete="new-password"
        enterKeyHint="go"
        error={asyncError ?? getError(PASSWORD)}
        name={PASSWORD}
        onBlur={form.handleBlur(PASSWORD)}
        onChange={form.handlePasswordChange}
        onSubmitEditing={submit}
        placeholder={t('auth:password')}
        ref={passwordRef}
        value={values.password}
      />
      <Button
        block
        disabled={isSubmitting || isIncomplete}
        loading={isSubmitting}
        onPress={submit}
        size="large"
        testID={TEST_IDS.AUTHORIZATION_SCREEN.REGISTER_BUTTON}
      >
        {t('auth:create_account')}
      </Button>
    </FormPage>
  );
};

export const RegistrationScreen = makeScreen(Registration);

const styles = RStyleSheet.create({ page: { justifyContent: 'flex-end', gap: 28 } });
