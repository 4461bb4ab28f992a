/*
 * Connects the chart's gesture to the native gesture library. Each touch callback runs the
 * matching handler in a worklet, and `settle` turns the returned decision into a state change of
 * the library's gesture. Screen reader actions take another way, through `onStep`.
 */
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  GestureStateManager,
  useManualGesture,
} from 'react-native-gesture-handler';
import { makeAdjustable } from '../../../controls/adjustable';
import type { ChartTouchAreaProps, Decision } from './gesture';
import { useValueText } from './use-value-text';

/** Covers a chart and passes touches and screen reader actions to its gesture. */
export const ChartTouchArea = ({ gesture, label, children }: ChartTouchAreaProps) => {
  const { onTouchesCancel, onTouchesDown, onTouchesMove, onTouchesUp } = gesture;
  const valueText = useValueText(gesture.index);
  // The worklets are created on render, when `settle` further below already exists and can be
  // captured.
  const manualGesture = useManualGesture({
    onTouchesDown: (event) => {
      'worklet';
      settle(event.handlerTag, onTouchesDown(event));
    },
    onTouchesMove: (event) => {
      'worklet';
      settle(event.handlerTag, onTouchesMove(event));
    },
    onTouchesUp: (event) => {
      'worklet';
      settle(event.handlerTag, onTouchesUp(event));
    },
    // Nothing to settle here: a cancelled gesture is already over for the library.
    onTouchesCancel: () => {
      'worklet';
      onTouchesCancel();
    },
  });

  return (
    <GestureDetector gesture={manualGesture}>
      <View
        {...makeAdjustable(gesture.onStep)}
        accessibilityLabel={label}
        accessibilityValue={{ text: valueText }}
        collapsable={false}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </View>
    </GestureDetector>
  );
};

/** Passes a decision to the gesture library. */
const settle = (handlerTag: number, decision: Decision) => {
  'worklet';
  // An undefined decision matches none of these, so a waiting gesture keeps waiting and an active
  // one stays active.
  if (decision === 'activate') GestureStateManager.activate(handlerTag);
  if (decision === 'fail') GestureStateManager.fail(handlerTag);
  if (decision === 'end') GestureStateManager.deactivate(handlerTag);
};
