import type { PicturePart } from '@korvane/platform';
import { clamp } from 'es-toolkit/math';

interface Size {
  width: number;
  height: number;
}

/** The square that is cut out of a picture: its centre and its side, in the picture's own measure. */
export interface Cut {
  x: number;
  y: number;
  side: number;
}

/** How much larger than at first a picture may get. */
const MAX_ZOOM = 8;

/** The largest one, in the middle. */
export const getFirstCut = ({ width, height }: Size): Cut => ({
  x: width / 2,
  y: height / 2,
  side: Math.min(width, height),
});

/** Moves the square by parts of its side, and makes it smaller by the zoom; it stays in the picture. */
export const moveCut = (picture: Size, cut: Cut, { x = 0, y = 0, zoom = 1 }): Cut => {
  const largest = Math.min(picture.width, picture.height);
  const side = clamp(cut.side / zoom, largest / MAX_ZOOM, largest);
  return {
    side,
    x: clamp(cut.x + x * cut.side, side / 2, picture.width - side / 2),
    y: clamp(cut.y + y * cut.side, side / 2, picture.height - side / 2),
  };
};

export const getPart = ({ width, height }: Size, { x, y, side }: Cut): PicturePart => ({
  x: (x - side / 2) / width,
  y: (y - side / 2) / height,
  width: side / width,
  height: side / height,
});
