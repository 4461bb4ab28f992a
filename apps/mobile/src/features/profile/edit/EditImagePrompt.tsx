import { useDeleteProfileImages } from '@korvane/profile/editing';
import { useTranslation } from '@korvane/translations';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { UploadOutlined } from '@korvane/ui-kit/icons/UploadOutlined';
import { Toast } from '@korvane/utils';
import { UserProfileImageField } from '../../../components/people/user-profile-image-field';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { UpdateImageOverlay } from './UpdateImageOverlay';
import { useProfileImageLibrary } from './use-profile-image-library';

type Props = {
  field: UserProfileImageField;
  /** The username that the API knows; it may differ from the one being typed. */
  username: string;
  /** The URL of the present picture, or an empty text. */
  value: string;
  open: boolean;
  onClose?: () => void;
  /** Called after the picture was deleted. */
  onDelete: () => void;
  disableCropper?: boolean;
  testIDs: { upload: string; remove: string };
};

/** Lets the member upload another picture or delete the present one. */
export const EditImagePrompt = ({
  field,
  username,
  value,
  open,
  onClose,
  onDelete,
  disableCropper,
  testIDs,
}: Props) => {
  const { t } = useTranslation();
  const library = useProfileImageLibrary({ username, field, onClose, disableCropper });
  const fail = () => Toast.error();
  const [deleteAvatar, deleteBackground] = useDeleteProfileImages({
    username,
    onAvatarCompleted: onDelete,
    onAvatarError: fail,
    onBackgroundCompleted: onDelete,
    onBackgroundError: fail,
  });
  const remove = () =>
    void (field === UserProfileImageField.AVATAR ? deleteAvatar() : deleteBackground());
  return (
    <>
      <BottomSheet
        onClose={onClose}
        open={open}
        options={[
          {
            key: 'upload',
            icon: <UploadOutlined />,
            text: t('onboarding:avatar_edit_option'),
            onPress: () => library.navigate(),
            testID: testIDs.upload,
          },
          {
            key: 'remove',
            disabled: !value,
            icon: <TrashOutlined />,
            isDestructive: true,
            text: t('onboarding:avatar_delete_option'),
            onPress: remove,
            testID: testIDs.remove,
          },
        ]}
      />
      {library.isLoading && <UpdateImageOverlay />}
    </>
  );
};
