import { clamp } from 'es-toolkit/math';

/** Where a finger is, from the middle of the screen. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How much a picture is enlarged, and how far its middle has moved from that of the screen. */
export interface Zoom extends Point {
  scale: number;
}

/** One finger, or two and how far they are apart. */
export interface Grip extends Point {
  distance: number;
}

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };
const MOST = 4;
/** With less a picture is shown whole: nobody sees the difference, and pages can be turned. */
const LEAST = 1.05;

export const getGrip = (fingers: readonly Point[]): Grip => {
  const [first = { x: 0, y: 0 }, second = first] = fingers;
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    distance: Math.hypot(first.x - second.x, first.y - second.y),
  };
};

/** What was under the fingers stays under them. */
export const zoomWith = (zoom: Zoom, from: Grip, to: Grip): Zoom =>
  zoomAt(zoom, from, to, from.distance && to.distance ? to.distance / from.distance : 1);

export const zoomAt = (zoom: Zoom, from: Point, to: Point, factor: number): Zoom => {
  const scale = clamp(zoom.scale * factor, 1, MOST);
  const growth = scale / zoom.scale;
  return {
    scale,
    x: to.x - (from.x - zoom.x) * growth,
    y: to.y - (from.y - zoom.y) * growth,
  };
};

/** An enlarged picture fills the screen as far as it can. */
export const keepInView = ({ scale, x, y }: Zoom, picture: Size, screen: Size): Zoom => {
  if (scale < LEAST) return NO_ZOOM;
  const keep = (value: number, side: keyof Size) => {
    const limit = Math.max(picture[side] * scale - screen[side], 0) / 2;
    return clamp(value, -limit, limit);
  };
  return { scale, x: keep(x, 'width'), y: keep(y, 'height') };
};

/** As large as it can be drawn within a frame. */
export const fitInto = (frame: Size, { width, height }: Size): Size => {
  if (!width || !height) return frame;
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: width * scale, height: height * scale };
};
