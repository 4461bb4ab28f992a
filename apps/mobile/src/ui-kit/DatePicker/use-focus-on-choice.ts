import { IS_WEB } from '@korvane/platform';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * A browser's focus goes along with a choice made inside. The day that had it may be gone by then, with
 * its month; so who chooses says it before.
 */
export const useFocusOnChoice = (choice: unknown) => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const isChosenInside = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the choice
  useEffect(() => {
    if (!isChosenInside.current) return;
    isChosenInside.current = false;
    const grid = ref.current as unknown as HTMLElement | null;
    grid?.querySelector<HTMLElement>('[aria-selected=true]')?.focus();
  }, [choice]);
  const moveFocus = () => {
    isChosenInside.current = IS_WEB;
  };
  return [ref, moveFocus] as const;
};
