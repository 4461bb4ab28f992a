import { type FormikConfig, type FormikValues, useFormik } from 'formik';
import { useDebouncedValidation } from './use-debounced-validation';

type Options<Values> = Pick<FormikConfig<Values>, 'initialValues' | 'validationSchema'> & {
  /** What it answers becomes the answer of `submitForm`. */
  onSubmit: FormikConfig<Values>['onSubmit'];
};

/** The state of a form with credentials; what is typed is checked once the person pauses. */
export const useCredentialsForm = <Values extends FormikValues>(options: Options<Values>) => {
  const form = useFormik<Values>({ ...options, validateOnChange: false, validateOnBlur: false });
  return { ...form, setFieldValue: useDebouncedValidation(form) };
};
