import { IS_IOS } from '@korvane/platform';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboard } from '../hooks/use-keyboard';

type Props = ViewProps & { hasSafeBottom: boolean; isWebPage?: boolean };

/** iOS reports the keyboard before it moves. The next change of the layout moves along with it. */
if (IS_IOS) {
  Keyboard.addListener('keyboardWillShow', Keyboard.scheduleLayoutAnimation);
  Keyboard.addListener('keyboardWillHide', Keyboard.scheduleLayoutAnimation);
}

/**
 * The area of a screen, which ends above the keyboard while that is open. On iOS, a web page itself
 * makes room for the keyboard, so there would be twice as much.
 */
export const KeyboardAvoiding = ({ hasSafeBottom, isWebPage = false, style, ...props }: Props) => {
  const mustAvoid = useIsFocused() && !(IS_IOS && isWebPage);
  const { height } = useKeyboard();
  const { bottom } = useSafeAreaInsets();
  // The keyboard also covers what is below the screen.
  const below = (use(BottomTabBarHeightContext) ?? 0) + (hasSafeBottom ? bottom : 0);
  const paddingBottom = mustAvoid ? Math.max(0, height - below) : 0;
  return <View {...props} style={[style, { paddingBottom }]} />;
};
