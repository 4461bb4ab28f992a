import { useNavigateToCameraRoll } from '../../../components/camera-roll/use-navigate-to-camera-roll';
import { useUploadProfileImage } from '../../../components/people/use-upload-profile-image';
import type { UserProfileImageField } from '../../../components/people/user-profile-image-field';

interface Options {
  /** The username that the API knows. */
  username: string;
  field: UserProfileImageField;
  /** Called right before the camera roll opens. */
  onClose?: () => void;
  /** Uploads the picture as it is, without cropping. */
  disableCropper?: boolean;
}

/** Opens the camera roll for a profile picture, and uploads the picture that was chosen. */
export const useProfileImageLibrary = ({
  username,
  field,
  onClose,
  disableCropper = false,
}: Options) => {
  const { upload, isLoading } = useUploadProfileImage({ username, field });
  const navigate = useNavigateToCameraRoll({
    field,
    initialParams: { disableCropper },
    onNavigateSuccess: onClose,
    onGetUri: upload,
  });
  return { navigate, isLoading };
};
