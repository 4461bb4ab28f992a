import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

type Focusable = Pick<TextInputInstance, 'focus' | 'isFocused'>;

/** Enter leads from one field to the next, and ends after the last. */
export const useEnterOrder = (order: readonly string[], onEnd: () => void) => {
  const inputs = useRef(new Map<string, Focusable | null>());
  const focus = (name: string | undefined) => inputs.current.get(name ?? '')?.focus();
  return {
    focus,
    /** The field that somebody is in. */
    getFocused: () => [...inputs.current].find(([, input]) => input?.isFocused())?.[0],
    getEnterProps(name: string) {
      const next = order[order.indexOf(name) + 1];
      return {
        inputRef(input: Focusable | null) {
          inputs.current.set(name, input);
        },
        onSubmitEditing: () => (next ? focus(next) : onEnd()),
        returnKeyType: next ? ('next' as const) : ('done' as const),
        submitBehavior: 'submit' as const,
      };
    },
  };
};

export type EnterOrder = ReturnType<typeof useEnterOrder>;
