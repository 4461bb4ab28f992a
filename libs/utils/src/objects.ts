export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether a failure is a record with that field, as providers' errors have a `code`. */
export const isErrorByField = <Field extends string>(
  error: unknown,
  field: Field,
): error is Record<Field, unknown> => isObject(error) && field in error;
