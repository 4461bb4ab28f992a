import type { ChangePasswordInput } from '@korvane/gql';
import {
  getGraphQlNativeErrorStatusCode,
  isAnswerMissing,
  type QueryClient,
  useQueryClient,
} from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { prepareGetFieldProps, Toast } from '@korvane/utils';
import { useFormik } from 'formik';
import { type RefObject, useRef } from 'react';
import { object, string } from 'yup';
import { CHANGE_PASSWORD } from '../documents/credentials';
import { getPasswordValidation, getRepeatPasswordValidation } from './password-rules';
import { hasErrorField, validateResetPasswordForm } from './server-errors';

export const ChangePasswordField = {
  CURRENT: 'old_password',
  NEW: 'password',
  REPEAT: 'password_confirm',
} as const;

export const VALIDATION_SCHEME = object({
  old_password: string().required('validations:required'),
  // Not `notOneOf`, which would be checked before the length.
  password: getPasswordValidation().test(
    'new',
    'validations:password_same',
    (password, { parent }) => password !== parent.old_password,
  ),
  password_confirm: getRepeatPasswordValidation(),
});

type Options = { onCompleted?(): void; onError?(error: unknown): void };

/** Exchanges the password of the signed-in person for a new one. */
export const useChangePasswordForm = ({ onCompleted, onError }: Options) => {
  const { t } = useTranslation();
  const change = usePasswordChange();

  const form = useFormik({
    initialValues: { old_password: '', password: '', password_confirm: '' },
    validationSchema: VALIDATION_SCHEME,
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

  const { values, errors, touched, isValid, isSubmitting, handleSubmit } = form;
  return {
    values,
    errors,
    touched,
    isValid,
    isSubmitting,
    isEmpty: Object.values(values).every((value) => !value),
    handleSubmit: () => handleSubmit(),
    getFieldProps: prepareGetFieldProps(form.getFieldProps),
  };
};

/** Gives a function that changes the password, and knows what an earlier try may have done. */
const usePasswordChange = () => {
  const queryClient = useQueryClient();
  const wanted = useRef<string>(undefined);
  return (payload: ChangePasswordInput) => changePassword(queryClient, payload, wanted);
};

/**
 * After a lost answer nobody knows which password holds: if it isn't the old one any more, it is the
 * one that was wanted then.
 */
const changePassword = async (
  queryClient: QueryClient,
  payload: ChangePasswordInput,
  wanted: RefObject<string | undefined>,
) => {
  const send = (old_password: string) =>
    queryClient.mutate(CHANGE_PASSWORD, { variables: { payload: { ...payload, old_password } } });
  try {
    await send(payload.old_password);
  } catch (error) {
    const isLost = isAnswerMissing(error);
    if (isLost) wanted.current = payload.password;
    if (!wanted.current || !(isLost || hasErrorField(error, ChangePasswordField.CURRENT))) {
      throw error;
    }
    await send(wanted.current).catch((failure) => {
      const isCurrent =
        getGraphQlNativeErrorStatusCode(failure) === 400 &&
        !hasErrorField(failure, ChangePasswordField.CURRENT);
      if (!isCurrent) throw error;
      // A password that holds already may be refused when it is sent again.
      if (wanted.current !== payload.password) throw failure;
    });
  }
};
