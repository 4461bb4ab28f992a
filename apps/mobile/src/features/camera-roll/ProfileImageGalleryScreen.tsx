/*
 * Wraps the gallery in a camera roll provider whose onPick starts the upload of a profile picture.
 * A loader takes the gallery's place during the upload, and success leads back to the previous
 * screen.
 */
import { useUploadProfileImage } from '../../components/people/use-upload-profile-image';
import { UserProfileImageField } from '../../components/people/user-profile-image-field';
import { Loader } from '../../controls/Loader';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { CameraRollProvider } from './CameraRollProvider';
import { GalleryScreen } from './GalleryScreen';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.PROFILE.PICK_MY_PROFILE_PICTURE]: Params;
  }
}

type Params = {
  field: UserProfileImageField;
  /** The username that the API knows. */
  username: string;
};

/** Selects a photo, and uploads it as a picture of the profile at once. */
export const ProfileImageGalleryScreen = makeScreen(
  function ProfileImageGallery({ field, username }: Params) {
    const { goBack, ifStillHere } = useNavigation();
    // The upload may end after the user has left. Going back then would close a screen that has
    // nothing to do with it.
    const onCompleted = ifStillHere(goBack);
    const { upload, isLoading } = useUploadProfileImage({ field, username, onCompleted });
    // This unmounts the provider with the gallery, so their state starts anew if a failed upload
    // brings them back.
    if (isLoading) {
      return (
        <Page style={CENTERED}>
          <Loader />
        </Page>
      );
    }
    // A background skips the cropper, while other fields keep it.
    return (
      <CameraRollProvider
        disableCropper={field === UserProfileImageField.BACKGROUND}
        onPick={upload}
      >
        <GalleryScreen />
      </CameraRollProvider>
    );
  },
  { safeAreaProps: { skip: true } },
);

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;
