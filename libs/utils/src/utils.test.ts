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

test('createEnumTypeguard accepts only the values of an enumeration', () => {
  const isReturnState = createEnumTypeguard(ReturnState);
  expect(['negative', 'NEGATIVE', 'Negative', undefined, 0].filter(isReturnState)).toEqual([
    'negative',
  ]);
  // A numeric enumeration also has a key for each of its numbers.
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

test('removes null and undefined, but no other values', () => {
  expect(clearNullishFields({ a: 0, b: '', c: false, d: null, e: undefined })).toEqual({
    a: 0,
    b: '',
    c: false,
  });
  expect(nullishItemListToItemList([null, 0, undefined, 2])).toEqual([0, 2]);
  expect(nullishItemListToItemList(null, [])).toEqual([]);
});

test('a page replaces the stored items from its offset on', () => {
  expect(getPaginatedList(['c'], ['a', 'b', 'x', 'y'], 2)).toEqual(['a', 'b', 'c']);
  expect(getPaginatedList(['n'], ['a', 'b'], 0)).toEqual(['n']);
});

test('combineFilters ignores filters whose condition is false', () => {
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

test('asyncForEach waits for each step, and stops after a failed one', async () => {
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

test('SessionStorage notifies the subscribers of a key until they unsubscribe', () => {
  const onChange = jest.fn();
  SessionStorage.subscribe('banner', onChange);
  SessionStorage.setItem('banner', 'hidden');
  SessionStorage.setItem('other', 'x');
  SessionStorage.unsubscribe('banner', onChange);
  SessionStorage.setItem('banner', 'shown');
  expect(onChange.mock.calls).toEqual([['hidden']]);
  expect([SessionStorage.getItem('banner'), SessionStorage.getItem('never')]).toEqual([
    'shown',
    null,
  ]);
});

test('getFormError returns the error of a field after it was touched', () => {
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
])('the id of the video in %s is %p', (link, id) => {
  expect(getYoutubeVideoId(link)).toBe(id);
});

test('stripHTML removes tags, but no comparisons', () => {
  expect(stripHTML('<p class="a">up &amp; <b>away</b></p><br/>')).toBe('up &amp; away');
  expect(stripHTML('1 < 2 and 3 > 2')).toBe('1 < 2 and 3 > 2');
  expect(stripHTML('<<b>script>x')).toBe('x');
});

test('isIncludeString ignores the case, and finds nothing in a missing text', () => {
  expect(isIncludeString('US Dollar', 'dollar')).toBe(true);
  expect(isIncludeString(undefined, '')).toBe(false);
});

test('interpolate returns the middle for an empty range', () => {
  expect(interpolate(15, [10, 20], [0, 100])).toBe(50);
  expect(interpolate(5, [5, 5], [20, 80])).toBe(50);
});

test.each([
  [0.8, 0.9061938024368232],
  [-0.8, -0.9061938024368232],
  [0.99, 1.8213863677184496],
  [0, 0],
  [1, Number.POSITIVE_INFINITY],
])('the inverse error function of %d is %d', (y, x) => {
  expect(inverseErrorFunction(y)).toBeCloseTo(x, 14);
});
