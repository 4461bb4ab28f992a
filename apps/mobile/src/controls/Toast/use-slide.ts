import { takePress } from '@korvane/ui-kit';
import { useTimer } from '@korvane/utils';
import { useContext, useEffect, useState } from 'react';
import { PanResponder } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HapticContext } from '../application-context';
import { eventManager, type ShownToast } from './event-manager';
import { isFromSide } from './placement';

/** The minimum speed of a swipe up, in pixels per millisecond, and how far it may go sideways. */
const SWIPE_VELOCITY = 0.3;
const SWIPE_OFFSET = 80;
/** A finger that moves less than this has tapped. */
const TAP_OFFSET = 8;

/** Moves a toast in and out, and lets the user swipe or tap it away. */
export const useSlide = ({ config, duration, onPress, type }: ShownToast, onClosed: () => void) => {
  const triggerHapticEffect = useContext(HapticContext);
  const [timerRef, cancelTimer] = useTimer();
  const opacity = useSharedValue(0);
  const translation = useSharedValue(0);
  const exit = useSharedValue(0);
  /** How far a finger has pushed it up. */
  const push = useSharedValue(0);
  const timing = { duration: config.animationSpeed };
  const isSideways = isFromSide(config);

  const slideIn = (position: number, exitPosition: number) => {
    triggerHapticEffect();
    exit.set(exitPosition);
    opacity.set(withTiming(config.opacity, timing));
    translation.set(withTiming(position, timing));
    if (config.autoHide) timerRef.current = setTimeout(slideOut, duration);
  };

  const slideOut = () => {
    cancelTimer();
    opacity.set(withTiming(0, timing));
    translation.set(
      withTiming(exit.get(), timing, (isFinished) => {
        // Not finished if another toast has replaced this one.
        if (isFinished) scheduleOnRN(onClosed);
      }),
    );
  };

  useEffect(() => {
    const hide = (kind = type) => {
      if (kind === type) slideOut();
    };
    eventManager.on('hide', hide);
    return () => eventManager.off('hide', hide);
  });

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A toast with an action of its own does that instead.
      onStartShouldSetPanResponder: () => !onPress,
      onMoveShouldSetPanResponder: (_, { dy }) => dy < -4,
      onPanResponderMove: (_, { dy }) => push.set(Math.min(dy, 0)),
      onPanResponderRelease({ nativeEvent: touch }, { dx, dy, vy }) {
        const isSwipe = vy < -SWIPE_VELOCITY && Math.abs(dx) < SWIPE_OFFSET;
        const isTap =
          !onPress &&
          Math.hypot(dx, dy) < TAP_OFFSET &&
          takePress({ control: 'toast', start: touch, end: touch.timestamp });
        if (isSwipe || isTap) slideOut();
        else push.set(withTiming(0, timing));
      },
      onPanResponderTerminate: () => push.set(withTiming(0, timing)),
    }),
  );

  const slidingStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { translateX: isSideways ? translation.get() : 0 },
      { translateY: push.get() + (isSideways ? 0 : translation.get()) },
    ],
  }));

  return { slideIn, slidingStyle, swipeHandlers: panHandlers };
};
