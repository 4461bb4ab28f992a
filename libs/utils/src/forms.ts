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

type FieldProps = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: the form library doesn't know what its fields hold.
  value: any;
  onChange(event: unknown): void;
  onBlur(event: unknown): void;
};

/** Turns the form library's field properties, made for events, into those of our inputs, which give texts. */
export const prepareGetFieldProps =
  (getFieldProps: (name: string) => FieldProps) => (field: string) => {
    const { name, value, onChange, onBlur } = getFieldProps(field);
    return {
      name,
      value,
      onChange: (text: string) => onChange({ target: { name, value: text } }),
      onBlur: () => onBlur({ target: { name } }),
    };
  };
