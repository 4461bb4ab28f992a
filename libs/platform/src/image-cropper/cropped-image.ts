/** A rectangle of a picture, in fractions of its width and height. */
export interface PicturePart {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface CropOptions {
  /** The size of the new picture. */
  width: number;
  height: number;
  /** By default, the largest rectangle of this shape in the middle. */
  part?: PicturePart;
}

export interface CroppedImage {
  width: number;
  height: number;
  /** The address of the new picture, valid until the application is closed. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
}

type Size = Pick<CropOptions, 'height' | 'width'>;

/** Returns the options for a picture of this size. */
export type ChooseOptions = (picture: Size) => CropOptions;

/** Some browsers draw nothing on a larger canvas. */
const MAX_PIXELS = 4096 * 4096;

/** No view shows more. The longer side has no limit, so that long screenshots stay readable. */
const MAX_SHORTER_SIDE = 1536;

/** Keeps the whole picture, and makes it smaller if it has too many pixels. */
export const chooseWhole: ChooseOptions = ({ width, height }) => {
  const scale = Math.min(
    1,
    MAX_SHORTER_SIDE / Math.min(width, height),
    Math.sqrt(MAX_PIXELS / (width * height)),
  );
  return {
    width: Math.floor(width * scale),
    height: Math.floor(height * scale),
    part: { x: 0, y: 0, width: 1, height: 1 },
  };
};

/** Returns the rectangle to cut out, in pixels of the original picture. */
export const findPiece = (picture: Size, { width, height, part }: CropOptions): PicturePart => {
  if (part) {
    return {
      x: part.x * picture.width,
      y: part.y * picture.height,
      width: part.width * picture.width,
      height: part.height * picture.height,
    };
  }
  const scale = Math.min(picture.width / width, picture.height / height);
  const piece = { width: width * scale, height: height * scale };
  return {
    ...piece,
    x: (picture.width - piece.width) / 2,
    y: (picture.height - piece.height) / 2,
  };
};
