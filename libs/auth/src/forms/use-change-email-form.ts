import { useQueryClient } from '@korvane/query';
import { prepareGetFieldProps, Toast } from '@korvane/utils';
import { useFormik } from 'formik';
import { useState } from 'react';
import { object, string } from 'yup';
import { CHANGE_EMAIL } from '../documents/credentials';
import { getEmailValidation } from './email-rules';
import { hasErrorField } from './server-errors';

export const ChangeEmailFormField = {
  EMAIL: 'email',
  PASSWORD: 'password',
  /** What the address was; only the rules read it. */
  ORIGINAL_EMAIL: 'original_email',
} as const;

export const INVALID_EMAIL = 'validations:invalid_mail';

const RULES = object({
  email: getEmailValidation(INVALID_EMAIL)
    .required('validations:email_required')
    .test(
      'other',
      'validations:same_email',
      (email, { parent }) => email !== parent.original_email,
    ),
  password: string().required('validations:password_required'),
  original_email: string(),
});

type Options = {
  /** The address until now. */
  email: string;
  onCompleted?(email: string): void;
};

/** Asks for another address, to which the API then mails a link. */
export const useChangeEmailForm = ({ email, onCompleted }: Options) => {
  const queryClient = useQueryClient();
  const [isSubmitted, setIsSubmitted] = useState(false);

  const form = useFormik({
    initialValues: { original_email: email, email, password: '' },
    validationSchema: RULES,
    async onSubmit({ original_email: _, ...payload }, { setFieldError }) {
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

  const { values, errors, touched, isSubmitting, handleSubmit } = form;
  return {
    values,
    errors,
    touched,
    loading: isSubmitting,
    isSubmitted,
    handleSubmit: () => handleSubmit(),
    getFieldProps: prepareGetFieldProps(form.getFieldProps),
  };
};

const REFUSALS = [
  [ChangeEmailFormField.EMAIL, INVALID_EMAIL],
  [ChangeEmailFormField.PASSWORD, 'validations:incorrect_password'],
] as const;
