import { getGraphQLErrorField, getGraphQlNativeErrors } from '@korvane/query';
import type { TextKey } from '@korvane/translations';

/** The API's error for a field of the input, or an empty text. */
const getErrorField = (error: unknown, field: string) =>
  getGraphQLErrorField(getGraphQlNativeErrors(error), field);

export const hasErrorField = (error: unknown, field: string) =>
  Boolean(getErrorField(error, field));

type PasswordErrors<Result> = { lengthError: Result; securityError: Result };

/** Chooses a result by the API's first reason for refusing a password. */
export const getPasswordError = <Result>(
  value: unknown,
  { lengthError, securityError }: PasswordErrors<Result>,
): Result => ([value].flat()[0] === 'min_length_error' ? lengthError : securityError);

/** The message for a refused password. Undefined if the request failed for another reason. */
export const getRefusedPasswordKey = (error: unknown): TextKey | undefined => {
  const refusal = getErrorField(error, 'password');
  if (!refusal) return undefined;
  return getPasswordError(refusal, {
    lengthError: 'validations:password_digits',
    securityError: 'validations:password_not_secure',
  });
};

type Form = { setFieldError(field: string, key: string): void };

/** Shows the error of a refused password in the form. Other errors go to `onError`. */
export const validateResetPasswordForm = (
  error: unknown,
  form: Form,
  onError?: (error: unknown) => void,
) => {
  const key = getRefusedPasswordKey(error);
  if (key) form.setFieldError('password', key);
  else onError?.(error);
};
