import { IS_WEB } from '@korvane/platform';
import { toElement } from '@korvane/ui-kit';
import type { KeyDownEvent } from 'react-native';

export const SIDEWAYS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Moves the focus between the controls of a group with the arrow keys, and from the last control to
 * the first.
 */
const makeMover =
  (role: string, steps: Record<string, number | undefined>) => (event: KeyDownEvent) => {
    const count = steps[event.nativeEvent.key];
    if (!count || !IS_WEB) return;
    event.preventDefault();
    const group = toElement(event.currentTarget);
    const selector = `[role=${role}]:not([aria-disabled=true])`;
    const controls = Array.from(group?.querySelectorAll<HTMLElement>(selector) ?? []);
    const place = controls.indexOf(document.activeElement as HTMLElement);
    controls.at((place + count) % controls.length)?.focus();
  };

export const moveAlongTabs = makeMover('tab', SIDEWAYS);
export const moveAlongRadios = makeMover('radio', { ...SIDEWAYS, ArrowUp: -1, ArrowDown: 1 });
