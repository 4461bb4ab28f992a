import type { ResetPasswordInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useForm } from '@korvane/utils';
import { RESET_PASSWORD } from '../documents/credentials';
import { getPasswordValidation, getRepeatPasswordValidation } from './password-rules';
import { validateResetPasswordForm } from './server-errors';

export const ResetPasswordFormField = {
  PASSWORD: 'password',
  REPEAT_PASSWORD: 'repeat_password',
} as const;

const RULES = {
  password: getPasswordValidation(),
  repeat_password: getRepeatPasswordValidation(),
};

type Options = {
  /** Parameters of the link in the mail. */
  params: { signature?: string; user_id?: string; timestamp?: string };
  onCompleted?(): void;
  onError?(error: unknown): void;
};

/** The form that sets a new password after the old one was forgotten. */
export const useResetPasswordForm = ({ params, onCompleted, onError }: Options) => {
  const queryClient = useQueryClient();

  const form = useForm({
    initialValues: { password: '', repeat_password: '' },
    rules: RULES,
    async onSubmit({ password }, helpers) {
      const { signature, user_id, timestamp } = params;
      // If parameters are missing in the link, the API refuses the request.
      const payload = {
        signature,
        user_id,
        timestamp: Number(timestamp || 0),
        password,
      } as ResetPasswordInput;
      try {
        await queryClient.mutate(RESET_PASSWORD, {
          variables: { payload },
          // The API ends all sessions of the account, which other requests may notice first.
          context: { outlivesSession: true },
        });
      } catch (error) {
        return validateResetPasswordForm(error, helpers, onError);
      }
      onCompleted?.();
    },
  });

  const { values, errors, touched, isSubmitting } = form;
  return {
    values,
    errors,
    touched,
    isSubmitting,
    isEmpty: !values.password && !values.repeat_password,
    handleSubmit: () => void form.submitForm(),
    handleChange(value: string, name: string) {
      const field = name as keyof typeof values;
      form.setFieldTouched(field);
      form.setFieldValue(field, value);
    },
  };
};
