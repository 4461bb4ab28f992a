import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { addBackHandler } from '../utils/back-handlers';
import { BackButtonView } from './BackButton';
import { NATIVE_SCREEN_OPTIONS } from './screen-options';
import { useAskBeforeClosing } from './use-ask-before-closing';

type Options = {
  /** Called in the place of going back. */
  onGoBack: () => void;
  /** Lets people go. */
  skip?: boolean;
  /** Whether nothing is lost with the page, so that closing it needs no question. */
  isKept?: () => boolean;
};

/**
 * Asks before somebody leaves the screen by the header's button or the device's; gestures and
 * requests from code pass. Before the page is closed or reloaded, the browser asks.
 */
export const usePreventGoBack = ({ onGoBack, skip, isKept }: Options) => {
  const { setOptions, isFocused } = useNavigation();
  // Asked anew, it would come before what was opened since, such as a sheet.
  const leave = useEffectEvent(onGoBack);
  // Together with what could be lost: a press right after that must ask already.
  useLayoutEffect(() => {
    if (skip) {
      setOptions({ headerLeft: NATIVE_SCREEN_OPTIONS.headerLeft });
      return;
    }
    setOptions({ headerLeft: () => <BackButtonView onPress={() => leave()} /> });
    return addBackHandler(() => {
      // A screen that was opened above this one is left as usual.
      if (!isFocused()) return false;
      leave();
      return true;
    });
  }, [setOptions, isFocused, skip]);

  useAskBeforeClosing(!skip, isKept);
};
