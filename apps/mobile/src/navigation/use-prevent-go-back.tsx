import { useNavigation } from '@react-navigation/native';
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
 * Calls `onGoBack` when the user presses the back button of the header or of the device. Gestures
 * and navigation from code aren't stopped. Before the page is closed or reloaded, the browser asks.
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

  useAskBeforeClosing(!skip, isKept);
};
