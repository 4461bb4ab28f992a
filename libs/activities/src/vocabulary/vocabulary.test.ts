/** @jest-environment node */
import { getCommentsWithChildren, getValidPreviewImage, isPublic } from '..';

const access = (
  access_type: string,
  source: string,
  activity_type: string,
  is_public: boolean,
) => ({
  access_type,
  source,
  activity_type,
  profile: { is_public },
});

test.each([
  ['a private opinion', access('PRIVATE', 'CUSTOM', 'OPINION', true), false],
  ['a public opinion of a private profile', access('PUBLIC', 'CUSTOM', 'OPINION', false), true],
  ['a private trade', access('PRIVATE', 'SYSTEM', 'BUY_TRANSACTION', true), false],
  [
    'a change in the watchlist of a public profile',
    access('PRIVATE', 'SYSTEM', 'ADD_WATCHLIST', true),
    true,
  ],
  [
    'a change in the watchlist of a private profile',
    access('PUBLIC', 'SYSTEM', 'ADD_WATCHLIST', false),
    false,
  ],
  ['nothing', undefined, false],
])('%s is public: %3$p', (_, activity, expected) => {
  expect(isPublic(activity)).toBe(expected);
});

const image = (width?: number, height?: number) => ({ width, height });

test.each([
  ['shows the highest', [image(300, 200), image(200, 400), image(900, 400)], 1],
  ['shows one that is just large enough', [image(150, 150)], 0],
  ['shows none that is too low', [image(2000, 149)], undefined],
  ['shows none without a size', [image()], undefined],
])('for the pictures of a page, %s', (_, images, place) => {
  expect(getValidPreviewImage(images)).toBe(place === undefined ? null : images[place]);
});

test('groups a flat list into threads, without replies to unknown comments', () => {
  const list = [
    { id: 1 },
    { id: 2, parent: 1 },
    { id: 3, parent: 2 },
    { id: 4, parent: 9 },
    { id: 5, parent: null },
  ];
  const threads = getCommentsWithChildren(list);
  expect(threads.map(({ children, id }) => [id, children.map((child) => child.id)])).toEqual([
    [1, [2, 3]],
    [5, []],
  ]);
});
