import { getFieldLocked } from './edit-lock';
import {
  type ChangeHandler,
  type TransactionFieldProps,
  TransactionFormField,
  type TransactionFormFields,
  type TransactionFormOptions,
  type TransactionFormState,
} from './types';
import { useTransactionFieldDescription } from './use-field-description';
import { useUnitsActionProps } from './use-units-action';

type Options = Pick<TransactionFormState, 'errors' | 'isEdit' | 'values'> &
  Pick<TransactionFormOptions, 'defaultCategory'> & {
    disabled: boolean;
    onChange: ChangeHandler;
  };

/** Returns a function that gives all props of a field's component. */
export const useTransactionFieldProps = ({
  disabled,
  defaultCategory,
  values,
  errors,
  isEdit,
  onChange,
}: Options): TransactionFormFields['getFieldProps'] => {
  const describe = useTransactionFieldDescription({ values, defaultCategory });
  const unitsAction = useUnitsActionProps({ isEdit, defaultCategory, values, onChange });
  return <Field extends TransactionFormField>(field: Field): TransactionFieldProps<Field> => ({
    ...describe(field),
    name: field,
    value: values[field],
    error: errors[field],
    disabled,
    onChange,
    ...(field === TransactionFormField.UNITS && unitsAction),
    ...getFieldLocked({ field, category: defaultCategory, transactionType: values.type }),
  });
};
