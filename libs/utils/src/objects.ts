export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether an error has this field, such as the `code` in the errors of sign-in providers. */
export const isErrorByField = <Field extends string>(
  error: unknown,
  field: Field,
): error is Record<Field, unknown> => isObject(error) && field in error;
