import { getGraphQLErrorField, getGraphQlNativeErrors } from '@korvane/query';
import type { TextKey } from '@korvane/translations';

/** What the API says about a field of its input; the empty text when that was fine. */
const getErrorField = (error: unknown, field: string) =>
  getGraphQLErrorField(getGraphQlNativeErrors(error), field);

export const hasErrorField = (error: unknown, field: string) =>
  Boolean(getErrorField(error, field));

type PasswordErrors<Result> = { lengthError: Result; securityError: Result };

/** Tells apart why the API refuses a password; of several reasons the first one counts. */
export const getPasswordError = <Result>(
  value: unknown,
  { lengthError, securityError }: PasswordErrors<Result>,
): Result => ([value].flat()[0] === 'min_length_error' ? lengthError : securityError);

/** What to say about a password that the API refuses; nothing if that wasn't why it failed. */
export const getRefusedPasswordKey = (error: unknown): TextKey | undefined => {
  const refusal = getErrorField(error, 'password');
  if (!refusal) return undefined;
  return getPasswordError(refusal, {
    lengthError: 'validations:password_digits',
    securityError: 'validations:password_not_secure',
  });
};

type Form = { setFieldError(field: string, key: string): void };

/** Shows a refused password at its field; any other failure is the caller's. */
export const validateResetPasswordForm = (
  error: unknown,
  form: Form,
  onError?: (error: unknown) => void,
) => {
  const key = getRefusedPasswordKey(error);
  if (key) form.setFieldError('password', key);
  else onError?.(error);
};
