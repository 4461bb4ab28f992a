import { getUserSelector } from '@korvane/auth';
import { ChangeEmailFormField, useChangeEmailForm } from '@korvane/auth/forms';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { getFormError, isFormError } from '@korvane/utils';
import { useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ForgotPasswordButton } from '../../../components/account/ForgotPasswordButton';
import { EmailInput } from '../../../components/EmailInput';
import { FormPage } from '../../../components/FormPage';
import { KEEP_FOCUS } from '../../../controls/keep-focus';
import { PasswordInput } from '../../../controls/PasswordInput';
import { SvgContainer } from '../../../controls/SvgContainer';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

const { EMAIL, PASSWORD } = ChangeEmailFormField;
const { CHANGE_EMAIL, SETTINGS_SCREEN } = TEST_IDS;

/** Changes the e-mail address after the member has opened a link that is sent to the new one. */
const ChangeEmail = () => {
  const { t } = useTranslation();
  const { ifStillHere, navigate } = useNavigation();
  const passwordRef = useRef<TextInputInstance>(null);
  const { values, errors, touched, loading, handleSubmit, getFieldProps } = useChangeEmailForm({
    email: useSelector(getUserSelector)?.email ?? '',
    onCompleted: ifStillHere((email) => navigate(ROUTE.SETTINGS.EMAIL_VERIFICATION, { email })),
  });

  const emailProps = getFieldProps(EMAIL);
  const emailError = values.email && getFormError(EMAIL, errors, touched);
  const passwordError = getFormError(PASSWORD, errors, touched);
  const isUnfinished = isFormError(errors) || !values.email || !values.password;
  const submit = () => {
    if (!loading) handleSubmit();
  };

  return (
    <FormPage style={styles.page}>
      <View style={styles.form}>
        <Typography.Headline headingLevel={2} size="large">
          {t('settings:change_email').trim()}
        </Typography.Headline>
        <Typography>{t('settings:change_email_description').trim()}</Typography>
        <EmailInput
          {...emailProps}
          autoFocus
          error={emailError && t(toUncheckedKey(emailError))}
          label={t('settings:your_email')}
          onNext={() => passwordRef.current?.focus()}
          testID={CHANGE_EMAIL.EMAIL_FIELD}
        >
          {Boolean(values.email) && (
            <Touchable
              {...KEEP_FOCUS}
              aria-label={t('shared:discard')}
              hitSlop={12}
              onPress={() => emailProps.onChange('')}
              role="button"
              style={styles.clear}
            >
              <SvgContainer size={20}>
                <XOutlined />
              </SvgContainer>
            </Touchable>
          )}
        </EmailInput>
        <PasswordInput
          {...getFieldProps(PASSWORD)}
          enterKeyHint="go"
          error={passwordError && t(toUncheckedKey(passwordError))}
          label={t('settings:enter_password')}
          onSubmitEditing={submit}
          placeholder={t('auth:password')}
          ref={passwordRef}
          testID={CHANGE_EMAIL.PASSWORD_FIELD}
        />
        <ForgotPasswordButton
          route={ROUTE.SETTINGS.FORGOT_PASSWORD_FLOW}
          testID={SETTINGS_SCREEN.FORGOT_PASSWORD_CTA}
          text={t('settings:forgot_password')}
        />
      </View>
      <Button
        block
        disabled={loading || isUnfinished}
        loading={loading}
        onPress={submit}
        size="hero"
        testID={CHANGE_EMAIL.CONFIRM_BUTTON}
      >
        {t('shared:confirm')}
      </Button>
    </FormPage>
  );
};

export const ChangeEmailScreen = makeScreen(ChangeEmail);

const styles = RStyleSheet.create({
  page: { justifyContent: 'space-between', gap: 32, paddingTop: 16 },
  form: { gap: 28 },
  clear: { marginRight: 16 },
});
