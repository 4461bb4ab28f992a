import type { readInputText } from '@korvane/delta';
import type { RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import type { InputProps } from '../../controls/Input';

export type MentionTextFieldProps = Omit<InputProps, 'component' | 'inputRef' | 'value'> & {
  content: ReturnType<typeof readInputText>;
  inputRef: RefObject<TextInputInstance | null>;
};
