import { IS_WEB } from '@korvane/platform';
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import type { TouchableOpacity } from 'react-native';

/** A browser takes the focus from a button that is switched off. It returns when the button does. */
export const useKeptFocus = (isOff: boolean) => {
  const ref = useRef<ComponentRef<typeof TouchableOpacity>>(null);
  const hasFocus = useRef(false);
  useLayoutEffect(() => {
    if (!IS_WEB || isOff || !hasFocus.current) return;
    // Unless it has gone on to something else.
    if (document.activeElement === document.body) ref.current?.focus();
  }, [isOff]);
  return {
    ref,
    onFocus() {
      hasFocus.current = true;
    },
    onBlur() {
      if (!isOff) hasFocus.current = false;
    },
  };
};
