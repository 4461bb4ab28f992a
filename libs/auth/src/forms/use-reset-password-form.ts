import type { ResetPasswordInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useFormik } from 'formik';
import { object } from 'yup';
import { RESET_PASSWORD } from '../documents/credentials';
import { getPasswordValidation, getRepeatPasswordValidation } from './password-rules';
import { validateResetPasswordForm } from './server-errors';

export const ResetPasswordFormField = {
  PASSWORD: 'password',
  REPEAT_PASSWORD: 'repeat_password',
} as const;

const RULES = object({
  password: getPasswordValidation(),
  repeat_password: getRepeatPasswordValidation(),
});

type Options = {
  /** What the mailed link carried. */
  params: { signature?: string; user_id?: string; timestamp?: string };
  onCompleted?(): void;
  onError?(error: unknown): void;
};

/** Sets a new password for somebody who has forgotten the old one. */
export const useResetPasswordForm = ({ params, onCompleted, onError }: Options) => {
  const queryClient = useQueryClient();

  const form = useFormik({
    initialValues: { password: '', repeat_password: '' },
    validationSchema: RULES,
    async onSubmit({ password }, helpers) {
      const { signature, user_id, timestamp } = params;
      // A link that lacks something is the API's to refuse.
      const payload = {
        signature,
        user_id,
        timestamp: Number(timestamp || 0),
        password,
      } as ResetPasswordInput;
      try {
        await queryClient.mutate(RESET_PASSWORD, { variables: { payload } });
      } catch (error) {
        return validateResetPasswordForm(error, helpers, onError);
      }
      onCompleted?.();
    },
  });

  const { values, errors, touched, isSubmitting, handleSubmit } = form;
  return {
    values,
    errors,
    touched,
    isSubmitting,
    isEmpty: !values.password && !values.repeat_password,
    handleSubmit: () => handleSubmit(),
    handleChange(value: string, field: string) {
      form.setFieldTouched(field, true, false);
      form.setFieldValue(field, value);
    },
  };
};
