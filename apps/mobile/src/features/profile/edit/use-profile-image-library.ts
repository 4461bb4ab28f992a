import { useNavigateToCameraRoll } from '../../../components/camera-roll/use-navigate-to-camera-roll';
import { useUploadProfileImage } from '../../../components/people/use-upload-profile-image';
import type { UserProfileImageField } from '../../../components/people/user-profile-image-field';

interface Options {
  /** Whose picture it is, by the name that the API knows. */
  username: string;
  field: UserProfileImageField;
  /** Right before the camera roll opens. */
  onClose?: () => void;
  /** The picture is taken as it is. */
  disableCropper?: boolean;
}

/** Lets somebody choose a picture of a profile, and uploads it. */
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
