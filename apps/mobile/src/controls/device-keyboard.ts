import { IS_IOS } from '@korvane/platform';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Only iOS reports the keyboard before it moves, so that content can move along with it. */
const [SHOW, HIDE] = IS_IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Reports the height of a phone's keyboard, or nothing when it has closed. */
export const watchDeviceKeyboard = (tell: (height?: number) => void) => {
  const subscriptions = [
    Keyboard.addListener(SHOW, ({ endCoordinates }) => tell(endCoordinates.height)),
    Keyboard.addListener(HIDE, () => tell()),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/**
 * How many pixels of the window a keyboard with the reported height covers.
 *
 * On Android, that height is the covered part of the window without the navigation bar, but the
 * application is also drawn behind that bar. The reported `screenY` is a place on the display, which
 * says nothing about a window in split screen.
 */
export const useCoveredHeight = (height: number | undefined) => {
  const { bottom } = useSafeAreaInsets();
  if (height === undefined) return 0;
  return IS_IOS ? height : Math.max(0, height + bottom);
};
