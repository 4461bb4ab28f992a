import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Dimensions, View, type ViewInstance } from 'react-native';
import { SEEN, type SeenProps } from './seen';

/** Phones don't report which views are visible, so the position is measured at intervals. */
export const InScrollViewPort = ({ onVisible, disabled, children }: SeenProps) => {
  const view = useRef<ViewInstance>(null);
  const report = useEffectEvent(() => onVisible());
  useEffect(() => {
    if (disabled) return;
    let wasInView = false;
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        const screen = Dimensions.get('window');
        const isInView =
          AppState.currentState === 'active' &&
          getShownPart(y, height, screen.height) >= SEEN.part &&
          getShownPart(x, width, screen.width) >= SEEN.part;
        if (isInView && wasInView) report();
        wasInView = isInView;
      });
    }, SEEN.durationMs);
    return () => clearInterval(timer);
  }, [disabled]);
  return (
    <View collapsable={false} ref={view}>
      {children}
    </View>
  );
};

/** The visible fraction of a length that begins at `start`. */
const getShownPart = (start: number, length: number, end: number) =>
  length > 0 ? (Math.min(start + length, end) - Math.max(start, 0)) / length : 0;
