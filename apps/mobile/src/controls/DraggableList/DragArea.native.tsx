import { View } from 'react-native';
import {
  GestureDetector,
  GestureStateManager,
  useManualGesture,
} from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { type DragAreaProps, moveFinger } from './finger';

/** The frame of a list. It tracks the finger, and takes over the gesture while a row is dragged. */
export const DragArea = ({
  finger,
  frameRef,
  onMove,
  onRelease,
  style,
  children,
}: DragAreaProps) => {
  const { grab } = finger;
  const gesture = useManualGesture({
    onTouchesDown: ({ allTouches, numberOfTouches }) => {
      'worklet';
      if (allTouches[0] && numberOfTouches === 1) moveFinger(finger, allTouches[0].y);
    },
    onTouchesMove: ({ allTouches, handlerTag }) => {
      'worklet';
      if (!allTouches[0] || !moveFinger(finger, allTouches[0].y)) return;
      GestureStateManager.activate(handlerTag);
      scheduleOnRN(onMove, allTouches[0].y);
    },
    onTouchesUp: ({ handlerTag, numberOfTouches }) => {
      'worklet';
      if (numberOfTouches > 0) return;
      // Called even if `grab` is null, because a row may just have been taken without this thread
      // knowing it yet.
      scheduleOnRN(onRelease, false);
      if (grab.get() === null) GestureStateManager.fail(handlerTag);
      else GestureStateManager.deactivate(handlerTag);
    },
    onTouchesCancel: () => {
      'worklet';
      scheduleOnRN(onRelease, true);
    },
  });
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} ref={frameRef} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
};
