import { IS_ANDROID } from '@korvane/platform';
import { px2dp } from '@korvane/ui-kit';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StatusBar } from 'react-native';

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
  const headerHeight = use(HeaderHeightContext) ?? 0;
  if (offset && Number.isInteger(offset)) return px2dp(offset);
  const statusBarHeight = (IS_ANDROID && StatusBar.currentHeight) || 0;
  return headerHeight + statusBarHeight + px2dp(extraPadding) + 5;
};
