import { IS_WEB } from '@korvane/platform';
import type { BlurEvent } from 'react-native';

/**
 * Props of a button beside a text field: a press on it leaves the focus in the field. Browsers
 * would move the focus to the button; phones don't.
 */
export const KEEP_FOCUS: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};

/** Whether the focus moves to another element inside the one that handles this event. */
export const staysInside = (event: BlurEvent) => {
  if (!IS_WEB) return false;
  const { currentTarget, relatedTarget } = event as unknown as FocusEvent;
  // When the user opens another window, the element stays the active one.
  const next = relatedTarget ?? document.activeElement;
  return (currentTarget as Element).contains(next as Element | null);
};
