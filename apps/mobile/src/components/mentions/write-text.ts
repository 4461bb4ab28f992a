import type { TextRange } from '@korvane/delta';
import type { TextInputInstance } from 'react-native';

/**
 * Writes into a field as if it had been typed, so that it can be taken back. The field tells of it as
 * of any other change. False where that can't be done.
 */
export const writeText = (
  field: TextInputInstance | null,
  { start, end }: TextRange,
  text: string,
): boolean => {
  const input = field as unknown as HTMLTextAreaElement | null;
  if (!input) return false;
  input.focus();
  input.setSelectionRange(start, end);
  // No other way leaves the browser's own memory of the field intact.
  return document.execCommand?.('insertText', false, text) ?? false;
};

export const placeCaret = (field: TextInputInstance | null, caret: number) =>
  (field as unknown as HTMLTextAreaElement | null)?.setSelectionRange(caret, caret);

/** For whoever goes on with the text that is there; a browser would begin before it. */
export const focusAtEnd = (field: TextInputInstance | null) => {
  const input = field as unknown as HTMLTextAreaElement | null;
  if (!input || document.activeElement === input) return;
  input.focus();
  input.setSelectionRange(input.value.length, input.value.length);
};
