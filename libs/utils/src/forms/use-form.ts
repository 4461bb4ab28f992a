import { mapValues, pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { useState, useSyncExternalStore } from 'react';
import { withBusy } from '../with-busy';
import { isFormError } from './form-errors';

export type FormErrors<Values> = { [Field in keyof Values]?: string };

/**
 * One function for each field, which returns an error text or its translation key, if there is an
 * error.
 */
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

/** One rule for each field, or a function that checks all fields together. */
type Validation<Values> = FormRules<Values> | ((values: Values) => FormErrors<Values>);

interface FormOptions<Values, Result> {
  initialValues: Values;
  /** May be new functions in every render. */
  rules?: Validation<Values>;
  /** If false, the rules are only checked when the form is submitted. */
  isValidatedOnChange?: boolean;
  isValidatedOnMount?: boolean;
  /** Called when there are no errors. `submitForm` returns its result. */
  onSubmit: (values: Values, form: FormHelpers<Values>) => Result | Promise<Result>;
}

/** For errors from the server. Fields that the user has changed since the submit are skipped. */
export interface FormHelpers<Values> {
  setErrors: (errors: FormErrors<Values>) => void;
  setFieldError: (field: keyof Values, error: string | undefined) => void;
}

/**
 * The state of a form, and functions to change it. The functions see a change at once, before the
 * component renders again.
 */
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
    const isUnchanged = (field: keyof Values) => get().values[field] === values[field];
    const helpers: FormHelpers<Values> = {
      setErrors: (errors) =>
        setErrors(pickBy(errors, (_, key) => isUnchanged(key as keyof Values))),
      setFieldError(field, error) {
        if (isUnchanged(field)) setFieldError(field, error);
      },
    };
    return withBusy(
      (isSubmitting) => set({ isSubmitting }),
      async () => onSubmit(values, helpers),
    );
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
      // Errors that the server has found stay until a value changes.
      if (isValidatedOnChange) setErrors({ ...findErrors(get().values, rules), ...get().errors });
    },
    validateField: (field: keyof Values) =>
      setFieldError(field, findErrors(get().values, rules)[field]),
    /** Starts again from these values. `changes` are values that the user has typed and that stay. */
    resetForm(initialValues: Values, changes: Partial<Values> = {}) {
      const { isSubmitting } = get();
      set({ ...getInitialState(initialValues), isSubmitting });
      if (Object.keys(changes).length > 0) setValues({ ...initialValues, ...changes });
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
