import type { PicturePart } from '@korvane/platform';
import { clamp } from 'es-toolkit/math';

interface Size {
  width: number;
  height: number;
}

/** The selected square: its centre and the length of its sides, in pixels of the picture. */
export interface Cut {
  x: number;
  y: number;
  side: number;
}

/** Maximum zoom, relative to the first selection. */
const MAX_ZOOM = 8;

/** The largest square, in the middle of the picture. */
export const getFirstCut = ({ width, height }: Size): Cut => ({
  x: width / 2,
  y: height / 2,
  side: Math.min(width, height),
});

/** Moves the square by fractions of its side and zooms in. The square stays inside the picture. */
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
