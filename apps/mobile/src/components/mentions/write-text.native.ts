import type { TextRange } from '@korvane/delta';
import type { TextInputInstance } from 'react-native';

/** On phones, the field gets its text through its props. */
export const writeText = (_: TextInputInstance | null, _range: TextRange, _text: string) => false;

export const placeCaret = (field: TextInputInstance | null, caret: number) =>
  field?.setSelection(caret, caret);

export const focusAtEnd = (field: TextInputInstance | null) => field?.focus();
