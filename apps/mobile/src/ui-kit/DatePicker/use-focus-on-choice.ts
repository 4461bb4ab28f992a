import { IS_WEB } from '@korvane/platform';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A browser's focus goes along when keys move the choice. */
export const useFocusOnChoice = (choice: unknown) => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the choice
  useEffect(() => {
    const grid = ref.current as unknown as HTMLElement | null;
    if (!IS_WEB || !grid?.contains(document.activeElement)) return;
    grid.querySelector<HTMLElement>('[aria-selected=true]')?.focus();
  }, [choice]);
  return ref;
};
