/*
 * Draws the photo grid according to the access level that the camera roll context holds. While the
 * access is undefined, neither the request for access nor a grid appears. With 'none' the grid
 * gets an empty list, which leaves the cells of the camera and, if there is one, of the system's
 * gallery. With full or partial access, the photos come from useGallery, and the header shows the
 * album if the context has albums.
 */
import { IS_IOS, photoLibrary } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { Page } from '../../controls/Page';
import { SmartlookSensitive } from '../../controls/SmartlookSensitive';
import { HeaderTextButton } from '../../navigation/HeaderTextButton';
import { HeaderRight, HeaderTitle, HeaderTitleTranslated } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { AccessRequest } from './AccessRequest';
import { useCameraRollContext } from './camera-roll-context';
import { Gallery } from './Gallery';
import { useGallery } from './use-gallery';

/** Each system has its own name for all photos. */
export const ALL_PHOTOS = IS_IOS ? 'camera_roll:recents' : 'camera_roll:gallery';

/** The photos that the application may access, and the camera. */
export const GalleryScreen = makeScreen(function GalleryScreen() {
  const { access } = useCameraRollContext();
  // The platform offers choosePhoto as an optional method, so its presence decides. The user then
  // picks in the system's own gallery, and a limited access needs no explanation here.
  const hasSystemGallery = Boolean(photoLibrary.choosePhoto);
  return (
    <Page hasNavigation>
      <SmartlookSensitive flex>
        {hasSystemGallery && <HeaderTitleTranslated i18nKey="onboarding:select_photo_title" />}
        {access && access !== 'all' && !hasSystemGallery && <AccessRequest />}
        {access === 'none' && <Gallery photos={[]} />}
        {(access === 'all' || access === 'partial') && <Photos />}
      </SmartlookSensitive>
    </Page>
  );
});

/**
 * Separate from the screen because useGallery starts to read photos when it mounts, which must
 * wait until there is access.
 */
const Photos = () => {
  const { hasAlbums } = useCameraRollContext();
  const { photos, onEndReached } = useGallery();
  return (
    <>
      {hasAlbums && <AlbumHeader />}
      <Gallery onEndReached={onEndReached} photos={photos} />
    </>
  );
};

/** Shows the name of the album in the header, with a link to the list of albums. */
const AlbumHeader = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // No album means that all photos are shown, so the title falls back to ALL_PHOTOS.
  const { album } = useCameraRollContext();
  return (
    <>
      <HeaderTitle title={album?.title ?? t(ALL_PHOTOS)} />
      <HeaderRight>
        <HeaderTextButton
          onPress={() => navigate(ROUTE.CAMERA_ROLL.ALBUMS)}
          testID="CAMERA_ROLL_ALBUMS"
        >
          <Typography.Headline color="link" size="small">
            {t('camera_roll:albums')}
          </Typography.Headline>
        </HeaderTextButton>
      </HeaderRight>
    </>
  );
};
