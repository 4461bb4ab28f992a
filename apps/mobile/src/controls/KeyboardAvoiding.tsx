import { px2dp } from '@korvane/ui-kit';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

type Props = KeyboardAvoidingViewProps & { extraPadding?: number };

/** Keeps its content visible while the keyboard is open. */
export const KeyboardAvoiding = ({ keyboardVerticalOffset, extraPadding, ...props }: Props) => (
  <KeyboardAvoidingView
    behavior="position"
    {...props}
    keyboardVerticalOffset={useBaseKeyboardVerticalOffset(keyboardVerticalOffset, extraPadding)}
  />
);

/**
 * A whole number is a length in units of the design screen. Otherwise, the height of the header is
 * used.
 */
export const useBaseKeyboardVerticalOffset = (offset?: number, extraPadding = 0) => {
  // On phones, this includes the status bar.
  const headerHeight = use(HeaderHeightContext) ?? 0;
  if (offset && Number.isInteger(offset)) return px2dp(offset);
  return headerHeight + px2dp(extraPadding) + 5;
};
