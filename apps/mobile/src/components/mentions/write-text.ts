import type { TextRange } from '@korvane/delta';
import { toElement } from '@korvane/ui-kit';
import type { TextInputInstance } from 'react-native';

/**
 * Inserts text into a field as if it had been typed, so that it can be undone. The field fires its
 * usual change event. Returns false if the browser doesn't support this.
 */
export const writeText = (
  field: TextInputInstance | null,
  { start, end }: TextRange,
  text: string,
): boolean => {
  const input = toElement<HTMLTextAreaElement>(field);
  if (!input) return false;
  input.focus();
  input.setSelectionRange(start, end);
  // Other ways to change the text clear the browser's undo history.
  return document.execCommand?.('insertText', false, text) ?? false;
};

export const placeCaret = (field: TextInputInstance | null, caret: number) =>
  toElement<HTMLTextAreaElement>(field)?.setSelectionRange(caret, caret);

/** Focuses a field with the caret at its end. Browsers would place it at the start. */
export const focusAtEnd = (field: TextInputInstance | null) => {
  const input = toElement<HTMLTextAreaElement>(field);
  if (!input || document.activeElement === input) return;
  input.focus();
  input.setSelectionRange(input.value.length, input.value.length);
};
