/*
 * Turns each request to crop a picture into a promise and shows the cropper until the user chooses
 * a part, cancels, or the picture fails to load.
 */
import type { PicturePart } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { bindImageCropper } from '../../utils/open-image-cropper';

const LazyCropper = makeLazyComponent(async () => {
  const { ImageCropper } = await import('./ImageCropper');
  return ImageCropper;
});

interface Visit {
  path: string;
  resolve: (part?: PicturePart) => void;
  reject: (reason: Error) => void;
}

/** Shows the cropper above the current screen when a picture has to be cropped. */
export const ImageCropperContainer = () => {
  const [visit, setVisit] = useState<Visit>();
  useEffect(
    () =>
      bindImageCropper(
        (path) =>
          new Promise((resolve, reject) => {
            // A new request replaces an open one. The former promise is resolved without a part,
            // as if cancelled, because nothing could settle it afterwards.
            setVisit((former) => {
              former?.resolve();
              return { path, resolve, reject };
            });
          }),
      ),
    [],
  );
  if (!visit) return null;
  const { path, resolve, reject } = visit;
  // Without a part, the caller learns that the user cancelled; only a loading failure rejects.
  const end = (part?: PicturePart) => {
    setVisit(undefined);
    resolve(part);
  };
  return (
    <LazyCropper
      key={path}
      onCancel={() => end()}
      onChoose={end}
      onFail={() => {
        setVisit(undefined);
        reject(new Error('The picture could not be loaded'));
      }}
      path={path}
    />
  );
};
