import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { prepareGetFieldProps, Toast } from '@korvane/utils';
import { useFormik } from 'formik';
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
  const queryClient = useQueryClient();

  const form = useFormik({
    initialValues: { old_password: '', password: '', password_confirm: '' },
    validationSchema: VALIDATION_SCHEME,
    async onSubmit(payload, helpers) {
      try {
        await queryClient.mutate(CHANGE_PASSWORD, { variables: { payload } });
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
