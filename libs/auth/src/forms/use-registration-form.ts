import type { RegisterInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { isEmailAddress, Toast, useForm } from '@korvane/utils';
import { useState } from 'react';
import { REGISTER_USER } from '../documents/registration';
import { SHORTEST_PASSWORD } from './password-rules';
import { getRefusedPasswordKey, hasErrorField } from './server-errors';

export const RegistrationFormField = { EMAIL: 'email', PASSWORD: 'password' } as const;
type Field = (typeof RegistrationFormField)[keyof typeof RegistrationFormField];

export const invalidEmail = 'validations:invalid_mail';
export const invalidPassword = 'validations:password_digits';

const RULES = {
  email: (email: string) => (isEmailAddress(email.trim()) ? undefined : invalidEmail),
  password: (password: string) =>
    password.trim().length < SHORTEST_PASSWORD ? invalidPassword : undefined,
};

type Options = {
  /** Called when the address is registered already. Signs in with it instead. */
  onLogin(variables: {
    payload: { email: string; password: string; username: string };
  }): Promise<unknown>;
  onCompleted(variables: { payload: RegisterInput }): void;
  getReferralCode?(): Promise<string>;
  headers?: Record<string, string>;
};

/** The registration form. The API sends a confirmation link to the address. */
export const useRegistrationForm = ({
  onLogin,
  onCompleted,
  getReferralCode,
  headers,
}: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const [asyncError, setAsyncError] = useState<string | null>(null);

  const handleError = async (error: unknown, { email, password }: RegisterInput) => {
    const passwordKey = getRefusedPasswordKey(error);
    if (hasErrorField(error, RegistrationFormField.EMAIL)) {
      await onLogin({ payload: { email, password, username: email } });
    } else if (passwordKey) setAsyncError(t(passwordKey));
    else Toast.error();
  };

  const form = useForm({
    initialValues: { email: '', password: '' },
    rules: RULES,
    async onSubmit(values) {
      // Keyboards of phones add a blank after an address that they have completed.
      const email = values.email.trim();
      const payload: RegisterInput = { ...values, email, name: email };
      try {
        const referral = await getReferralCode?.();
        if (referral) payload.referral = referral;
        await queryClient.mutate(REGISTER_USER, {
          variables: { payload },
          context: { headers },
        });
      } catch (error) {
        return handleError(error, payload);
      }
      onCompleted({ payload });
    },
  });

  const { values, errors, touched, isSubmitting } = form;
  const handleChange = (field: Field) => (text: string) => {
    form.setFieldValue(field, text);
  };
  return {
    values,
    errors,
    touched,
    isSubmitting,
    /** The translated error when the API has refused the password. */
    asyncError,
    handleSubmit: () => void form.submitForm(),
    handleBlur: (field: Field) => () => {
      form.setFieldTouched(field);
    },
    handleChange,
    handlePasswordChange(text: string) {
      setAsyncError(null);
      handleChange(RegistrationFormField.PASSWORD)(text);
    },
  };
};
