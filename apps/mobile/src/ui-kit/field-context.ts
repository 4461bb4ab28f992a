import { createContext, useContext } from 'react';
import type { TextInputProps } from 'react-native';

/** What the frame of a field tells the input inside of it, so that both are read out as one. */
type Field = {
  label?: string;
  labelId?: string;
  error?: string;
  errorId?: string;
  setFocused(isFocused: boolean): void;
};

export const FieldContext = createContext<Field | undefined>(undefined);

export const useField = () => useContext(FieldContext);

/** Without a label, the placeholder has to do. */
export const getSpokenProps = (field: Field | undefined, placeholder?: string) => {
  const { label, labelId, error, errorId } = field ?? {};
  return {
    'aria-label': label || placeholder,
    'aria-labelledby': labelId,
    // A browser follows the reference, a device reads the hint.
    'aria-describedby': errorId,
    'aria-invalid': Boolean(error),
    accessibilityHint: error,
  } as TextInputProps;
};
