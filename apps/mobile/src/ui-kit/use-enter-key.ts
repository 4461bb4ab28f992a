import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** For the fields of a form, by their place: Enter goes on to the next, and the last submits. */
export const useEnterKey = (fieldCount: number, submit: () => void) => {
  const fields = useRef<(TextInputInstance | null)[]>([]);

  return (place: number) => {
    const ref = (field: TextInputInstance | null) => {
      fields.current[place] = field;
    };
    if (place === fieldCount - 1) {
      return { ref, enterKeyHint: 'go', onSubmitEditing: submit } as const;
    }
    const goOn = () => fields.current[place + 1]?.focus();
    return { ref, enterKeyHint: 'next', onSubmitEditing: goOn, submitBehavior: 'submit' } as const;
  };
};
