/**
 * The error of a field, a translation key. With `touched`, only after the user has left the field.
 */
export const getFormError = <Errors extends object>(
  field: keyof Errors,
  errors: Errors,
  touched?: { [Field in keyof Errors]?: unknown },
): string | undefined => {
  const error = errors[field];
  const isDue = !touched || touched[field];
  return isDue && typeof error === 'string' && error !== '' ? error : undefined;
};

export const isFormError = (errors: object): boolean => Object.values(errors).some(Boolean);
