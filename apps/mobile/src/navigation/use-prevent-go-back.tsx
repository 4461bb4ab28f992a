import { IS_IOS } from '@korvane/platform';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { addBackHandler } from '../utils/back-handlers';
import { BackButtonView } from './BackButton';
import { NATIVE_SCREEN_OPTIONS } from './screen-options';
import { useAskBeforeClosing } from './use-ask-before-closing';

type Options = {
  /** Called instead of going back. */
  onGoBack: () => void;
  /** Lets the user go back as usual. */
  skip?: boolean;
  /** Whether everything is saved, so that the browser needn't ask before the page is closed. */
  isKept?: () => boolean;
};

/**
 * Calls `onGoBack` when the user presses the back button of the header or of the device. Meanwhile
 * an iPhone's swipe to the right does nothing. Navigation from code isn't stopped. Before the page
 * is closed or reloaded, the browser asks.
 */
export const usePreventGoBack = ({ onGoBack, skip, isKept }: Options) => {
  const { setOptions, isFocused } = useNavigation();
  // Adding the handler again would call it before the handler of a sheet that was opened since.
  const leave = useEffectEvent(onGoBack);
  // A layout effect, so that a press right after the first input already asks.
  useLayoutEffect(() => {
    if (skip) {
      setOptions({ headerLeft: NATIVE_SCREEN_OPTIONS.headerLeft });
      return;
    }
    setOptions({ headerLeft: () => <BackButtonView onPress={() => leave()} /> });
    return addBackHandler(() => {
      // Another screen is open above this one, and closes as usual.
      if (!isFocused()) return false;
      leave();
      return true;
    });
  }, [setOptions, isFocused, skip]);

  useWithoutSwipe(!skip);
  useAskBeforeClosing(!skip, isKept);
};

type Screen = Pick<NavigationProp<ParamListBase>, 'getParent' | 'setOptions'>;

/** How many components want no swipe on a screen, or on one in a stack inside of it. */
const guards = new WeakMap<Screen, number>();

const addGuards = (screen: Screen, change: number) => {
  const count = (guards.get(screen) ?? 0) + change;
  guards.set(screen, count);
  screen.setOptions({ gestureEnabled: count === 0 });
};

/**
 * Switches off the swipe that closes the screen on iPhones. The stacks around it have a swipe of
 * their own, which would close the whole inner stack.
 */
const useWithoutSwipe = (isOff: boolean) => {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!IS_IOS || !isOff) return;
    const screens: Screen[] = [];
    for (let screen: Screen | undefined = navigation; screen; screen = screen.getParent()) {
      screens.push(screen);
    }
    for (const screen of screens) addGuards(screen, 1);
    return () => {
      for (const screen of screens) addGuards(screen, -1);
    };
  }, [navigation, isOff]);
};
