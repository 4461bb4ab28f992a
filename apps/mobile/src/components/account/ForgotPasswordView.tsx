import { ForgotPasswordFormField, useForgotPasswordForm } from '@korvane/auth/forms';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { getFormError, isFormError, Toast } from '@korvane/utils';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { EmailInput } from '../EmailInput';
import { FormPage } from '../FormPage';

type Props = {
  /** Set if the address is already known. */
  email?: string;
  disabled?: boolean;
  /** Whether the address is still being checked. */
  isLoading?: boolean;
  onCompleted(email: string): void;
};

/** Form that sends a link for a new password by email. */
export const ForgotPasswordView = ({
  email,
  disabled = false,
  isLoading = false,
  onCompleted,
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { values, errors, touched, isSubmitting, handleSubmit, getFieldProps } =
    useForgotPasswordForm({
      email,
      onCompleted: (submitted) => onCompleted(email || submitted),
      onError: () => Toast.error(),
    });
  const error = getFormError(ForgotPasswordFormField.EMAIL, errors, touched);
  const isUnfinished = isFormError(errors) || !values.email;
  const submit = () => {
    if (!isSubmitting) handleSubmit();
  };

  return (
    <FormPage style={styles.page}>
      <View style={styles.form}>
        <Typography.Headline headingLevel={1} size="large">
          {t('auth:forgot_password')}
        </Typography.Headline>
        <Typography>{t('auth:forgot_password_description')}</Typography>
        <EmailInput
          {...getFieldProps(ForgotPasswordFormField.EMAIL)}
          disabled={disabled}
          error={error && t(toUncheckedKey(error))}
          onSubmitEditing={submit}
          style={disabled && styles.address}
        />
      </View>
      <Button
        block
        disabled={isUnfinished || isSubmitting || isLoading}
        onPress={submit}
        size="hero"
        testID={TEST_IDS.FORGOT_PASSWORD_SCREEN.RESET_PASSWORD_BUTTON}
      >
        {t('auth:reset_password')}
      </Button>
    </FormPage>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { justifyContent: 'space-between', gap: 32, paddingTop: 16 },
  form: { gap: 16 },
  // Keeps a disabled address readable.
  address: { color: palette.inputActionText },
}));
