import { toElement } from '@korvane/ui-kit';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { type DragAreaProps, moveFinger } from './finger';
import { followPointer } from './follow-pointer';

/** The frame of a list. It tracks the finger or the mouse. */
export const DragArea = ({
  finger,
  frameRef,
  onMove,
  onRelease,
  style,
  children,
}: DragAreaProps) => {
  const move = useEffectEvent((y: number) => {
    const isDragging = moveFinger(finger, y);
    if (isDragging) onMove(y);
    return isDragging;
  });
  const release = useEffectEvent(onRelease);
  useEffect(() => {
    const frame = toElement(frameRef.current);
    if (!frame) return;
    // Effect events must not be passed to other functions, so each is wrapped.
    return followPointer(frame, {
      onMove: (y) => move(y),
      onRelease: (isCancelled) => release(isCancelled),
    });
  }, [frameRef]);

  return (
    <View ref={frameRef} style={style}>
      {children}
    </View>
  );
};
