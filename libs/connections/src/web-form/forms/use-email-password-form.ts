import { useTranslation } from '@korvane/translations';
import { isEmailAddress, Toast } from '@korvane/utils';
import type { FormAnalytics } from '../analytics';
import { EmailPassword2FaFormErrorCode, type WebFormErrorCode } from '../codes';
import { useCredentialsForm } from './use-credentials-form';

export const EmailPasswordField = {
  EMAIL: 'email',
  PASSWORD: 'password',
  /** Whether the server keeps the credentials for later updates. */
  STORE_PIN: 'store-pin',
} as const;

export type EmailPasswordValues = { email: string; password: string; 'store-pin': boolean };
export type SubmitEmailPassword = (
  values: EmailPasswordValues,
) => Promise<EmailPassword2FaFormErrorCode | WebFormErrorCode>;

type Analytics = FormAnalytics & { emailError(): void };

export const useEmailPasswordForm = (submit: SubmitEmailPassword, analytics: Analytics) => {
  const { t } = useTranslation();
  const emailError = t('portfolio_import:import_via_api_email_error');
  const passwordError = t('portfolio_import:import_via_api_password_error');

  return useCredentialsForm({
    initialValues: { email: '', password: '', 'store-pin': false } as EmailPasswordValues,
    rules: {
      email: (email) => (isEmailAddress(email.trim()) ? undefined : emailError),
      password: (password) => (password ? undefined : passwordError),
    },
    async onSubmit(values, { setFieldError }) {
      const code = await submit({ ...values, email: values.email.trim() });
      if (code === EmailPassword2FaFormErrorCode.INVALID_EMAIL) {
        analytics.emailError();
        setFieldError(EmailPasswordField.EMAIL, emailError);
      } else if (code === EmailPassword2FaFormErrorCode.AUTHENTICATION_ERROR) {
        analytics.brokerError(code);
        Toast.error({ text: t('portfolio_import:import_via_api_auth_email_pass_error') });
      }
      return code;
    },
  });
};
