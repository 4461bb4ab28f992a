import { clamp } from 'es-toolkit/math';

/** The position of a finger, relative to the centre of the screen. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** The scale of a picture, and the distance of its centre from the screen's centre. */
export interface Zoom extends Point {
  scale: number;
}

/** The position of one finger, or the centre between two and their distance. */
export interface Grip extends Point {
  distance: number;
}

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };
const MAX_SCALE = 4;
/** A smaller scale is reset, because the difference isn't visible but would prevent swiping. */
const MIN_SCALE = 1.05;

export const getGrip = (fingers: readonly Point[]): Grip => {
  const [first = { x: 0, y: 0 }, second = first] = fingers;
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    distance: Math.hypot(first.x - second.x, first.y - second.y),
  };
};

/** Moves and scales the picture, so that the touched points stay under the fingers. */
export const zoomWith = (zoom: Zoom, from: Grip, to: Grip): Zoom =>
  zoomAt(zoom, from, to, from.distance && to.distance ? to.distance / from.distance : 1);

export const zoomAt = (zoom: Zoom, from: Point, to: Point, factor: number): Zoom => {
  const scale = clamp(zoom.scale * factor, 1, MAX_SCALE);
  const growth = scale / zoom.scale;
  return {
    scale,
    x: to.x - (from.x - zoom.x) * growth,
    y: to.y - (from.y - zoom.y) * growth,
  };
};

/** Limits the position, so that there is no empty space beside an enlarged picture. */
export const keepInView = ({ scale, x, y }: Zoom, picture: Size, screen: Size): Zoom => {
  if (scale < MIN_SCALE) return NO_ZOOM;
  const keep = (value: number, side: keyof Size) => {
    const limit = Math.max(picture[side] * scale - screen[side], 0) / 2;
    return clamp(value, -limit, limit);
  };
  return { scale, x: keep(x, 'width'), y: keep(y, 'height') };
};

/** The largest size that fits into the frame with the same proportions. */
export const fitPictureInto = (frame: Size, { width, height }: Size): Size => {
  if (!width || !height) return frame;
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: width * scale, height: height * scale };
};
