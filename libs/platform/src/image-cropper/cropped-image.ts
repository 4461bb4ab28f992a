/** A piece of a picture, in fractions of its width and height. */
export interface PicturePart {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface CropOptions {
  width: number;
  height: number;
  /** Without one, the largest piece of that shape out of the middle. */
  part?: PicturePart;
}

export interface CroppedImage {
  width: number;
  height: number;
  /** Address of the new picture, good for this run of the application. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
}

type Size = Pick<CropOptions, 'height' | 'width'>;

/** Given a picture's own size. */
export type ChooseOptions = (picture: Size) => CropOptions;

/** Some browsers draw nothing at all on a larger canvas. */
const MOST_PIXELS = 4096 * 4096;

/** All of a picture, as large as it is or can be. */
export const chooseWhole: ChooseOptions = ({ width, height }) => {
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)));
  return {
    width: Math.floor(width * scale),
    height: Math.floor(height * scale),
    part: { x: 0, y: 0, width: 1, height: 1 },
  };
};

/** Which rectangle of a picture is wanted, in its own pixels. */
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
