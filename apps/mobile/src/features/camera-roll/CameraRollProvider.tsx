import type { Photo, PhotoAlbum } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { type ReactNode, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { preparePicture } from '../../components/camera-roll/prepare-picture';
import { useNavigation } from '../../navigation/use-navigation';
import { CameraRollContext } from './camera-roll-context';
import { usePhotoAccess } from './use-photo-access';

type Props = {
  /** Uses the whole picture without cropping. */
  disableCropper?: boolean;
  /** Gets the path of the selected and cropped picture. */
  onPick: (path: string) => void;
  /** Whether there is a button that opens the list of albums. */
  hasAlbums?: boolean;
  children: ReactNode;
};

/** The state that the gallery and the list of albums share. */
export const CameraRollProvider = ({ disableCropper, hasAlbums, onPick, children }: Props) => {
  const { t } = useTranslation();
  const { isFocused } = useNavigation();
  const { access, version } = usePhotoAccess();
  const [album, selectAlbum] = useState<PhotoAlbum>();
  const galleryRef = useRef<FlatList<Photo>>(null);

  const onSelect = (path: string) =>
    preparePicture(path, { disableCropper }).then(
      (picture) => {
        // Ignores the picture if the screen was left in the meantime.
        if (picture && isFocused()) onPick(picture);
      },
      () => Toast.error({ text: t('validations:picture_unreadable') }),
    );

  const value = { access, version, album, selectAlbum, onSelect, hasAlbums, galleryRef };
  return <CameraRollContext value={value}>{children}</CameraRollContext>;
};
