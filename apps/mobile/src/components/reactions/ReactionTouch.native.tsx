/*
 * Follows the finger with a manual gesture on iOS and Android. The gesture callbacks are worklets
 * on the UI thread, while the hold and the handlers from the props live on the JS thread, so each
 * touch is forwarded with its absolute position. The hold decides whether a touch is a tap, a rest
 * or a slide. Screen readers bypass all this and call the tap or reaction handler directly.
 */
import { ALLOWED_REACTIONS, getReactionLabelFromType } from '@korvane/activities';
import { IS_ANDROID } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  GestureDetector,
  GestureStateManager,
  useManualGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createHold } from './hold';
import type { ReactionTouchProps } from './touch-props';

/** For a double tap. iPhones have an event for it, and would read this name beside the reactions. */
const ACTIVATE = IS_ANDROID ? [{ name: 'activate' }] : [];

/** The button is low. iOS reads this from the view, and Android from the gesture. */
const HIT_SLOP = 10;

/** Handles touches on the button. Screen readers offer the reactions as actions. */
export const ReactionTouch = ({
  label,
  isChosen,
  isOpen,
  onTouch,
  onStart,
  onTap,
  onRest,
  onSlide,
  onEnd,
  onReact,
  children,
}: ReactionTouchProps) => {
  const { t } = useTranslation();
  // The function itself is passed, so React calls it once and the same hold serves all renders.
  const [hold] = useState(createHold);
  // A shared value, because the worklets must read on the UI thread what begin sets on the JS
  // thread.
  const isResting = useSharedValue(false);
  useEffect(() => () => void hold.end(), [hold]);

  const begin = (x: number, y: number) => {
    onTouch();
    hold.begin({ x, y }, () => {
      isResting.set(true);
      onRest(y);
    });
  };
  // Moves for which the hold returns nothing are not passed on.
  const move = (x: number, y: number) => {
    const slide = hold.move({ x, y });
    if (slide) onSlide(slide);
  };
  // The hold is ended before the cancel check, because it must end in both cases. A cancelled
  // touch never counts as a tap, but still reaches onEnd, so the caller can reset itself.
  const end = (isCancelled: boolean) => {
    isResting.set(false);
    if (hold.end() && !isCancelled) onTap();
    onEnd();
  };

  const gesture = useManualGesture({
    hitSlop: HIT_SLOP,
    onTouchesDown: ({ allTouches, numberOfTouches }) => {
      'worklet';
      const [finger] = allTouches;
      // A second finger does not begin another hold.
      if (finger && numberOfTouches === 1) scheduleOnRN(begin, finger.absoluteX, finger.absoluteY);
    },
    onTouchesMove: ({ allTouches, handlerTag }) => {
      'worklet';
      const [finger] = allTouches;
      if (!finger) return;
      // Prevents scrolling from now on.
      if (isResting.get()) GestureStateManager.activate(handlerTag);
      scheduleOnRN(move, finger.absoluteX, finger.absoluteY);
    },
    onTouchesUp: ({ handlerTag, numberOfTouches }) => {
      'worklet';
      // Counts the fingers still down, so lifting one of two does not end the touch.
      if (numberOfTouches > 0) return;
      // This only queues end. Its reset of isResting cannot reach the UI thread before this
      // worklet finishes, so the next check still sees whether the finger rested.
      scheduleOnRN(end, false);
      if (isResting.get()) GestureStateManager.deactivate(handlerTag);
      else GestureStateManager.fail(handlerTag);
    },
    onTouchesCancel: () => {
      'worklet';
      scheduleOnRN(end, true);
    },
  });

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessibilityActions={[
          ...ACTIVATE,
          ...ALLOWED_REACTIONS.map(({ key }) => ({
            name: key,
            label: getReactionLabelFromType(key, t),
          })),
        ]}
        accessibilityLabel={label}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen, selected: isChosen }}
        accessible
        collapsable={false}
        hitSlop={HIT_SLOP}
        onAccessibilityAction={({ nativeEvent: { actionName } }) =>
          actionName === 'activate' ? onTap() : onReact(actionName)
        }
        onAccessibilityTap={onTap}
        onStartShouldSetResponder={onStart}
      >
        {children}
      </View>
    </GestureDetector>
  );
};
