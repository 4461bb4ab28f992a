import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  GestureStateManager,
  useManualGesture,
} from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { makeAdjustable } from '../../../controls/adjustable';
import { TEST_IDS } from '../../../test-ids';
import type { TouchAreaProps } from './touch-area';
import type { Point } from './zoom';

type Finger = Point & { id: number };

/** Reports touches on the whole screen, and the steps of a screen reader. */
export const TouchArea = ({ index, count, label, onTouch, onStep, children }: TouchAreaProps) => {
  const { width, height } = useWindowDimensions();
  const tell = (fingers: readonly Finger[], lifted: readonly Finger[] = []) => {
    const isDown = ({ id }: Finger) => !lifted.some((finger) => finger.id === id);
    onTouch(fingers.filter(isDown).map(({ x, y }) => ({ x: x - width / 2, y: y - height / 2 })));
  };

  const gesture = useManualGesture({
    onTouchesDown: ({ allTouches, handlerTag }) => {
      'worklet';
      GestureStateManager.activate(handlerTag);
      scheduleOnRN(tell, allTouches);
    },
    onTouchesMove: ({ allTouches }) => {
      'worklet';
      scheduleOnRN(tell, allTouches);
    },
    onTouchesUp: ({ allTouches, changedTouches, handlerTag, numberOfTouches }) => {
      'worklet';
      scheduleOnRN(tell, allTouches, changedTouches);
      if (numberOfTouches === 0) GestureStateManager.deactivate(handlerTag);
    },
    onTouchesCancel: () => {
      'worklet';
      scheduleOnRN(tell, []);
    },
  });
  return (
    <GestureDetector gesture={gesture}>
      <View
        {...makeAdjustable(onStep)}
        accessibilityLabel={label}
        accessibilityValue={{ text: `${index + 1} / ${count}` }}
        collapsable={false}
        style={StyleSheet.absoluteFill}
        testID={TEST_IDS.ACTIVITY.PREVIEW}
      >
        {children}
      </View>
    </GestureDetector>
  );
};
