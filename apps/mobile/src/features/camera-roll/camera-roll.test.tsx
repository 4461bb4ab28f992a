import { photoLibrary } from '@korvane/platform';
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

/** A file tells where it was taken, so that none is handed on as it is. */
jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  redrawImage: async (path: string) => ({ path: `new ${path}` }),
}));

const mockUpload = jest.fn();
/** Pictures of these tests have no content that could be sent. */
jest.mock('@korvane/profile/editing', () => ({
  ...jest.requireActual('@korvane/profile/editing'),
  useUploadProfileBackground:
    ({ onCompleted, onError }: Record<string, () => void>) =>
    (picture: object) =>
      mockUpload(picture).then(onCompleted, onError),
}));

const PHOTOS = Array.from({ length: 80 }, (_, index) => `photo:${index}`);
const ALBUMS = [
  { id: 'few', title: 'Few', count: 1, preview: 'photo:79' },
  { id: 'none', title: 'None', count: 0 },
  { id: 'many', title: 'Many', count: 2, preview: 'photo:70' },
];
const BY_ALBUM: Record<string, string[]> = { few: ['photo:79'], many: ['photo:70', 'photo:71'] };

const play = jest.mocked(photoLibrary);
const getAccess = jest.spyOn(play, 'getAccess');
/** Some album always takes longer to count than anybody waits. */
jest.spyOn(play, 'listAlbums').mockImplementation((onCounted) => {
  ALBUMS.forEach(onCounted);
  return new Promise(() => {});
});
const listPhotos = jest
  .spyOn(play, 'listPhotos')
  .mockImplementation(async ({ album, limit, offset }) =>
    (album ? (BY_ALBUM[album] ?? []) : PHOTOS).slice(offset, offset + limit),
  );
const takePhoto = jest.spyOn(play, 'takePhoto');
let tellOfChange = () => {};
jest.spyOn(play, 'watch').mockImplementation((onChange) => {
  tellOfChange = onChange;
  return () => {};
});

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

test('an album is chosen, and its photo comes back to the screen below', async () => {
  getAccess.mockResolvedValue('all');
  await open();
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
  expect(screen.queryByText(message)).toBeNull();
  expect(listPhotos).toHaveBeenCalledWith({ album: undefined, limit: 35, offset: 0 });

  fireEvent.click(screen.getByText('Albums'));
  const album = await screen.findByText('Many');
  expect(screen.queryByText('None')).toBeNull();
  expect(screen.getAllByTestId('CAMERA_ROLL_ALBUM')[0]?.textContent).toBe('Gallery3');
  expect(album.compareDocumentPosition(screen.getByText('Few'))).toBe(
    Node.DOCUMENT_POSITION_FOLLOWING,
  );
  fireEvent.click(album);
  await waitFor(() => expect(getPhotos()).toHaveLength(2));
  fireEvent.click(getPhotos()[1] as HTMLElement);
  await expectPicture('new photo:71');
});

test('an album that is emptied meanwhile gives way to all photos', async () => {
  getAccess.mockResolvedValue('all');
  await open();
  fireEvent.click(await screen.findByText('Albums'));
  fireEvent.click(await screen.findByText('Few'));
  await waitFor(() => expect(getPhotos()).toHaveLength(1));
  listPhotos.mockResolvedValueOnce([]);
  act(() => tellOfChange());
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
});

test('who shows some photos sees them, and the way to show more', async () => {
  getAccess.mockResolvedValue('partial');
  await open();
  await waitFor(() => expect(getPhotos().length).toBeGreaterThan(2));
  expect(screen.getByText(message)).toBeTruthy();
});

test('who shows none can take a photo, and is told when there is no camera', async () => {
  getAccess.mockRejectedValue(new Error('No photos here'));
  const camera = await open();
  expect(screen.getByText(message)).toBeTruthy();
  expect(getPhotos()).toHaveLength(0);

  const tell = jest.spyOn(Toast, 'error').mockImplementation();
  takePhoto.mockRejectedValueOnce(new Error('No camera')).mockResolvedValueOnce('photo:taken');
  fireEvent.click(camera);
  await waitFor(() => expect(tell).toHaveBeenCalledWith({ text: 'Camera unavailable' }));
  fireEvent.click(camera);
  await expectPicture('new photo:taken');
});

test('where the system has a gallery of its own, the photo comes from there', async () => {
  getAccess.mockResolvedValue('none');
  Object.assign(play, { choosePhoto: async () => 'photo:chosen' });
  await open();
  expect(screen.getByText('Select a photo')).toBeTruthy();
  expect(screen.queryByText(message)).toBeNull();
  fireEvent.click(screen.getByText('Gallery'));
  await expectPicture('new photo:chosen');
  delete play.choosePhoto;
});

test('a photo of the profile gallery is uploaded at once, and a failure shows the gallery again', async () => {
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
  await choose();
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('PROFILE'));
  expect(mockUpload).toHaveBeenCalledTimes(2);
  expect(mockUpload.mock.lastCall).toMatchObject([{ file: { uri: 'new photo:0' } }]);

  // Who leaves earlier stays where they are by then.
  const { promise, resolve } = Promise.withResolvers();
  mockUpload.mockReturnValueOnce(promise);
  act(() => navigationRef.current?.dispatch(StackActions.push('PROFILE')));
  act(() => navigate(PICK_MY_PROFILE_PICTURE, { field: 'background', username: 'demo' }));
  await choose();
  await waitFor(() => expect(mockUpload).toHaveBeenCalledTimes(3));
  act(() => goBack());
  await act(async () => resolve({}));
  expect(navigationRef.current?.getRootState()?.routes).toHaveLength(2);
});

test.each([
  ['a photo', '\xff\xd8 GPS', 'new photo:0'],
  ['a GIF that moves', 'GIF89a X', 'photo:0'],
  ['a GIF with notes', 'GIF89a XX XMP DataXMP GPS', 'new photo:0'],
])('of %s nobody learns where it was made', async (_, content, path) => {
  const file = Uint8Array.from(content, (letter) => letter.charCodeAt(0));
  globalThis.fetch = (async () => ({ arrayBuffer: async () => file.buffer })) as never;
  expect(await preparePicture('photo:0', { disableCropper: true })).toBe(path);
});
