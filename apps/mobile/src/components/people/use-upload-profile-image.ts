import { useUploadProfileAvatar, useUploadProfileBackground } from '@korvane/profile/editing';
import { FileTooLarge } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { generateRNFile } from '../../utils/files';
import { UserProfileImageField } from './user-profile-image-field';

interface Options {
  /** Whose picture it is, by the name that the API knows. */
  username: string;
  field: UserProfileImageField;
  onCompleted?: () => void;
}

/** Uploads a picture of a profile. What was there stays until it is uploaded. */
export const useUploadProfileImage = ({ username, field, onCompleted }: Options) => {
  const [isLoading, setLoading] = useState(false);
  const { t } = useTranslation();
  const callbacks = {
    username,
    onCompleted,
    onError(error: unknown) {
      const text = t('transactions:file_too_large');
      Toast.error(error instanceof FileTooLarge ? { text } : undefined);
    },
  };
  const uploads = {
    [UserProfileImageField.AVATAR]: useUploadProfileAvatar(callbacks),
    [UserProfileImageField.BACKGROUND]: useUploadProfileBackground(callbacks),
  };
  const upload = (path: string) =>
    void withBusy<unknown>(setLoading, () => uploads[field]({ file: generateRNFile(path) }));
  return { upload, isLoading };
};
