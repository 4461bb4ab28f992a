import { globSync, readFileSync } from 'node:fs';
import { enResources } from './en';
import { firstTexts } from './first-texts';

/** Modules that can be shown before the later texts have loaded. */
const FIRST_SOURCES = [
  'features/auth/*',
  'features/auth/{social/*,screens/{Login,Welcome}Screen}',
  'features/explanatory/*',
  'navigation/*',
  'start/{*,first-visit/*,navigators/*,usage-events/*}',
  'controls/Toast/*',
];

test('the first screens only use texts that are part of the first bundle', () => {
  const source = globSync(FIRST_SOURCES.map((path) => `apps/mobile/src/${path}.{ts,tsx}`))
    .filter((path) => !path.includes('.test.'))
    .map((path) => readFileSync(path, 'utf8'))
    .join('\n');
  const quotedKey = new RegExp(`(?<=['"\`])(${Object.keys(enResources).join('|')}):[\\w-]+`, 'g');
  const used = new Set([...source.matchAll(quotedKey)].map(([, namespace]) => namespace));
  expect(used).toContain('explanatory');
  expect([...used].filter((name) => !Object.hasOwn(firstTexts.en, name ?? ''))).toEqual([]);
});
