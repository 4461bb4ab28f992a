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
