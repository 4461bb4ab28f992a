/*
 * Tests the camera roll from the tap on a photo to the picture that the requesting screen receives
 * or the upload gets. The photo library is replaced by spies over 80 photos and three albums,
 * while navigation and screens are rendered for real. Spies and their answers are shared by the
 * tests, so a test sets the access it needs before it opens the gallery. Changes to the library
 * are simulated by calling notifyChange.
 */
import { type Photo, photoLibrary } from '@korvane/platform';
import { Toast } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { preparePicture } from '../../components/camera-roll/prepare-picture';
import { useCameraRollParamsListener } from '../../components/camera-roll/use-camera-roll-params-listener';
import { ROUTE } from '../../navigation/route';
import { goBack, navigate, navigationRef } from '../../navigation/service';
import { Screens, Providers as wrapper } from '../../testing/application';
import { CameraRollStack } from './CameraRollStack';
import { ProfileImageGalleryScreen } from './ProfileImageGalleryScreen';

/**
 * Photos are drawn again before they are uploaded, because their files may contain the place where
 * they were taken.
 */
jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  // The prefix makes it visible in a result whether a picture was redrawn: 'photo:71' becomes 'new
  // photo:71'.
  redrawImage: async (path: string) => ({ path: `new ${path}` }),
}));

/**
 * Jest moves the mock factories above this line and accepts outer variables in them if their names
 * begin with "mock". A test must queue a promise for an upload, because a bare jest.fn() returns
 * undefined, which has no then.
 */
const mockUpload = jest.fn();
/** The test's pictures have no contents that could be uploaded. */
jest.mock('@korvane/profile/editing', () => ({
  ...jest.requireActual('@korvane/profile/editing'),
  // Keeps the contract of a mutation: a resolved promise calls onCompleted, a rejected one
  // onError.
  useUploadProfileBackground:
    ({ onCompleted, onError }: Record<string, () => void>) =>
    (picture: object) =>
      mockUpload(picture).then(onCompleted, onError),
}));

const PHOTOS = Array.from({ length: 80 }, (_, index) => ({ uri: `photo:${index}` }));
const ALBUMS = [
  { id: 'few', title: 'Few', count: 1, preview: 'photo:79' },
  { id: 'none', title: 'None', count: 0 },
  { id: 'many', title: 'Many', count: 2, preview: 'photo:70' },
];
/**
 * 'few' holds photo:79, and 'many' holds photo:70 and photo:71. The empty album has no entry, so
 * listPhotos falls back to an empty list for it.
 */
const BY_ALBUM: Record<string, Photo[]> = { few: PHOTOS.slice(79), many: PHOTOS.slice(70, 72) };

const play = jest.mocked(photoLibrary);
const getAccess = jest.spyOn(play, 'getAccess');
/** The promise never resolves, as if the device needed very long to count its photos. */
jest.spyOn(play, 'listAlbums').mockImplementation((onCounted) => {
  ALBUMS.forEach(onCounted);
  return new Promise(() => {});
});
/**
 * Pages like the real library. With a limit of 35, the offsets 0 and 35 give full pages, and
 * offset 70 gives the last 10 photos, which tells useGallery that there is no next page.
 */
const listPhotos = jest
  .spyOn(play, 'listPhotos')
  .mockImplementation(async ({ album, limit, offset }) =>
    (album ? (BY_ALBUM[album] ?? []) : PHOTOS).slice(offset, offset + limit),
  );
const takePhoto = jest.spyOn(play, 'takePhoto');
/**
 * Holds the latest callback given to watch, so that a test can announce a change of the photos.
 */
let notifyChange = () => {};
const watch = jest.spyOn(play, 'watch').mockImplementation((onChange) => {
  notifyChange = onChange;
  return () => {};
});

/**
 * Stands for the screen that requests a picture. Its text changes from 'none' to the returned
 * address. The field must equal the one that open passes to the camera roll.
 */
const Profile = () => {
  const [picture, setPicture] = useState('none');
  useCameraRollParamsListener({ field: 'background', onGetUri: setPicture });
  return <Text testID="PICTURE">{picture}</Text>;
};

const open = async () => {
  render(
    <Screens
      screens={[
        { name: 'PROFILE', component: Profile },
        { name: ROUTE.CAMERA_ROLL.stack, component: CameraRollStack },
      ]}
    />,
    { wrapper },
  );
  act(() => navigate(ROUTE.CAMERA_ROLL.stack, { disableCropper: true, field: 'background' }));
  return screen.findByTestId('CAMERA_ROLL_CAMERA');
};

const expectPicture = (picture: string) =>
  waitFor(() => expect(screen.getByTestId('PICTURE').textContent).toBe(picture));
const getPhotos = () => screen.queryAllByTestId('CAMERA_ROLL_PHOTO');
const message = 'Open settings to manage access to photos.';

test('a photo from the selected album is returned to the previous screen', async () => {
  getAccess.mockResolvedValue('all');
  await open();
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
  expect(screen.queryByText(message)).toBeNull();
  // No album is selected yet, so the first page is read from all photos.
  expect(listPhotos).toHaveBeenCalledWith({ album: undefined, limit: 35, offset: 0 });

  fireEvent.click(screen.getByText('Albums'));
  const album = await screen.findByText('Many');
  expect(screen.queryByText('None')).toBeNull();
  // All photos come first in the list. Their number matches the sum of the albums' counts, 1 + 0 +
  // 2.
  expect(screen.getAllByTestId('CAMERA_ROLL_ALBUM')[0]?.textContent).toBe('Gallery3');
  // 'Many' has to stand before 'Few', although the library reports 'Few' first.
  expect(album.compareDocumentPosition(screen.getByText('Few'))).toBe(
    Node.DOCUMENT_POSITION_FOLLOWING,
  );
  fireEvent.click(album);
  await waitFor(() => expect(getPhotos()).toHaveLength(2));
  // The second photo of the album is photo:71, and it is returned redrawn.
  fireEvent.click(getPhotos()[1] as HTMLElement);
  await expectPicture('new photo:71');
});

test('all photos are shown after the selected album was emptied', async () => {
  getAccess.mockResolvedValue('all');
  await open();
  fireEvent.click(await screen.findByText('Albums'));
  fireEvent.click(await screen.findByText('Few'));
  await waitFor(() => expect(getPhotos()).toHaveLength(1));
  // The next read of 'Few' finds nothing at offset 0, so useGallery deselects the album. The read
  // after that uses the lasting mock again and gets all photos.
  listPhotos.mockResolvedValueOnce([]);
  act(() => notifyChange());
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
});

test('with access to some photos, shows them and a link to the settings', async () => {
  getAccess.mockResolvedValue('partial');
  await open();
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
  expect(screen.getByText(message)).toBeTruthy();
});

test('without access to photos, the camera can be used, and shows an error if there is none', async () => {
  // A failed check counts as no access.
  getAccess.mockRejectedValue(new Error('No photos here'));
  // Tests with access have called watch before, and their calls would break the expectation below.
  watch.mockClear();
  const camera = await open();
  expect(screen.getByText(message)).toBeTruthy();
  expect(getPhotos()).toHaveLength(0);
  // Older versions of Android would end the application when a photo is added.
  expect(watch).not.toHaveBeenCalled();

  // The silent mock returns undefined, so the gallery has no path to select after the failure.
  const tell = jest.spyOn(Toast, 'error').mockImplementation();
  // The second tap also proves that the cells are enabled again after an error.
  takePhoto.mockRejectedValueOnce(new Error('No camera')).mockResolvedValueOnce('photo:taken');
  fireEvent.click(camera);
  await waitFor(() => expect(tell).toHaveBeenCalledWith({ text: 'Camera unavailable' }));
  fireEvent.click(camera);
  await expectPicture('new photo:taken');
});

test('with a gallery of the system, the photo is selected there', async () => {
  getAccess.mockResolvedValue('none');
  // The method is optional, so it is assigned instead of spied on. Its mere presence adds the
  // second cell and hides the message about access.
  Object.assign(play, { choosePhoto: async () => 'photo:chosen' });
  await open();
  expect(screen.getByText('Select a photo')).toBeTruthy();
  expect(screen.queryByText(message)).toBeNull();
  fireEvent.click(screen.getByText('Gallery'));
  await expectPicture('new photo:chosen');
  // Otherwise later tests would get the system's gallery as well.
  delete play.choosePhoto;
});

test('the profile gallery uploads the selected photo at once, and returns after a failure', async () => {
  mockUpload.mockRejectedValueOnce(new Error('No network')).mockResolvedValueOnce({});
  const tell = jest.spyOn(Toast, 'error').mockImplementation();
  getAccess.mockResolvedValue('all');
  const { PICK_MY_PROFILE_PICTURE } = ROUTE.SHARED_ROUTES.PROFILE;
  render(
    <Screens
      screens={[
        { name: 'PROFILE', component: Profile },
        { name: PICK_MY_PROFILE_PICTURE, component: ProfileImageGalleryScreen },
      ]}
    />,
    { wrapper },
  );
  act(() => navigate(PICK_MY_PROFILE_PICTURE, { field: 'background', username: 'demo' }));
  const choose = async () =>
    fireEvent.click((await screen.findAllByTestId('CAMERA_ROLL_PHOTO'))[0] as HTMLElement);
  await choose();
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  // The failure has brought the gallery back, so another photo can be chosen without opening the
  // screen again.
  await choose();
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('PROFILE'));
  expect(mockUpload).toHaveBeenCalledTimes(2);
  expect(mockUpload.mock.lastCall).toMatchObject([{ file: { uri: 'new photo:0' } }]);

  // A user who leaves before the upload ends stays on the screen that is open then.
  const { promise, resolve } = Promise.withResolvers();
  // Stays pending until resolve is called, which leaves time to go back during the upload.
  mockUpload.mockReturnValueOnce(promise);
  act(() => navigationRef.current?.dispatch(StackActions.push('PROFILE')));
  act(() => navigate(PICK_MY_PROFILE_PICTURE, { field: 'background', username: 'demo' }));
  await choose();
  await waitFor(() => expect(mockUpload).toHaveBeenCalledTimes(3));
  act(() => goBack());
  await act(async () => resolve({}));
  // The stack grew from one route to three and shrank to two by goBack. If the finished upload
  // went back too, one route would remain.
  expect(navigationRef.current?.getRootState()?.routes).toHaveLength(2);
});

// An unchanged path means that the file wasn't redrawn, which is expected just for the GIF without
// metadata.
test.each([
  ['a photo', '\xff\xd8 GPS', 'new photo:0'],
  ['an animated GIF', 'GIF89a X', 'photo:0'],
  ['a GIF with metadata', 'GIF89a XX XMP DataXMP GPS', 'new photo:0'],
])('removes the location from %s', async (_, content, path) => {
  // Turns each character into one byte, which works because the codes in these texts don't exceed
  // 255.
  const file = Uint8Array.from(content, (letter) => letter.charCodeAt(0));
  globalThis.fetch = (async () => ({ arrayBuffer: async () => file.buffer })) as never;
  expect(await preparePicture('photo:0', { disableCropper: true })).toBe(path);
});
