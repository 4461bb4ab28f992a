import { useDebouncedCallback } from '@korvane/utils';

type Form<Values> = {
  errors: object;
  submitCount?: number;
  validateField: (field: keyof Values) => void;
  setFieldValue: <Field extends keyof Values>(field: Field, value: Values[Field]) => void;
};

const VALIDATION_DELAY_MS = 1000;

/**
 * Replaces the form's own `setFieldValue`. A field that shows an error is validated at every change,
 * any other field after the user has stopped typing.
 */
export const useDebouncedValidation = <Values>(form: Form<Values>) => {
  const validateLater = useDebouncedCallback((field: keyof Values, submitCount?: number) => {
    // Submitting has validated the form, and may have brought an error from the broker, which stays.
    if (form.submitCount === submitCount) form.validateField(field);
  }, VALIDATION_DELAY_MS);

  return <Field extends keyof Values>(field: Field, value: Values[Field]) => {
    form.setFieldValue(field, value);
    if (Object.hasOwn(form.errors, field)) form.validateField(field);
    else validateLater(field, form.submitCount);
  };
};
