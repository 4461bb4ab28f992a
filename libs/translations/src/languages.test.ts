import { enResources } from './en';
import { lazyResources, type Table } from './resources';

/** How a language differs from English on purpose, as `findDifferences` says it. */
const INTENDED: Record<string, string[]> = {};

/** Where a table would lose a text, a value or an emphasis that the English one has, or adds one. */
function findDifferences(table: Table, english: Table): string[] {
  const texts = flatten(table);
  const originals = flatten(english);
  return [...new Set([...originals.keys(), ...texts.keys()])].flatMap((key) => {
    const text = texts.get(key);
    const original = originals.get(key);
    if (text === undefined) return `${key} is missing`;
    if (original === undefined) return `${key} is unknown`;
    return listMarks(text) === listMarks(original) ? [] : `${key} has other marks`;
  });
}

function flatten(table: Table): Map<string, string> {
  return new Map(
    Object.entries(table).flatMap(([namespace, texts]) =>
      Object.entries(texts).map(([key, text]) => [`${namespace}:${key}`, text] as const),
    ),
  );
}

/** Placeholders, references and tags, whatever their order. */
function listMarks(text: string): string {
  const marks = text.match(/\{\{.*?\}\}|\$t\(.*?\)|<\/?\w+/g) ?? [];
  return [...new Set(marks.map((mark) => mark.replace(/\s/g, '')))].sort().join(' ');
}

test('every language says what English says', async () => {
  for (const [language, load] of Object.entries(lazyResources)) {
    const differences = findDifferences(await load(), enResources);
    expect({ language, differences }).toEqual({ language, differences: INTENDED[language] ?? [] });
  }
});

test('the comparison finds what a translation lost', () => {
  const english = { a: { hello: 'Hello <b>{{name}}</b>', bye: 'Bye', one: '{{ n }} of {{m}}' } };
  const german = { a: { hello: 'Hallo <b>du</b>', one: '{{m}}, davon {{n}}', moin: 'Moin' } };
  expect(findDifferences(german, english)).toEqual([
    'a:hello has other marks',
    'a:bye is missing',
    'a:moin is unknown',
  ]);
});
