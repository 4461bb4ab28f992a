import { ChangePasswordField, hasErrorField, useChangePasswordForm } from '@korvane/auth/forms';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { getFormError, Toast } from '@korvane/utils';
import { View } from 'react-native';
import { FormPage } from '../../../components/FormPage';
import { PasswordInput } from '../../../controls/PasswordInput';
import { useEnterKey } from '../../../controls/use-enter-key';
import { makeScreen } from '../../../navigation/make-screen';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { useChangePasswordFields } from './use-change-password-fields';

const ChangePassword = () => {
  const { t } = useTranslation();
  const { goBack, ifStillHere } = useNavigation();
  const fields = useChangePasswordFields();
  const { values, errors, touched, isValid, isEmpty, isSubmitting, ...form } =
    useChangePasswordForm({ onCompleted: ifStillHere(goBack), onError: showError });
  const submit = () => {
    if (!isSubmitting) form.handleSubmit();
  };
  const getEnterKey = useEnterKey(fields.length, submit);

  return (
    <FormPage style={styles.page}>
      <View>
        <Typography.Headline headingLevel={2} size="large">
          {t('settings:change_password')}
        </Typography.Headline>
        {fields.map(({ name, style, extraContent, ...field }, place) => {
          const error = values[name] && getFormError(name, errors, touched);
          return (
            <View key={name} style={[styles.field, style]}>
              <PasswordInput
                {...field}
                {...form.getFieldProps(name)}
                {...getEnterKey(place)}
                error={error && t(toUncheckedKey(error))}
              />
              {extraContent?.()}
            </View>
          );
        })}
      </View>
      <Button
        block
        disabled={isEmpty || isSubmitting || !isValid}
        loading={isSubmitting}
        onPress={submit}
        size="hero"
        testID={TEST_IDS.SETTINGS_SCREEN.CHANGE_PASSWORD.CONFIRM_CTA}
      >
        {t('settings:confirm_change_password_cta')}
      </Button>
    </FormPage>
  );
};

/** A wrong current password is shown at its field. */
const showError = (error: unknown) => {
  if (!hasErrorField(error, ChangePasswordField.CURRENT)) Toast.error();
};

export const ChangePasswordScreen = makeScreen(ChangePassword);

const styles = RStyleSheet.create({
  page: { justifyContent: 'space-between', gap: 32, paddingTop: 16 },
  field: { gap: 24, marginTop: 28 },
});
