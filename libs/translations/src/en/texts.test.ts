import { globSync, readFileSync } from 'node:fs';
import { enResources } from '.';

const texts = Object.entries(enResources).flatMap(([namespace, table]) =>
  Object.entries<string>(table).map(([name, text]) => ({ key: `${namespace}:${name}`, text })),
);
const keys = new Set(texts.map(({ key }) => key));

test('every text that the source asks for exists', () => {
  const source = globSync('{apps/mobile,libs/*,ui-kit/*}/src/**/*.{ts,tsx}')
    .filter((path) => !path.includes('.test.'))
    .map((path) => readFileSync(path, 'utf8'))
    .join('\n');
  const namespaces = Object.keys(enResources).join('|');
  const quotedKey = new RegExp(`(?<=(['"\`]))(?:${namespaces}):[\\w-]+(?=\\1)`, 'g');
  const asked = source.match(quotedKey) ?? [];
  expect(asked).toContain('auth:login');
  expect(asked.filter((key) => !keys.has(key))).toEqual([]);
});

test('a text that refers to another one, or speaks of many, has its counterpart', () => {
  const nested = texts.flatMap(({ text }) => text.match(/(?<=\$t\()[^)]+/g) ?? []);
  const singulars = texts
    .filter(({ key }) => key.endsWith('_plural'))
    .map(({ key }) => key.replace(/_plural$/, ''));
  expect([...nested, ...singulars].filter((key) => !keys.has(key))).toEqual([]);
});
