import {
  AsyncArray,
  BrokerSlug,
  clearNullishFields,
  combineFilters,
  createEnumTypeguard,
  getFormError,
  getPaginatedList,
  getYoutubeVideoId,
  interpolate,
  inverseErrorFunction,
  isEmailAddress,
  isIncludeString,
  nullishItemListToItemList,
  ReturnState,
  SessionStorage,
  stripHTML,
} from '.';

test('only the values of an enumeration pass its guard', () => {
  const isReturnState = createEnumTypeguard(ReturnState);
  expect(['negative', 'NEGATIVE', 'Negative', undefined, 0].filter(isReturnState)).toEqual([
    'negative',
  ]);
  // A numeric enumeration also leads from its numbers to its names.
  const isNumeric = createEnumTypeguard({ 0: 'FIRST', FIRST: 0 });
  expect([0, 'FIRST', '0'].filter(isNumeric)).toEqual([0]);
});

test('an e-mail address has a complete domain, in letters of any language', () => {
  const addresses = [
    'Ada.Brun+news@Example.COM',
    'info@bäckerei-müller.de',
    'ada@mail.example.co.uk',
  ];
  const others = [
    'ada',
    'ada@example',
    'ada@-example.com',
    'ada@example..com',
    'ada brun@example.com',
  ];
  expect([...others, ...addresses].filter(isEmailAddress)).toEqual(addresses);
});

test('no two brokers share a slug', () => {
  expect(new Set(Object.values(BrokerSlug)).size).toBe(173);
});

test('nullish goes, and every other value stays', () => {
  expect(clearNullishFields({ a: 0, b: '', c: false, d: null, e: undefined })).toEqual({
    a: 0,
    b: '',
    c: false,
  });
  expect(nullishItemListToItemList([null, 0, undefined, 2])).toEqual([0, 2]);
  expect(nullishItemListToItemList(null, [])).toEqual([]);
});

test('a page replaces what was stored from its offset on', () => {
  expect(getPaginatedList(['c'], ['a', 'b', 'x', 'y'], 2)).toEqual(['a', 'b', 'c']);
  expect(getPaginatedList(['n'], ['a', 'b'], 0)).toEqual(['n']);
});

test('a filter whose condition fails keeps nobody out', () => {
  const isEven = (n: number) => n % 2 === 0;
  const isLarge = (n: number) => n > 2;
  expect(
    combineFilters(
      [1, 2, 3, 4],
      [
        [true, isEven],
        [false, isLarge],
      ],
    ),
  ).toEqual([2, 4]);
});

test('steps of a list wait for each other, and a failure ends them', async () => {
  const taken: number[] = [];
  // One number is an item, not a length.
  await new AsyncArray(3).asyncForEach((item) => taken.push(item));
  const failing = new AsyncArray(1, 2, 3).asyncForEach(async (item, index) => {
    await null;
    if (index === 1) throw new Error('no');
    taken.push(item);
  });
  await expect(failing).rejects.toThrow('no');
  expect(taken).toEqual([3, 1]);
});

test('subscribers hear of their own key, until they leave', () => {
  const heard = jest.fn();
  SessionStorage.subscribe('banner', heard);
  SessionStorage.setItem('banner', 'hidden');
  SessionStorage.setItem('other', 'x');
  SessionStorage.unsubscribe('banner', heard);
  SessionStorage.setItem('banner', 'shown');
  expect(heard.mock.calls).toEqual([['hidden']]);
  expect([SessionStorage.getItem('banner'), SessionStorage.getItem('never')]).toEqual([
    'shown',
    null,
  ]);
});

test('a field complains once it has been visited', () => {
  const errors = { mail: 'validations:required' };
  expect(getFormError('mail', errors)).toBe('validations:required');
  expect(getFormError('mail', errors, {})).toBeUndefined();
  expect(getFormError('mail', errors, { mail: true })).toBe('validations:required');
});

test.each([
  ['https://www.youtube.com/watch?t=3&v=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXcQ?si=x', 'dQw4w9WgXcQ'],
  ['https://m.youtube.com/shorts/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/embed/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/@channel', undefined],
  ['https://example.com/watch?v=dQw4w9WgXcQ', undefined],
  ['no link', undefined],
])('%s shows the video %p', (link, id) => {
  expect(getYoutubeVideoId(link)).toBe(id);
});

test('markup goes, comparisons stay', () => {
  expect(stripHTML('<p class="a">up &amp; <b>away</b></p><br/>')).toBe('up &amp; away');
  expect(stripHTML('1 < 2 and 3 > 2')).toBe('1 < 2 and 3 > 2');
  expect(stripHTML('<<b>script>x')).toBe('x');
});

test('searching ignores the case, and an absent text holds nothing', () => {
  expect(isIncludeString('US Dollar', 'dollar')).toBe(true);
  expect(isIncludeString(undefined, '')).toBe(false);
});

test('a range without width has a middle', () => {
  expect(interpolate(15, [10, 20], [0, 100])).toBe(50);
  expect(interpolate(5, [5, 5], [20, 80])).toBe(50);
});

test.each([
  [0.8, 0.9061938024368232],
  [-0.8, -0.9061938024368232],
  [0.99, 1.8213863677184496],
  [0, 0],
  [1, Number.POSITIVE_INFINITY],
])('the error function reaches %d at %d', (y, x) => {
  expect(inverseErrorFunction(y)).toBeCloseTo(x, 14);
});
