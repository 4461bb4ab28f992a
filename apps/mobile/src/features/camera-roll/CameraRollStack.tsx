/*
 * Combines the gallery and the album list into one stack and returns the prepared picture to the
 * screen that opened it. The provider surrounds both screens, so they share the chosen album and
 * the reference to the gallery's list.
 */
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
import { CameraRollProvider } from './CameraRollProvider';
import { GalleryScreen } from './GalleryScreen';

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

/** Lets the user select a picture, and passes it to the previous screen as a parameter. */
export const CameraRollStack = makeStack(function CameraRoll({ route: { params = {} } }: Props) {
  const { goBack } = useNavigation();
  // Going back must come first, because `setParams` on the navigation ref applies to the focused
  // route. In the other order, the picture would go to this stack's own screen. With `field` set
  // to `avatar`, the previous screen gets `{ avatar: picture }`.
  const handOver = (picture: string) => {
    goBack();
    navigationRef.current?.setParams({ [params.field ?? DEFAULT_FIELD]: picture });
  };
  return (
    <CameraRollProvider disableCropper={params.disableCropper} hasAlbums onPick={handOver}>
      <NativeStack screens={useScreensTranslatedTitle(SCREENS)} />
    </CameraRollProvider>
  );
});
