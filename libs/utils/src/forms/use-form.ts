import { mapValues, pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { useState, useSyncExternalStore } from 'react';
import { isFormError } from './form-errors';

export type FormErrors<Values> = { [Field in keyof Values]?: string };

/** What is wrong with each field: a text or the key of one. A field without a fault gives nothing. */
export type FormRules<Values> = {
  [Field in keyof Values]?: (value: Values[Field], values: Values) => string | undefined;
};

interface FormState<Values> {
  initialValues: Values;
  values: Values;
  errors: FormErrors<Values>;
  touched: { [Field in keyof Values]?: boolean };
  submitCount: number;
  isSubmitting: boolean;
}

/** The rules of each field, or a function that judges them together. */
type Validation<Values> = FormRules<Values> | ((values: Values) => FormErrors<Values>);

interface FormOptions<Values, Result> {
  initialValues: Values;
  /** May change with every render, as what they depend on does. */
  rules?: Validation<Values>;
  /** Without it, errors are only looked for when the form is submitted. */
  isValidatedOnChange?: boolean;
  isValidatedOnMount?: boolean;
  /** Called when no rule is broken. Its result is that of `submitForm`. */
  onSubmit: (values: Values, form: FormHelpers<Values>) => Result | Promise<Result>;
}

export interface FormHelpers<Values> {
  setErrors: (errors: FormErrors<Values>) => void;
  setFieldError: (field: keyof Values, error: string | undefined) => void;
}

/** The state of a form. Each change is there at once for the functions, and is drawn next. */
export const useForm = <Values extends object, Result = void>({
  initialValues,
  rules = {},
  isValidatedOnChange = true,
  isValidatedOnMount = false,
  onSubmit,
}: FormOptions<Values, Result>) => {
  const [{ get, set, subscribe }] = useState(() =>
    createFormState({
      ...getInitialState(initialValues),
      ...(isValidatedOnMount && { errors: findErrors(initialValues, rules) }),
    }),
  );
  const state = useSyncExternalStore(subscribe, get, get);

  const setErrors = (errors: FormErrors<Values>) => set({ errors: withoutGaps(errors) });
  const setFieldError = (field: keyof Values, error: string | undefined) =>
    setErrors({ ...get().errors, [field]: error });
  const setValues = (values: Values, isValidated = isValidatedOnChange) => {
    set({ values });
    if (isValidated) setErrors(findErrors(values, rules));
  };

  const submitForm = async () => {
    const { isSubmitting, submitCount, values } = get();
    if (isSubmitting) return undefined;
    setErrors(findErrors(values, rules));
    set({ submitCount: submitCount + 1, touched: mapValues(values, () => true) as never });
    if (isFormError(get().errors)) return undefined;
    set({ isSubmitting: true });
    try {
      return await onSubmit(values, { setErrors, setFieldError });
    } finally {
      set({ isSubmitting: false });
    }
  };

  return {
    ...state,
    getValues: () => get().values,
    isValid: !isFormError(state.errors),
    isChanged: !isEqual(state.values, state.initialValues),
    setErrors,
    setFieldError,
    setFieldValue: <Field extends keyof Values>(
      field: Field,
      value: Values[Field],
      isValidated?: boolean,
    ) => setValues({ ...get().values, [field]: value }, isValidated),
    setFieldTouched(field: keyof Values) {
      set({ touched: { ...get().touched, [field]: true } });
      if (isValidatedOnChange) setErrors(findErrors(get().values, rules));
    },
    validateField: (field: keyof Values) =>
      setFieldError(field, findErrors(get().values, rules)[field]),
    /** Begins anew with these values, some of which may have been changed already. */
    resetForm(initialValues: Values, values = initialValues) {
      const { isSubmitting } = get();
      set({ ...getInitialState(initialValues), isSubmitting });
      if (values !== initialValues) setValues(values);
    },
    submitForm,
  };
};

const findErrors = <Values extends object>(
  values: Values,
  rules: Validation<Values>,
): FormErrors<Values> =>
  withoutGaps(
    typeof rules === 'function'
      ? rules(values)
      : mapValues(values, (value, field) => rules[field]?.(value, values)),
  );

const withoutGaps = <Errors extends object>(errors: Errors) => pickBy(errors, Boolean) as Errors;

const getInitialState = <Values>(initialValues: Values): FormState<Values> => ({
  initialValues,
  values: initialValues,
  errors: {},
  touched: {},
  submitCount: 0,
  isSubmitting: false,
});

const createFormState = <Values>(initialState: FormState<Values>) => {
  let state = initialState;
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    set(changes: Partial<FormState<Values>>) {
      state = { ...state, ...changes };
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
