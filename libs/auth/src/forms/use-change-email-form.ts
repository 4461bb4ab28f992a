import { useQueryClient } from '@korvane/query';
import {
  type FormRules,
  isEmailAddress,
  prepareGetFieldProps,
  Toast,
  useForm,
} from '@korvane/utils';
import { useState } from 'react';
import { CHANGE_EMAIL } from '../documents/credentials';
import { hasErrorField } from './server-errors';

export const ChangeEmailFormField = {
  EMAIL: 'email',
  PASSWORD: 'password',
  /** The current address. The rules compare with it, but it isn't sent. */
  ORIGINAL_EMAIL: 'original_email',
} as const;

export const INVALID_EMAIL = 'validations:invalid_mail';

type Values = Record<'email' | 'password' | 'original_email', string>;

const RULES: FormRules<Values> = {
  email(typed, { original_email }) {
    const email = typed.trim();
    if (!email) return 'validations:email_required';
    if (!isEmailAddress(email)) return INVALID_EMAIL;
    return email === original_email ? 'validations:same_email' : undefined;
  },
  password: (password) => (password ? undefined : 'validations:password_required'),
};

type Options = {
  /** The current address. */
  email: string;
  onCompleted?(email: string): void;
};

/** The form for a new e-mail address. The API sends a confirmation link to it. */
export const useChangeEmailForm = ({ email, onCompleted }: Options) => {
  const queryClient = useQueryClient();
  const [isSubmitted, setIsSubmitted] = useState(false);

  const form = useForm<Values>({
    initialValues: { original_email: email, email, password: '' },
    rules: RULES,
    async onSubmit({ password, ...typed }, { setFieldError }) {
      const payload = { email: typed.email.trim(), password };
      try {
        await queryClient.mutate(CHANGE_EMAIL, { variables: { payload } });
      } catch (error) {
        const refused = REFUSALS.filter(([field]) => hasErrorField(error, field));
        for (const [field, key] of refused) setFieldError(field, key);
        if (refused.length === 0) Toast.error();
        return;
      }
      setIsSubmitted(true);
      onCompleted?.(payload.email);
    },
  });

  const { values, errors, touched, isSubmitting } = form;
  return {
    values,
    errors,
    touched,
    loading: isSubmitting,
    isSubmitted,
    handleSubmit: () => void form.submitForm(),
    getFieldProps: prepareGetFieldProps(form),
  };
};

const REFUSALS = [
  [ChangeEmailFormField.EMAIL, INVALID_EMAIL],
  [ChangeEmailFormField.PASSWORD, 'validations:incorrect_password'],
] as const;
