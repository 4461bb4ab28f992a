import { IS_WEB } from '@korvane/platform';
import { toElement } from '@korvane/ui-kit';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Moves the focus to a newly chosen day, in browsers. The day that had the focus may disappear with
 * its month, so `moveFocus` must be called before the choice changes.
 */
export const useFocusOnChoice = (choice: unknown) => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const isChosenInside = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focus follows the choice
  useEffect(() => {
    if (!isChosenInside.current) return;
    isChosenInside.current = false;
    toElement(ref.current)?.querySelector<HTMLElement>('[aria-selected=true]')?.focus();
  }, [choice]);
  const moveFocus = () => {
    isChosenInside.current = IS_WEB;
  };
  return [ref, moveFocus] as const;
};
