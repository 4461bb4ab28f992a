import { toElement } from '@korvane/ui-kit';
import { useEffect, useRef } from 'react';
import type { HostInstance, KeyDownEvent } from 'react-native';

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1, ArrowDown: 1 };

/** Lets arrow keys move between the buttons of a row, starting at the checked one. */
export const useMenuKeys = (isEnabled: boolean) => {
  const ref = useRef<HostInstance>(null);

  useEffect(() => {
    if (!isEnabled) return;
    const buttons = getButtons(ref.current);
    const checked = buttons.find((button) => button.ariaChecked === 'true');
    (checked ?? buttons[0])?.focus();
  }, [isEnabled]);

  const move = (event: KeyDownEvent) => {
    const buttons = getButtons(ref.current);
    const place = buttons.indexOf(document.activeElement as HTMLElement);
    const { key } = event.nativeEvent;
    const next = { Home: 0, End: -1 }[key] ?? place + (STEPS[key] ?? 0);
    if (next === place) return;
    event.preventDefault();
    buttons.at(next % buttons.length)?.focus();
  };

  return isEnabled ? { ref, role: 'radiogroup' as const, onKeyDown: move } : { ref };
};

/** Returns elements only in browsers, where the row can be a menu. */
const getButtons = (row: HostInstance | null) => [
  ...(toElement(row)?.querySelectorAll<HTMLElement>('[tabindex]') ?? []),
];
