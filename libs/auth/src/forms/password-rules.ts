const INVALID_PASSWORD = 'validations:password_too_short';
const INVALID_REPEAT_PASSWORD = 'validations:password_not_matching';

export const SHORTEST_PASSWORD = 8;

export const getPasswordValidation = () => (password: string) =>
  password.length < SHORTEST_PASSWORD ? INVALID_PASSWORD : undefined;

/** Must be equal to the field "password". */
export const getRepeatPasswordValidation =
  () =>
  (repeated: string, { password }: { password: string }) =>
    repeated && repeated === password ? undefined : INVALID_REPEAT_PASSWORD;
