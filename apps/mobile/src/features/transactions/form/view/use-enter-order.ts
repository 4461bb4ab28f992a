import { useRef } from 'react';

/** A text field, or a button, which doesn't tell whether it has the focus. */
type Focusable = { focus(): void; isFocused?(): boolean };

/** Moves the focus to the next text field on Enter, and calls `onEnd` after the last one. */
export const useEnterOrder = (order: readonly string[], onEnd: () => void) => {
  const inputs = useRef(new Map<string, Focusable | null>());
  const focus = (name: string | undefined) => inputs.current.get(name ?? '')?.focus();
  const getRef = (name: string) => (input: Focusable | null) => {
    inputs.current.set(name, input);
  };
  return {
    focus,
    getRef,
    /** The name of the text field that has the focus. */
    getFocused: () => [...inputs.current].find(([, input]) => input?.isFocused?.())?.[0],
    getEnterProps(name: string) {
      const next = order[order.indexOf(name) + 1];
      return {
        inputRef: getRef(name),
        onSubmitEditing: () => (next ? focus(next) : onEnd()),
        returnKeyType: next ? ('next' as const) : ('done' as const),
        submitBehavior: 'submit' as const,
      };
    },
  };
};

export type EnterOrder = ReturnType<typeof useEnterOrder>;
