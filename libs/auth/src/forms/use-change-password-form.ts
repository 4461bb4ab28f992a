import type { ChangePasswordInput } from '@korvane/gql';
import {
  getGraphQlNativeErrorStatusCode,
  isAnswerMissing,
  type QueryClient,
  useQueryClient,
} from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { type FormRules, prepareGetFieldProps, Toast, useForm } from '@korvane/utils';
import { type RefObject, useRef } from 'react';
import { CHANGE_PASSWORD } from '../documents/credentials';
import { getPasswordValidation, getRepeatPasswordValidation } from './password-rules';
import { hasErrorField, validateResetPasswordForm } from './server-errors';

export const ChangePasswordField = {
  CURRENT: 'old_password',
  NEW: 'password',
  REPEAT: 'password_confirm',
} as const;

export const VALIDATION_SCHEME: FormRules<ChangePasswordInput> = {
  old_password: (password) => (password ? undefined : 'validations:required'),
  password: (password, { old_password }) =>
    getPasswordValidation()(password) ??
    (password === old_password ? 'validations:password_same' : undefined),
  password_confirm: getRepeatPasswordValidation(),
};

type Options = { onCompleted?(): void; onError?(error: unknown): void };

/** The form with which a signed-in user changes the password. */
export const useChangePasswordForm = ({ onCompleted, onError }: Options) => {
  const { t } = useTranslation();
  const change = usePasswordChange();

  const form = useForm<ChangePasswordInput>({
    initialValues: { old_password: '', password: '', password_confirm: '' },
    rules: VALIDATION_SCHEME,
    async onSubmit(payload, helpers) {
      try {
        await change(payload);
      } catch (error) {
        if (hasErrorField(error, ChangePasswordField.CURRENT)) {
          helpers.setFieldError(ChangePasswordField.CURRENT, 'validations:password_invalid');
        }
        return validateResetPasswordForm(error, helpers, onError);
      }
      Toast.success({ text: t('settings:password_successfully_changed') });
      onCompleted?.();
    },
  });

  const { values, errors, touched, isValid, isSubmitting } = form;
  return {
    values,
    errors,
    touched,
    isValid,
    isSubmitting,
    isEmpty: Object.values(values).every((value) => !value),
    handleSubmit: () => void form.submitForm(),
    getFieldProps: prepareGetFieldProps(form),
  };
};

/**
 * Returns a function that changes the password. It remembers the new password of a request whose
 * answer was lost.
 */
const usePasswordChange = () => {
  const queryClient = useQueryClient();
  const unconfirmed = useRef<string>(undefined);
  return (payload: ChangePasswordInput) => changePassword(queryClient, payload, unconfirmed);
};

/**
 * After a lost answer, the account may have the old password or already the new one. So the request
 * is repeated at once with the new one as the current password. The next attempts do the same if
 * the server refuses the current password that the user has typed.
 */
const changePassword = async (
  queryClient: QueryClient,
  payload: ChangePasswordInput,
  unconfirmed: RefObject<string | undefined>,
) => {
  const send = (old_password: string) =>
    queryClient.mutate(CHANGE_PASSWORD, { variables: { payload: { ...payload, old_password } } });
  try {
    await send(payload.old_password);
  } catch (error) {
    const isLost = isAnswerMissing(error);
    if (isLost) unconfirmed.current = payload.password;
    if (!unconfirmed.current || !(isLost || hasErrorField(error, ChangePasswordField.CURRENT))) {
      throw error;
    }
    await send(unconfirmed.current).catch((failure) => {
      const isCurrent =
        getGraphQlNativeErrorStatusCode(failure) === 400 &&
        !hasErrorField(failure, ChangePasswordField.CURRENT);
      if (!isCurrent) throw error;
      // The server may refuse to change a password to itself, but then it has been changed.
      if (unconfirmed.current !== payload.password) throw failure;
    });
  }
};
