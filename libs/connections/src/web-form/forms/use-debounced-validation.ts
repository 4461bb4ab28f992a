import { useDebouncedCallback } from '@korvane/utils';
import { useEffect, useRef } from 'react';

type Form<Values> = {
  errors: object;
  submitCount?: number;
  validateField: (field: keyof Values) => void;
  setFieldValue: <Field extends keyof Values>(field: Field, value: Values[Field]) => void;
};

const PAUSE_MS = 1000;

/**
 * In place of the form's own `setFieldValue`: a field that shows an error is checked at every
 * change, any other once nothing has been typed for a while.
 */
export const useDebouncedValidation = <Values>(form: Form<Values>) => {
  const { validateField, setFieldValue } = form;
  const latestRef = useRef(form);
  useEffect(() => {
    latestRef.current = form;
  });
  const validateLater = useDebouncedCallback((field: keyof Values, submitCount?: number) => {
    // A form that was sent meanwhile has been checked, and may show what the broker said.
    if (latestRef.current.submitCount === submitCount) validateField(field);
  }, PAUSE_MS);

  return <Field extends keyof Values>(field: Field, value: Values[Field]) => {
    // The form takes the value first.
    setTimeout(() => {
      const { errors, submitCount } = latestRef.current;
      if (Object.hasOwn(errors, field)) validateField(field);
      else validateLater(field, submitCount);
    });
    return setFieldValue(field, value);
  };
};
