import type { Screen } from '../device/screen.ts';
import { type Box, findAround, isCutting, isScroller } from './box.ts';
import { readArea, toScreen } from './transforms.ts';

/** Returns the first and the last corner of a view on the screen. */
const readCorners = (box: Box) => {
  const { x, y, width, height } = readArea(box);
  return [toScreen(box, { x, y }), toScreen(box, { x: x + width, y: y + height })] as const;
};
const isTransparent = ({ props }: Box) => props.opacity === 0;
const endsContent = (box: Box) => box.isLayer || isCutting(box);

/** Whether the user sees a part of a view, or can scroll to it. */
export const isInSight = (box: Box, screen: Screen): boolean => {
  const [start, end] = readCorners(box);
  if (start.x === end.x || start.y === end.y || findAround(box, isTransparent)) return false;
  const frame = box.isLayer ? undefined : findAround(box.parent, endsContent);
  if (frame && isScroller(frame.view)) return isInSight(frame, screen);
  const [from, to] = frame
    ? readCorners(frame)
    : [
        { x: 0, y: 0 },
        { x: screen.width, y: screen.height },
      ];
  const isInside = start.x < to.x && start.y < to.y && end.x > from.x && end.y > from.y;
  return isInside && (!frame || isInSight(frame, screen));
};
