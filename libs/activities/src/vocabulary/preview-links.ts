interface Size {
  width?: number | null;
  height?: number | null;
}

/** Whether the server could read the linked page. */
export const isPreviewLinkSuccess = <Preview extends object>(
  preview: Preview,
): preview is Exclude<Preview, { error: unknown }> => !('error' in preview);

const MINIMUM = { width: 150, height: 150 };

/** The largest picture of a page, or null if it is smaller than the minimum. */
export const getValidPreviewImage = <Image extends Size>(
  images: readonly Image[] | null | undefined,
  minimum = MINIMUM,
): Image | null => {
  let best: { image: Image; score: number } | undefined;
  for (const image of images ?? []) {
    const score = image.width ? image.height : image.width;
    if (score != null && score > (best?.score ?? -1)) best = { image, score };
  }
  const { width, height } = best?.image ?? {};
  const isLargeEnough = (width ?? 0) >= minimum.width && (height ?? 0) >= minimum.height;
  return best && isLargeEnough ? best.image : null;
};
