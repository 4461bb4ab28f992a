/*
 * Joins the hover of one finger and the selection of two into a single gesture and its tooltip.
 * Touch handlers choose between them by the number of fingers, and hand over when a second finger
 * comes or goes. On Android, touches reach only the hover. Mouse and keys go straight to the hover
 * as well.
 */
import { IS_ANDROID } from '@korvane/platform';
import { type ChartPoint, type Series, toTime } from '../model/point';
import type { Scale } from '../model/scale';
import { HoverTooltip } from '../tooltips/HoverTooltip';
import { SelectionTooltip } from '../tooltips/SelectionTooltip';
import type { Gesture } from './gesture';
import { useHover } from './use-hover';
import { useSelection } from './use-selection';

/**
 * One finger shows a point, two fingers mark a range. The gesture is for a `ChartTouchArea` that
 * covers the chart and has the tooltip as its child.
 */
export const useInteractions = (
  data: Series,
  scaleX: Scale,
  onPointHover: (point: ChartPoint | null) => void,
  width?: number,
) => {
  // Hover and selection get the same shortened series, so their indexes count from the same first
  // point.
  const known = getKnownPart(data);
  const latest = known.at(-1);
  const latestX = latest ? scaleX(toTime(latest.timestamp)) : 0;
  const hover = useHover(known, scaleX, latestX, onPointHover, width);
  const selection = useSelection(known, scaleX, latestX);

  const stop = () => {
    'worklet';
    hover.stop();
    selection.stop();
  };

  const gesture: Gesture = {
    onTouchesDown({ allTouches, numberOfTouches }) {
      'worklet';
      // The first finger decides nothing yet: its first movement shows whether it scrolls the page
      // or moves the marker.
      if (IS_ANDROID || numberOfTouches === 1) {
        if (allTouches[0]) hover.prepare(allTouches[0]);
        return undefined;
      }
      if (numberOfTouches > 2) return 'fail';
      // Ends the hover first, so that its tooltip doesn't stay beside that of the range.
      hover.stop();
      selection.follow(allTouches);
      return 'activate';
    },
    onTouchesMove({ allTouches, changedTouches, numberOfTouches }) {
      'worklet';
      if (IS_ANDROID || numberOfTouches !== 2) {
        return changedTouches[0] && hover.move(changedTouches[0]);
      }
      selection.follow(allTouches);
      return undefined;
    },
    onTouchesUp({ allTouches, changedTouches, numberOfTouches }) {
      'worklet';
      // Reached when the last finger is lifted, but also when two of three remain.
      if (numberOfTouches !== 1) {
        stop();
        return 'end';
      }
      // The lifted finger may still be listed in `allTouches`, so the remaining one is found by
      // its id.
      const rest = allTouches.find(({ id }) => id !== changedTouches[0]?.id);
      if (IS_ANDROID || !rest) return undefined;
      selection.stop();
      // Follows at once instead of preparing, so the marker appears under the remaining finger
      // before it moves.
      hover.follow(rest.x);
      return undefined;
    },
    onTouchesCancel: stop,
    onMouseMove: hover.follow,
    onStep: hover.step,
    index: hover.index,
  };

  const tooltip = (
    <>
      {hover.index !== null && <HoverTooltip index={hover.index} x={hover.x} />}
      {selection.points && <SelectionTooltip {...selection.points} range={selection.range} />}
    </>
  );
  return { gesture, tooltip };
};

/** Ends with the last point that has a value. Markers can't go further. */
const getKnownPart = (data: Series) => {
  // If the last two of five points have no value, `end` is 2 and three points remain. If no point
  // has one, the series stays whole.
  const end = data.findLastIndex(({ value }) => value);
  return end < 0 ? data : data.slice(0, end + 1);
};
