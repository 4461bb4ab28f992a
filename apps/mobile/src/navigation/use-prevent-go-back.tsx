import { IS_IOS } from '@korvane/platform';
import {
  type EventArg,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { addBackHandler } from '../utils/back-handlers';
import { BackButtonView } from './BackButton';
import { NATIVE_SCREEN_OPTIONS } from './screen-options';
import { navigationRef } from './service';
import {
  isUnsaved,
  type LinkAction,
  markUnsaved,
  stopNavigation,
  takeStopped,
} from './unsaved-screens';
import { useAskBeforeClosing } from './use-ask-before-closing';

type Options = {
  /** Called instead of leaving the screen. `useLeave` leaves it after all. */
  onGoBack: () => void;
  /** Lets the user leave as usual. */
  skip?: boolean;
  /** Whether something is being saved. Until that has ended, the screen stays open. */
  isBusy?: boolean;
  /** Whether everything is stored already, so that only the back button needs to ask. */
  isKept?: () => boolean;
};

/**
 * Calls `onGoBack` when the user presses the back button of the header or of the device, and before
 * a link, a push message or another screen closes this one. Meanwhile an iPhone's swipe to the right
 * does nothing. The screen itself can still navigate, for instance after saving, and signing out
 * closes it. Before the page is closed or reloaded, the browser asks.
 */
export const usePreventGoBack = ({ onGoBack, skip, isBusy = false, isKept }: Options) => {
  const { addListener, setOptions, isFocused } = useNavigation();
  const { key } = useRoute();
  const isOpen = skip && !isBusy;
  // Adding the handler again would call it before the handler of a sheet that was opened since.
  const leave = useEffectEvent(() => {
    takeStopped(key);
    if (!isBusy) onGoBack();
  });
  // A layout effect, so that a press right after the first input already asks.
  useLayoutEffect(() => {
    if (isOpen) {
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
  }, [setOptions, isFocused, isOpen]);

  useLayoutEffect(() => (isOpen ? undefined : markUnsaved(key, isKept)), [key, isKept, isOpen]);
  const stop = useEffectEvent((event: EventArg<'beforeRemove', true, { action: LinkAction }>) => {
    const { action } = event.data;
    if (!isUnsaved(key) || !isWish(action, isFocused())) return;
    event.preventDefault();
    stopNavigation(key, action);
    if (!isBusy) onGoBack();
  });
  useEffect(() => addListener('beforeRemove', (event) => stop(event)), [addListener]);
  useEffect(() => {
    if (!isBusy) return;
    takeStopped(key);
    return () => {
      const action = takeStopped(key);
      if (action) navigationRef.current?.dispatch(asNew(action));
    };
  }, [isBusy, key]);

  useWithoutSwipe(!isOpen);
  useAskBeforeClosing(!isOpen, isKept);
};

/** Leaves out the symbol by which the library knows that it has asked this screen. */
const asNew = (action: LinkAction) => Object.fromEntries(Object.entries(action)) as LinkAction;

/** Whether the user wants to go elsewhere. Otherwise, the screen itself has finished its task. */
const isWish = ({ type, isFromLink }: LinkAction, isFocused: boolean) =>
  // The second one is a press on the open tab.
  type === 'NAVIGATE' ? isFromLink || !isFocused : type === 'POP_TO_TOP';

/** Returns how to leave the screen after its question: to where the user wanted to go. */
export const useLeave = () => {
  const { goBack } = useNavigation();
  const { key } = useRoute();
  return () => {
    const action = takeStopped(key);
    // The library doesn't ask this screen a second time for the same action.
    if (action) navigationRef.current?.dispatch(action);
    else goBack();
  };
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
