import type { PhotoAlbum } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { preparePicture } from '../../components/camera-roll/prepare-picture';
import { DEFAULT_FIELD } from '../../components/camera-roll/use-camera-roll-params-listener';
import type { CameraRollParams } from '../../components/camera-roll/use-navigate-to-camera-roll';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { NATIVE_MODAL_SCREEN_OPTIONS } from '../../navigation/screen-options';
import { navigationRef } from '../../navigation/service';
import { useNavigation } from '../../navigation/use-navigation';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { AlbumsScreen } from './AlbumsScreen';
import { CameraRollContext } from './camera-roll-context';
import { GalleryScreen } from './GalleryScreen';
import { usePhotoAccess } from './use-photo-access';

const { GALLERY, ALBUMS } = ROUTE.CAMERA_ROLL;

const SCREENS: ScreenDescription[] = [
  { name: GALLERY, component: GalleryScreen },
  {
    name: ALBUMS,
    component: AlbumsScreen,
    i18nTitleKey: 'camera_roll:albums',
    options: NATIVE_MODAL_SCREEN_OPTIONS,
  },
];

type Props = { route: { params?: CameraRollParams } };

/** Lets somebody choose one picture, and hands it to the screen below. */
export const CameraRollStack = makeStack(function CameraRoll({ route: { params = {} } }: Props) {
  const { t } = useTranslation();
  const { goBack, isFocused } = useNavigation();
  const { access, version } = usePhotoAccess();
  const [album, selectAlbum] = useState<PhotoAlbum>();
  const galleryRef = useRef<FlatList<string>>(null);

  const onSelect = (path: string) =>
    preparePicture(path, params).then(
      (picture) => {
        // Whoever has left meanwhile doesn't want it any more.
        if (!picture || !isFocused()) return;
        goBack();
        navigationRef.current?.setParams({ [params.field ?? DEFAULT_FIELD]: picture });
      },
      () => Toast.error({ text: t('validations:picture_unreadable') }),
    );

  return (
    <CameraRollContext value={{ access, version, album, selectAlbum, onSelect, galleryRef }}>
      <NativeStack screens={useScreensTranslatedTitle(SCREENS)} />
    </CameraRollContext>
  );
});
