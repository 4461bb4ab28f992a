import { px2dp } from '@korvane/ui-kit';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

type Props = KeyboardAvoidingViewProps & { extraPadding?: number };

/** Keeps its content in sight while the keyboard is open. */
export const KeyboardAvoiding = ({ keyboardVerticalOffset, extraPadding, ...props }: Props) => (
  <KeyboardAvoidingView
    behavior="position"
    {...props}
    keyboardVerticalOffset={useBaseKeyboardVerticalOffset(keyboardVerticalOffset, extraPadding)}
  />
);

/** A whole number is a length on the design screen; otherwise what lies above the screen counts. */
export const useBaseKeyboardVerticalOffset = (offset?: number, extraPadding = 0) => {
  // On devices the bar with the clock is part of it.
  const headerHeight = use(HeaderHeightContext) ?? 0;
  if (offset && Number.isInteger(offset)) return px2dp(offset);
  return headerHeight + px2dp(extraPadding) + 5;
};
