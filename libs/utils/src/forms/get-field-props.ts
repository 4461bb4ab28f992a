interface Form<Values> {
  values: Values;
  setFieldTouched: (field: keyof Values) => void;
  setFieldValue: (field: keyof Values, value: never) => void;
}

/** Gives a function that connects a text field to a form: its name, its value, and what happens in it. */
export const prepareGetFieldProps =
  <Values extends object>({ values, setFieldTouched, setFieldValue }: Form<Values>) =>
  <Field extends keyof Values>(name: Field) => ({
    name,
    value: values[name],
    onChange: (text: string) => setFieldValue(name, text as never),
    onBlur: () => setFieldTouched(name),
  });
