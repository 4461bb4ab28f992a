import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { type DragAreaProps, moveFinger } from './finger';
import { followPointer } from './follow-pointer';

/** The frame of a list, which knows where a finger or the mouse is. */
export const DragArea = ({
  finger,
  frameRef,
  onMove,
  onRelease,
  style,
  children,
}: DragAreaProps) => {
  const move = useEffectEvent((y: number) => {
    const isCarrying = moveFinger(finger, y);
    if (isCarrying) onMove(y);
    return isCarrying;
  });
  const release = useEffectEvent(onRelease);
  useEffect(() => {
    const frame = frameRef.current as unknown as HTMLElement;
    // Effect events are handed to nobody.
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
