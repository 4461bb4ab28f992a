import { useForm } from '@korvane/utils';
import { useDebouncedValidation } from './use-debounced-validation';

type Options<Values extends object, Code> = Omit<
  Parameters<typeof useForm<Values, Code>>[0],
  'isValidatedOnChange'
>;

/** The state of a form with credentials. Fields are validated after the user has stopped typing. */
export const useCredentialsForm = <Values extends object, Code>(options: Options<Values, Code>) => {
  const form = useForm({ ...options, isValidatedOnChange: false });
  return { ...form, setFieldValue: useDebouncedValidation(form) };
};
