import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useKeyboardHeight } from '../../../../controls/BottomSheet/use-keyboard-height';
import { useBaseKeyboardVerticalOffset } from '../../../../controls/KeyboardAvoiding';

type Props = { children: (isTyping: boolean) => ReactNode };

export const AboveKeyboard = ({ children }: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={useBaseKeyboardVerticalOffset()}
    style={{ flex: 1 }}
  >
    {children(useKeyboardHeight() > 0)}
  </KeyboardAvoidingView>
);
