import type { ComponentProps } from 'react';
import { TextInput } from './TextInput';
import { useAmountText } from './use-amount-text';

type Props = Omit<ComponentProps<typeof TextInput>, 'value'> & {
  value: string;
  /** The signs that people may type with the amount, such as "EUR €". */
  unit: string;
};

/**
 * A number field for settings. Its value is a plain text such as "1234.5"; an empty field means 0.
 */
export const AmountInput = ({ value, unit, onBlur, onChange, ...props }: Props) => (
  <TextInput
    optional
    selectTextOnFocus
    type="decimal-pad"
    {...props}
    {...useAmountText({ value, unit, isSavedAtOnce: true, onBlur, onChange })}
  />
);
