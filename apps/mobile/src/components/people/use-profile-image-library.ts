import { useUploadProfileAvatar, useUploadProfileBackground } from '@korvane/profile/editing';
import { FileTooLarge } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { generateRNFile } from '../../utils/files';
import { useNavigateToCameraRoll } from '../camera-roll/use-navigate-to-camera-roll';
import { UserProfileImageField } from './user-profile-image-field';

interface Options {
  /** Whose picture it is, by the name that the API knows. */
  username: string;
  field: UserProfileImageField;
  /** Right before the camera roll opens. */
  onClose?: () => void;
  /** The picture is taken as it is. */
  disableCropper?: boolean;
}

/** Lets somebody choose a picture of a profile, and uploads it. What was there stays until it is. */
export const useProfileImageLibrary = ({
  username,
  field,
  onClose,
  disableCropper = false,
}: Options) => {
  const [isLoading, setLoading] = useState(false);
  const { t } = useTranslation();
  const callbacks = {
    username,
    onError(error: unknown) {
      const text = t('transactions:file_too_large');
      Toast.error(error instanceof FileTooLarge ? { text } : undefined);
    },
  };
  const uploads = {
    [UserProfileImageField.AVATAR]: useUploadProfileAvatar(callbacks),
    [UserProfileImageField.BACKGROUND]: useUploadProfileBackground(callbacks),
  };
  const navigate = useNavigateToCameraRoll({
    field,
    initialParams: { disableCropper },
    onNavigateSuccess: onClose,
    onGetUri(uri) {
      const upload = async () => {
        await uploads[field]({ file: generateRNFile(uri) });
      };
      void withBusy(setLoading, upload);
    },
  });
  return { navigate, isLoading };
};
