import { useQueryClient } from '@korvane/query';
import { prepareGetFieldProps } from '@korvane/utils';
import { useFormik } from 'formik';
import { useState } from 'react';
import { object } from 'yup';
import { SEND_RESET_PASSWORD_LINK } from '../documents/credentials';
import { getEmailValidation } from './email-rules';

export const ForgotPasswordFormField = { EMAIL: 'email' } as const;

export const invalidEmailKey = 'validations:invalid_mail';

const RULES = object({
  email: getEmailValidation(invalidEmailKey).trim().required(invalidEmailKey),
});

type Options = { email?: string; onCompleted(email: string): void; onError(): void };

/** Has a link mailed with which a new password can be set. */
export const useForgotPasswordForm = ({ email = '', onCompleted, onError }: Options) => {
  const queryClient = useQueryClient();
  const [isSubmitted, setIsSubmitted] = useState(false);

  const form = useFormik({
    initialValues: { email },
    validationSchema: RULES,
    validateOnMount: true,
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

  const { values, errors, touched, isSubmitting, handleSubmit } = form;
  return {
    values,
    errors,
    touched,
    isSubmitting,
    isSubmitted,
    handleSubmit: () => handleSubmit(),
    getFieldProps: prepareGetFieldProps(form.getFieldProps),
  };
};
