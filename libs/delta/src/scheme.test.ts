/*
 * Checks how mentions move between three forms of a text: tags in the stored text, bracketed pairs
 * in a field, and names with a trigger on the screen. Stored samples are converted to a field and
 * back, so both directions must agree. Further tests read single schemes from the editor, choose
 * the address of a link, and split a whole text into the operations of a delta.
 */
import { parseDeltaFromApi } from './api-text';
import { getMentionBlotAttributes } from './editor';
import { getLinkAddress } from './link-address';
import { linkMatcher } from './links';
import { getIsHashtagValid, MentionType } from './mentions';
import {
  getMentionInputSchemeString,
  getMentionObjDataFromScheme,
  parseTextFromApi,
  parseTextFromApiWithMentions,
  parseTextToApi,
  replaceMention,
} from './scheme';

// A row without `read` expects the same text on the screen as in the field. `<profile:>` has no
// name and `<profile picture>` has no colon, so `API_TAG` skips both. It does match `<PROFILE:a>`,
// because it ignores case, but `isMentionType` rejects that type and the tag is returned
// unchanged.
it.each([
  {
    api: 'Hi <profile:investor42> look at <security:ABC:XY0123456789>',
    input: 'Hi @[investor42](investor42) look at $[ABC:XY0123456789](ABC:XY0123456789)',
    read: 'Hi @investor42 look at $ABC',
  },
  { api: '<hashtag:economy> #x', input: '#[economy](economy) #x', read: '#economy #x' },
  { api: '<security::XY0>', input: '$[:XY0](:XY0)', read: '$XY0' },
  { api: '<security:A (B):XY0>', input: '$[A (B):XY0](A (B):XY0)', read: '$A (B)' },
  { api: '<search:word> <profile picture>', input: '<search:word> <profile picture>' },
  { api: 'five <profile:> six', input: 'five <profile:> six' },
  { api: 'limit <100€>, 1<2>0', input: 'limit <100€>, 1<2>0' },
  { api: '<https://a.com/profile> <PROFILE:a>', input: '<https://a.com/profile> <PROFILE:a>' },
  { api: '', input: '' },
])(
  '"$api" becomes "$input" in a field and "$read" on the screen',
  ({ api, input, read = input }) => {
    expect(parseTextFromApi(api)).toBe(input);
    expect(parseTextFromApiWithMentions(api)).toBe(read);
    if (!api.includes('search')) expect(parseTextToApi(input)).toBe(api);
  },
);

it('replaces the tags in a stored text, except those with a dot in their name', () => {
  // A tag is split at `:` and `|`, and the first field that isn't empty becomes the name.
  // `<security::XY0>` gives `security`, an empty text and `XY0`, hence `$XY0`.
  expect(replaceMention('<security:ABC|XY0> <security::XY0> <PROFILE:a.b> <hashtag:c>')).toBe(
    '$ABC $XY0 <PROFILE:a.b> #c',
  );
  expect(replaceMention('<profile:a>', (type, [name], tag) => `${type} ${name} ${tag}`)).toBe(
    'profile a <profile:a>',
  );
});

it.each([
  [MentionType.PROFILE, 'investor42', { mention: '@', props: { username: 'investor42' } }],
  [MentionType.HASHTAG, 'économie', { mention: '#', props: { name: 'économie' } }],
  [MentionType.SECURITY, 'ABC:XY0', { mention: '$', props: { ticker: 'ABC', symbol: 'XY0' } }],
  [MentionType.SECURITY, ':XY0', { mention: '$', props: { ticker: '', symbol: 'XY0' } }],
])('reads the scheme of a %s mention from the editor', (type, value, data) => {
  const { scheme } = getMentionBlotAttributes({ type, value });
  // An empty ticker has to keep its place in the scheme, or `XY0` would be read as the ticker.
  expect(getMentionObjDataFromScheme(scheme)).toEqual({ type, ...data });
  expect(getMentionInputSchemeString(type, value)).toBe(`${data.mention}[${value}](${value})`);
});

it('reads the scheme of a search, and recognises an unknown type', () => {
  expect(getMentionObjDataFromScheme('<search:gold>')).toEqual({
    type: 'search',
    mention: '',
    props: { search: 'gold' },
  });
  // Plain objects inherit a `constructor` property, so looking up this type by key without a
  // further check would find a value.
  expect(getMentionObjDataFromScheme('<constructor:x>')).toMatchObject({
    type: 'Unknown',
    mention: '',
  });
});

// URL parsers drop control characters at the start and line breaks inside, so the row with
// `java\nscript` is still a script address. What stands before `@` is user information, and the
// real host comes after it. One row has a password but no user name, so a test of the user name
// alone would miss it.
it.each([
  ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
  ['www.example.com', 'https://www.example.com/'],
  ['mailto:me@example.com', 'mailto:me@example.com'],
  ['javascript:alert("mailto:")', undefined],
  [' \u0001java\nscript:alert(1)//http:', undefined],
  ['data:text/html,mailto:', undefined],
  ['file:///etc/passwd', undefined],
  ['https://example.com@elsewhere.example/', undefined],
  ['https://:example.com@elsewhere.example/', undefined],
  ['example', undefined],
])('the address of the link %j is %s', (link, address) => {
  expect(getLinkAddress(link)).toBe(address);
});

it('finds addresses in a text, and accepts hashtags in every script', () => {
  const text =
    'See www.example.com, not ABC.DE or www.example, www.example.app/a or me@example.com. End.https://a.com';
  expect(linkMatcher.match(text)).toMatchObject([
    { text: 'www.example.com', index: 4, lastIndex: 19 },
    { text: 'www.example.app/a' },
    { text: 'me@example.com', schema: 'mailto:' },
    { text: 'https://a.com' },
  ]);
  // The Hindi word contains vowel signs, which Unicode counts as marks and not as letters. A
  // pattern that allows letters alone would reject it.
  expect(['économie', '投資', 'हिंदी', 'a_1', 'a b', 'a>b', ''].map(getIsHashtagValid)).toEqual([
    ...[true, true, true, true],
    ...[false, false, false],
  ]);
});

it('finds the mentions and links in a text without formats', () => {
  const text = 'Ask <profile:anna> on <security:ABC|XY0>: https://a.com/b_(c), or a@b.com <b>';
  // The stored `|` becomes `:` in the scheme and the value. The first address keeps its closing
  // bracket, which has a partner, but not the comma behind it.
  expect(parseDeltaFromApi(text).ops).toEqual([
    { insert: 'Ask ' },
    {
      insert: '@anna',
      attributes: { mention: { scheme: '<profile:anna>', type: 'profile', value: 'anna' } },
    },
    { insert: ' on ' },
    {
      insert: '$ABC',
      attributes: {
        mention: { scheme: '<security:ABC:XY0>', type: 'security', value: 'ABC:XY0' },
      },
    },
    { insert: ': ' },
    { insert: 'https://a.com/b_(c)', attributes: { link: 'https://a.com/b_(c)' } },
    { insert: ', or ' },
    { insert: 'a@b.com', attributes: { link: 'mailto:a@b.com' } },
    { insert: ' <b>' },
  ]);
});
