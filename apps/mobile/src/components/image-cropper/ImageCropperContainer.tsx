import type { PicturePart } from '@korvane/platform';
import { type ComponentProps, type ComponentType, useEffect, useState } from 'react';
import { bindImageCropper } from '../../utils/open-image-cropper';
import type { ImageCropper } from './ImageCropper';

interface Visit {
  path: string;
  resolve: (part?: PicturePart) => void;
  reject: (reason: Error) => void;
}

/** Draws the cropper over whichever screen wants a picture. */
export const ImageCropperContainer = () => {
  const [visit, setVisit] = useState<Visit>();
  useEffect(
    () =>
      bindImageCropper(
        (path) =>
          new Promise((resolve, reject) => {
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
        reject(new Error('There is no picture to be seen'));
      }}
      path={path}
    />
  );
};

/** Its code runs when it is first needed. */
const LazyCropper = (props: ComponentProps<typeof ImageCropper>) => {
  const Cropper: ComponentType<typeof props> = require('./ImageCropper').ImageCropper;
  return <Cropper {...props} />;
};
