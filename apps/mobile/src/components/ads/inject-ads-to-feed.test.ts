import { adTrackers, clearAdTrackers, getAdsOffset } from './ad-trackers';
import { injectAdsToFeed } from './inject-ads-to-feed';

beforeEach(clearAdTrackers);

/** Lower-case letters are posts, capitals are advertisements. */
test.each([
  ['abcdefghij', 'XY', 0, 'aXbcdeYfghij'],
  ['klmnopqrst', 'XY', 12, 'kXlmnopqYrst'],
  ['abcdefghij', 'XYZ', 0, 'aXbcdeYfghij'],
  ['abcdefghij', 'X', 0, 'aXbcdefghij'],
  ['abXdefghij', 'XY', 0, 'abXdefYghij'],
  ['a', 'XY', 0, 'aX'],
  ['a', 'XY', 24, 'aX'],
  ['a', '', 0, 'a'],
  ['', 'XY', 0, ''],
])('%s with %s after %i entries', (feed, ads, offset, expected) => {
  const list = injectAdsToFeed({ feed: [...feed], ads: [...ads], offset });
  expect(list.join('')).toBe(expected);
  expect(getAdsOffset()).toBe(
    expected.replace(/[^XYZ]/g, '').length - (feed.includes('X') ? 1 : 0),
  );
});

test('advertisements that were seen no longer count for the offset', () => {
  injectAdsToFeed({ feed: [...'abcdefghijklmno'], ads: [...'XYZ'], offset: 0 });
  adTrackers.viewed.set('X');
  adTrackers.viewed.set('X');
  expect(getAdsOffset()).toBe(2);
});
