/*
 * Translates browser pointer and key events into the calls that the chart's gesture expects.
 * Touches are collected by pointer id, because the browser reports each finger in an event of its
 * own while the gesture needs all of them. Mouse movements skip this bookkeeping and move the
 * marker directly, and keys move it by whole points. Of the gesture's decisions, only `fail` has
 * an effect here.
 */
import { browserStyle, useTheme } from '@korvane/ui-kit';
import { useRef } from 'react';
import { type KeyDownEvent, StyleSheet, View, type PointerEvent as ViewEvent } from 'react-native';
import { useTimeseriesChartContext } from '../TimeseriesChartContext';
import type { ChartTouchAreaProps, Decision, Touch, TouchEvent } from './gesture';
import { useValueText } from './use-value-text';

/** By how many points a key moves the marker. */
const STEPS: Record<string, number> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  PageUp: 10,
  PageDown: -10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Covers a chart and passes touch, mouse and keyboard events to its gesture. */
export const ChartTouchArea = ({ gesture, label, children }: ChartTouchAreaProps) => {
  const { palette } = useTheme();
  const { data } = useTimeseriesChartContext();
  const valueText = useValueText(gesture.index);
  const touches = useRef(new Map<number, Touch>()).current;
  // Set once the gesture has failed. Later touches are then ignored until no finger is left, so a
  // scroll that has begun can't turn into a hover.
  const isLeftToPage = useRef(false);

  const handOn = (handle: (event: TouchEvent) => Decision, touch: Touch, isOver = false) => {
    // Copied before the deletion below, so a lifted finger is still in `allTouches` but no longer
    // counted in `numberOfTouches`.
    const allTouches = [...touches.set(touch.id, touch).values()];
    if (isOver) touches.delete(touch.id);
    const event = { allTouches, changedTouches: [touch], numberOfTouches: touches.size };
    if (!isLeftToPage.current && handle(event) === 'fail') {
      isLeftToPage.current = true;
      gesture.onTouchesCancel();
    }
    if (touches.size === 0) isLeftToPage.current = false;
  };

  // Forgets all fingers too, since a cancelled pointer sends no `pointerup` that would remove it
  // from the map.
  const cancel = () => {
    touches.clear();
    isLeftToPage.current = false;
    gesture.onTouchesCancel();
  };

  const step = (event: KeyDownEvent) => {
    const { key } = event.nativeEvent;
    if (key === 'Escape') gesture.onTouchesCancel();
    // Home and End are infinite steps, which the gesture limits to the first and the last point.
    // Other keys give undefined and keep their browser behaviour.
    const count = STEPS[key];
    if (!count) return;
    // Otherwise the same key would also scroll the page.
    event.preventDefault();
    gesture.onStep(count);
  };

  return (
    <View
      aria-label={label}
      aria-valuemax={data.length - 1}
      aria-valuemin={0}
      aria-valuenow={gesture.index ?? data.length - 1}
      aria-valuetext={valueText}
      onBlur={cancel}
      onKeyDown={step}
      onPointerCancel={cancel}
      onPointerDown={(event) => isTouch(event) && handOn(gesture.onTouchesDown, read(event))}
      onPointerLeave={(event) => isTouch(event) || gesture.onTouchesCancel()}
      onPointerMove={(event) =>
        isTouch(event)
          ? handOn(gesture.onTouchesMove, read(event))
          : gesture.onMouseMove(read(event).x)
      }
      onPointerUp={(event) => isTouch(event) && handOn(gesture.onTouchesUp, read(event), true)}
      role="slider"
      style={[StyleSheet.absoluteFill, WEB_STYLE, { outlineColor: palette.focusOutline }]}
      tabIndex={0}
    >
      {children}
    </View>
  );
};

const { web: WEB_STYLE } = StyleSheet.create({
  // Safari needs a prefix for `userSelect`, which is only added by `StyleSheet.create`.
  web: browserStyle({
    // The browser scrolls the page on vertical swipes. Other movements reach the chart.
    touchAction: 'pan-y',
    userSelect: 'none',
    // A moving marker must not make the browser repaint the whole page.
    contain: 'layout',
    outlineOffset: -2,
  }),
});

const isTouch = ({ nativeEvent }: ViewEvent) => nativeEvent.pointerType === 'touch';

/**
 * Offsets count from the edge of the event's target, not of the window.
 */
const read = ({ nativeEvent }: ViewEvent): Touch => {
  const { pointerId, offsetX, offsetY } = nativeEvent as unknown as PointerEvent;
  return { id: pointerId, x: offsetX, y: offsetY };
};
