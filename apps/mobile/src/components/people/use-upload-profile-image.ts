/*
 * Uploads a local picture file as a profile's avatar or background, depending on `field`. `upload`
 * returns nothing to wait for: progress shows in `isLoading`, success in `onCompleted` and failure
 * in a toast.
 */
import { useUploadProfileAvatar, useUploadProfileBackground } from '@korvane/profile/editing';
import { FileTooLarge } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { generateRNFile } from '../../utils/files';
import { UserProfileImageField } from './user-profile-image-field';

interface Options {
  /** Username of the profile that the picture belongs to. */
  username: string;
  field: UserProfileImageField;
  onCompleted?: () => void;
}

/** Uploads a picture of a profile. The previous one is shown until the upload is complete. */
export const useUploadProfileImage = ({ username, field, onCompleted }: Options) => {
  const [isLoading, setLoading] = useState(false);
  const { t } = useTranslation();
  const callbacks = {
    username,
    onCompleted,
    onError(error: unknown) {
      const text = t('transactions:file_too_large');
      // Files over the size limit get their own text; for other errors, undefined leaves the
      // wording to `Toast`.
      Toast.error(error instanceof FileTooLarge ? { text } : undefined);
    },
  };
  // Both hooks run on each render, which keeps the hook order fixed when `field` changes. Just the
  // one picked by `field` uploads.
  const uploads = {
    [UserProfileImageField.AVATAR]: useUploadProfileAvatar(callbacks),
    [UserProfileImageField.BACKGROUND]: useUploadProfileBackground(callbacks),
  };
  const upload = (path: string) =>
    void withBusy<unknown>(setLoading, () => uploads[field]({ file: generateRNFile(path) }));
  return { upload, isLoading };
};
