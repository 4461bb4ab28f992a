/** @jest-environment node */
import { gql, QueryClientCache } from '@korvane/query';
import {
  AVATAR_CACHED_THUMBNAILS,
  AVATAR_THUMBNAILS_CACHED_PROPERTY_NAME,
  BACKGROUND_CACHED_THUMBNAILS,
  BACKGROUND_THUMBNAILS_CACHED_PROPERTY_NAME,
  BASE_PROFILE_THUMBNAILS,
  getActivityBigThumbnail,
  getActivitySmallThumbnail,
  getActivityThumbnails,
  getProfileSmallAvatar,
  getThumbnail,
  getThumbnailsObject,
} from '.';

const thumbnail = (url: string, width: number, height: number, _note?: string) => ({
  url,
  width,
  height,
  config: { width, height, _note },
});

const WRITTEN_OUT = gql`
  fragment WrittenOut on Profile {
    ${AVATAR_CACHED_THUMBNAILS} { url }
    ${BACKGROUND_CACHED_THUMBNAILS} { url }
  }
`;

test.each([
  ['the fragments', BASE_PROFILE_THUMBNAILS, 'BaseProfileThumbnails'],
  ['the texts of the fields', WRITTEN_OUT, 'WrittenOut'],
])('%s ask for what is read with the shared configurations', (_, fragment, fragmentName) => {
  const cache = new QueryClientCache();
  const data = {
    __typename: 'Profile',
    thumbnail: null,
    avatarThumbnails: [],
    backgroundThumbnails: [],
  };
  cache.writeFragment({ id: 'Profile:1', fragment, fragmentName, data });
  expect(cache.extract()['Profile:1']).toMatchObject({
    [AVATAR_THUMBNAILS_CACHED_PROPERTY_NAME]: [],
    [BACKGROUND_THUMBNAILS_CACHED_PROPERTY_NAME]: [],
  });
});

test('thumbnails are found by their note, else by height and width, the last one first', () => {
  const feed = thumbnail('feed.jpg', 1280, 960, 'feed');
  const newer = thumbnail('new.jpg', 1400, 350);
  expect(getThumbnailsObject([thumbnail('old.jpg', 1400, 350), feed, newer])).toEqual({
    feed,
    '350x1400': newer,
  });
});

test('a post shows what there is of its picture', () => {
  const sizes = getActivityThumbnails([thumbnail('feed.jpg', 1280, 960, 'feed')]);
  expect(getActivitySmallThumbnail(sizes)).toBe('feed.jpg');
  expect(getActivityBigThumbnail(sizes)).toBe('');
});

test('a picture that isn’t there has no address', () => {
  const avatar = { small: getThumbnail([]), big: null };
  expect(avatar.small).toBeNull();
  expect(getProfileSmallAvatar({ avatar })).toBe('');
  expect(getProfileSmallAvatar(null)).toBe('');
});
