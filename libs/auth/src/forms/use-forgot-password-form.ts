import { useQueryClient } from '@korvane/query';
import { isEmailAddress, prepareGetFieldProps, useForm } from '@korvane/utils';
import { useState } from 'react';
import { SEND_RESET_PASSWORD_LINK } from '../documents/credentials';

export const ForgotPasswordFormField = { EMAIL: 'email' } as const;

export const invalidEmailKey = 'validations:invalid_mail';

const RULES = {
  email: (email: string) => (isEmailAddress(email.trim()) ? undefined : invalidEmailKey),
};

type Options = { email?: string; onCompleted(email: string): void; onError(): void };

/** The form that requests a mail with a link for setting a new password. */
export const useForgotPasswordForm = ({ email = '', onCompleted, onError }: Options) => {
  const queryClient = useQueryClient();
  const [isSubmitted, setIsSubmitted] = useState(false);

  const form = useForm({
    initialValues: { email },
    rules: RULES,
    isValidatedOnMount: true,
    async onSubmit(payload) {
      try {
        await queryClient.mutate(SEND_RESET_PASSWORD_LINK, { variables: { payload } });
      } catch {
        return onError();
      }
      setIsSubmitted(true);
      onCompleted(payload.email);
    },
  });

  const { values, errors, touched, isSubmitting } = form;
  return {
    values,
    errors,
    touched,
    isSubmitting,
    isSubmitted,
    handleSubmit: () => void form.submitForm(),
    getFieldProps: prepareGetFieldProps(form),
  };
};
