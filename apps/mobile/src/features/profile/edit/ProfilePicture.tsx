import { useTranslation } from '@korvane/translations';
import { Avatar } from '../../../controls/Avatar';
import { TEST_IDS } from '../../../test-ids';
import { PictureRow } from './PictureRow';

const TEST = TEST_IDS.PROFILE_UPDATE_SCREEN;

export const ProfilePicture = ({ src, onPress }: { src: string; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <PictureRow
      label={t('profile:avatar_label_capitalized')}
      onPress={onPress}
      testID={TEST.AVATAR_EDIT}
    >
      <Avatar
        size={Avatar.SIZES.BIG}
        source={src}
        testID={src ? TEST.AVATAR_IMAGE : TEST.AVATAR_IMAGE_PLACEHOLDER}
      />
    </PictureRow>
  );
};
