import type { PhotoAlbum } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { type ReactNode, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { preparePicture } from '../../components/camera-roll/prepare-picture';
import { useNavigation } from '../../navigation/use-navigation';
import { CameraRollContext } from './camera-roll-context';
import { usePhotoAccess } from './use-photo-access';

type Props = {
  /** The picture is taken as a whole. */
  disableCropper?: boolean;
  /** Gets the picture as it was asked for. */
  onPick: (path: string) => void;
  /** The list of albums can be opened from here. */
  hasAlbums?: boolean;
  children: ReactNode;
};

/** What the gallery and the list of albums have in common. */
export const CameraRollProvider = ({ disableCropper, hasAlbums, onPick, children }: Props) => {
  const { t } = useTranslation();
  const { isFocused } = useNavigation();
  const { access, version } = usePhotoAccess();
  const [album, selectAlbum] = useState<PhotoAlbum>();
  const galleryRef = useRef<FlatList<string>>(null);

  const onSelect = (path: string) =>
    preparePicture(path, { disableCropper }).then(
      (picture) => {
        // A picture that is ready after the screen was left isn't wanted any more.
        if (picture && isFocused()) onPick(picture);
      },
      () => Toast.error({ text: t('validations:picture_unreadable') }),
    );

  const value = { access, version, album, selectAlbum, onSelect, hasAlbums, galleryRef };
  return <CameraRollContext value={value}>{children}</CameraRollContext>;
};
