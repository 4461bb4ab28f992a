import { globSync, readFileSync } from 'node:fs';
import { enResources } from './en';
import { firstTexts } from './first-texts';

/** Drawn when the later texts may not be here yet. */
const FIRST_SOURCES = [
  'features/auth/*',
  'features/auth/{social/*,screens/{Login,Welcome}Screen}',
  'features/explanatory/*',
  'navigation/*',
  'start/{*,first-visit/*,navigators/*,usage-events/*}',
  'ui-kit/Toast/*',
];

test('what can be seen first finds its texts built in', () => {
  const source = globSync(FIRST_SOURCES.map((path) => `apps/mobile/src/${path}.{ts,tsx}`))
    .filter((path) => !path.includes('.test.'))
    .map((path) => readFileSync(path, 'utf8'))
    .join('\n');
  const quotedKey = new RegExp(`(?<=['"\`])(${Object.keys(enResources).join('|')}):[\\w-]+`, 'g');
  const asked = new Set([...source.matchAll(quotedKey)].map(([, namespace]) => namespace));
  expect(asked).toContain('explanatory');
  expect([...asked].filter((name) => !Object.hasOwn(firstTexts.en, name ?? ''))).toEqual([]);
});
