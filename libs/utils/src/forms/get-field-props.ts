interface Form<Values> {
  values: Values;
  setFieldTouched: (field: keyof Values) => void;
  setFieldValue: (field: keyof Values, value: never) => void;
}

/** Returns a function that gives a text field its props: name, value and callbacks. */
export const prepareGetFieldProps =
  <Values extends object>({ values, setFieldTouched, setFieldValue }: Form<Values>) =>
  <Field extends keyof Values>(name: Field) => ({
    name,
    value: values[name],
    onChange: (text: string) => setFieldValue(name, text as never),
    onBlur: () => setFieldTouched(name),
  });
