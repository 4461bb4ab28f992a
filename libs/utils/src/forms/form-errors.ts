/** The error of a field, a translation key; with `touched` only after the person has been there. */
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
