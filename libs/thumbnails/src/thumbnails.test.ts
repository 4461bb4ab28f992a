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
])('%s use the shared configurations', (_, fragment, fragmentName) => {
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

test('returns thumbnails by purpose or size, and the last one of several equal ones', () => {
  const feed = thumbnail('feed.jpg', 1280, 960, 'feed');
  const newer = thumbnail('new.jpg', 1400, 350);
  expect(getThumbnailsObject([thumbnail('old.jpg', 1400, 350), feed, newer])).toEqual({
    feed,
    '350x1400': newer,
  });
});

test('a missing size of a post’s picture has no address', () => {
  const sizes = getActivityThumbnails([thumbnail('feed.jpg', 1280, 960, 'feed')]);
  expect(getActivitySmallThumbnail(sizes)).toBe('feed.jpg');
  expect(getActivityBigThumbnail(sizes)).toBe('');
});

test('a missing profile picture has no address', () => {
  const avatar = { small: getThumbnail([]), big: null };
  expect(avatar.small).toBeNull();
  expect(getProfileSmallAvatar({ avatar })).toBe('');
  expect(getProfileSmallAvatar(null)).toBe('');
});
