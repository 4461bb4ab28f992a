import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/**
 * Props for the fields of a form, by index: Enter moves the focus to the next field, and submits
 * the form in the last one.
 */
export const useEnterKey = (fieldCount: number, submit: () => void) => {
  const fields = useRef<(TextInputInstance | null)[]>([]);

  return (index: number) => {
    const ref = (field: TextInputInstance | null) => {
      fields.current[index] = field;
    };
    if (index === fieldCount - 1) {
      return { ref, enterKeyHint: 'go', onSubmitEditing: submit } as const;
    }
    const focusNext = () => fields.current[index + 1]?.focus();
    return {
      ref,
      enterKeyHint: 'next',
      onSubmitEditing: focusNext,
      submitBehavior: 'submit',
    } as const;
  };
};
