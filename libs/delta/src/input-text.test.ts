import { parseDeltaFromApi } from './api-text';
import {
  editInputText,
  findHashtags,
  findTypedMention,
  insertMention,
  readInputText,
} from './input-text';
import { parseTextFromApi, parseTextToApi } from './scheme';

const ANNA = '@[anna](anna)';
const APPLE = '$[AAPL:US0378331005](AAPL:US0378331005)';

test.each([
  ['a character inserted before it', `Hi ${ANNA}!`, 'Hi, @anna!', 2, `Hi, ${ANNA}!`, 3],
  ['its first character repeated before it', ANNA, '@@anna', 0, `@${ANNA}`, 1],
  ['its last character repeated after it', ANNA, '@annaa', 5, `${ANNA}a`, 6],
  ['one character deleted', `${ANNA} and ${APPLE}`, '@ana and $AAPL', 4, `@ana and ${APPLE}`, 3],
  ['a character inserted within it', APPLE, '$AAxPL', 3, '$AAxPL', 4],
  ['an edit far from the last known caret', `${ANNA}!`, '@anna', 2, ANNA, 5],
  ['the whole text replaced', `${ANNA} ${APPLE}`, 'x', 0, 'x', 1],
  ['an equal mention deleted', `${ANNA} ${ANNA}`, '@anna', 6, ANNA, 5],
])('edits a text with a mention: %s', (_, value, text, caret, edited, caretAfter) => {
  expect(editInputText(value, text, caret)).toEqual({ value: edited, caret: caretAfter });
  expect(readInputText(edited).text).toBe(text);
});

test.each([
  '$[AAPL:BTC](AAPL:BTC)',
  '@[$[AAPL:BTC](AAPL:BTC)](anna)',
  'me@[anna](anna), #[gold](gold)',
  '<security:AAPL:BTC>',
  '<profile::anna> <hashtag:gold>',
  'limit <100€> <https://example.com>',
])('typed text %s doesn’t become a mention when it is sent and edited', (typed) => {
  const text = `${typed} @anna ${typed}`;
  const { value: half } = editInputText(`${ANNA} `, `@anna ${typed}`);
  const { value } = editInputText(half, text, 0);
  const sent = parseTextToApi(value);
  for (const field of [value, parseTextFromApi(sent)]) {
    const content = readInputText(field);
    expect(content).toMatchObject({ text, mentions: [{ source: ANNA }] });
  }
  const mentions = parseDeltaFromApi(sent).ops.filter(({ attributes }) => attributes?.mention);
  expect(mentions).toHaveLength(1);
});

test.each([
  ['@an', 3, { type: 'profile', keyword: 'an', start: 0, end: 3 }],
  ['see #', 5, { type: 'hashtag', keyword: '', start: 4, end: 5 }],
  ['($appl, too', 4, { type: 'security', keyword: 'ap', start: 1, end: 6 }],
  [`${ANNA} @b`, 8, { type: 'profile', keyword: 'b', start: 6, end: 8 }],
  ['me@example', 10, undefined],
  ['$1,500.20', 9, undefined],
  ['$1,500.20', 2, undefined],
  ['$500, ', 4, undefined],
  ['$500 ', 5, undefined],
  ['$7203', 5, { type: 'security', keyword: '7203', start: 0, end: 5 }],
  ['$0700.HK', 8, { type: 'security', keyword: '0700.HK', start: 0, end: 8 }],
  ['@anna and', 9, undefined],
  ['#gold,', 6, undefined],
  ['$BRK.B', 6, { type: 'security', keyword: 'BRK.B', start: 0, end: 6 }],
  [ANNA, 5, undefined],
])('finds the unfinished mention in %s', (value, caret, typed) => {
  expect(findTypedMention(value, caret)).toEqual(typed);
});

test('a chosen mention replaces the typed word, and keeps the other mentions', () => {
  const value = `${ANNA} likes $ap a lot, ${ANNA}`;
  const typed = findTypedMention(value, 15);
  const apple = { type: 'security', value: 'AAPL:US0378331005' } as const;
  expect(typed && insertMention(value, typed, apple)).toEqual({
    value: `${ANNA} likes ${APPLE} a lot, ${ANNA}`,
    caret: 18,
    replaced: { start: 12, end: 16 },
    inserted: '$AAPL ',
  });
});

test.each([
  ['@he|nrik', '@henrik.lund '],
  ['@hen|there is', '@henrik.lund there is'],
])('a mention chosen at %s replaces no other word', (written, text) => {
  const value = written.replace('|', '');
  const typed = findTypedMention(value, written.indexOf('|'));
  const henrik = { type: 'profile', value: 'henrik.lund' } as const;
  expect(typed && readInputText(insertMention(value, typed, henrik).value).text).toBe(text);
});

test('findHashtags ends a hashtag at the first character that isn’t allowed in it', () => {
  const names = findHashtags('#gold, (#silver) #हिंदी#oil a#b #').map(({ name }) => name);
  expect(names).toEqual(['gold', 'silver', 'हिंदी']);
});
