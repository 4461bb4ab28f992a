import { browserStyle, toElement } from '@korvane/ui-kit';
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import type { TouchAreaProps } from './touch-area';
import type { Point } from './zoom';

/** Reports touches, mouse drags and wheel events on the whole screen. */
export const TouchArea = ({ index, count, label, onTouch, onZoom, children }: TouchAreaProps) => {
  const areaRef = useRef<ComponentRef<typeof View>>(null);
  const touch = useEffectEvent(onTouch);
  const zoom = useEffectEvent(onZoom);
  useEffect(() => {
    const area = toElement(areaRef.current);
    if (!area) return;
    // Effect events may not be passed to other functions.
    return followFingers(area, {
      onTouch: (fingers) => touch(fingers),
      onZoom: (factor, at) => zoom(factor, at),
    });
  }, []);
  return (
    <View
      aria-label={label}
      aria-valuemax={count}
      aria-valuemin={1}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      ref={areaRef}
      role="slider"
      style={[StyleSheet.absoluteFill, AREA]}
      tabIndex={0}
      testID={TEST_IDS.ACTIVITY.PREVIEW}
    >
      <View style={[StyleSheet.absoluteFill, styles.content]}>{children}</View>
    </View>
  );
};

type Listeners = Pick<TouchAreaProps, 'onTouch' | 'onZoom'>;

const followFingers = (area: HTMLElement, { onTouch, onZoom }: Listeners) => {
  const fingers = new Map<number, Point>();
  const listeners = new AbortController();
  const listen = <Name extends keyof HTMLElementEventMap>(
    names: readonly Name[],
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => {
    const options = { passive: false, signal: listeners.signal };
    for (const name of names) area.addEventListener(name, listener, options);
  };
  const tell = () => onTouch([...fingers.values()]);

  listen(['pointerdown'], (event) => {
    if (event.button !== 0) return;
    area.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, findPlace(event, area));
    tell();
  });
  listen(['pointermove'], (event) => {
    if (!fingers.has(event.pointerId)) return;
    fingers.set(event.pointerId, findPlace(event, area));
    tell();
  });
  listen(['pointerup', 'pointercancel'], (event) => {
    if (fingers.delete(event.pointerId)) tell();
  });
  listen(['wheel'], (event) => {
    // A pinch on a touchpad sends wheel events, too. By default it would enlarge the whole page.
    event.preventDefault();
    onZoom(Math.exp(-event.deltaY * WHEEL_SPEED), findPlace(event, area));
  });
  return () => listeners.abort();
};

const WHEEL_SPEED = 0.005;

const findPlace = (
  { clientX, clientY }: MouseEvent,
  { clientWidth, clientHeight }: HTMLElement,
) => ({
  x: clientX - clientWidth / 2,
  y: clientY - clientHeight / 2,
});

const AREA = browserStyle({
  cursor: 'grab',
  outline: 'none',
  touchAction: 'none',
  userSelect: 'none',
});

// Prevents the browser's own dragging of pictures.
const styles = StyleSheet.create({ content: { pointerEvents: 'none' } });
