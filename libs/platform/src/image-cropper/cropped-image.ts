export interface CropOptions {
  width: number;
  height: number;
}

export interface CroppedImage extends CropOptions {
  /** Address of the new picture, good for this run of the application. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
}
