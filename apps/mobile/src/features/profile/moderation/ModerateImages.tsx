import { getRefusalText } from '@korvane/profile';
import { useDeleteProfileImages } from '@korvane/profile/editing';
import type { ProfileThumbnail } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { Toast } from '@korvane/utils';
import { useState } from 'react';
import { UserProfileImageField } from '../../../components/people/user-profile-image-field';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { ModerationIcon } from './ModerationIcon';
import { useConfirmAlert } from './use-confirm-alert';

type Props = { profile: { username: string; thumbnail?: ProfileThumbnail | null } };

const { AVATAR, BACKGROUND } = UserProfileImageField;

/** Lets a moderator delete a member's pictures. */
export const ModerateImages = ({ profile: { thumbnail, username } }: Props) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const [field, setField] = useState<UserProfileImageField>(AVATAR);
  const fail = (error: unknown) => Toast.error({ text: getRefusalText(error) });
  const [deleteAvatar, deleteBackground] = useDeleteProfileImages({
    username,
    onAvatarError: fail,
    onBackgroundError: fail,
  });
  const [alert, ask] = useConfirmAlert({
    title: t(`moderation:delete_${field}`),
    description: t(`moderation:delete_${field}_description`),
    onAccept: () => {
      close();
      if (field === AVATAR) deleteAvatar();
      else deleteBackground();
    },
  });
  return (
    <>
      <ModerationIcon
        label={`${t('profile:avatar_label_capitalized')}: ${t('shared:options')}`}
        onPress={open}
      />
      <BottomSheet
        onClose={close}
        open={isOpen}
        options={[AVATAR, BACKGROUND].map((picture) => ({
          key: picture,
          icon: <TrashOutlined />,
          text: t(`moderation:delete_${picture}`),
          disabled: !thumbnail?.[picture]?.small?.url,
          onPress: () => {
            setField(picture);
            ask();
          },
        }))}
      />
      {alert}
    </>
  );
};
