import { join } from 'node:path';
import { transformSync } from '@babel/core';

const compile = (code: string) =>
  transformSync(code, {
    babelrc: false,
    configFile: false,
    filename: join(__dirname, '../auth/src/documents.ts'),
    plugins: [require.resolve('./babel-plugin.cjs')],
    presets: ['@babel/preset-typescript'],
  })?.code;

const TAG = '\n  fragment BlockedTag on BlockedTag {\n    name\n  }\n';
const USER = '\n  query {\n    me {\n      id\n    }\n  }\n';

test('imports the compiled document instead of looking it up by its text', () => {
  expect(
    compile(`import { Currency, graphql } from '@korvane/gql';
export const BLOCKED_TAG = graphql(\`${TAG}\`);
export const currency = Currency.EUR;`),
  ).toBe(`import _BLOCKED_TAG from "@korvane/gql/src/generated/documents/BLOCKED_TAG";
import { Currency } from '@korvane/gql';
export const BLOCKED_TAG = _BLOCKED_TAG;
export const currency = Currency.EUR;`);
});

test('imports the documents of a package from its own folder', () => {
  expect(
    compile(`import { graphql } from './generated';
const USER_ID = graphql(\`${USER}\`);
export const ask = () => USER_ID;`),
  ).toBe(`import _USER_ID from "./generated/documents/USER_ID";
const USER_ID = _USER_ID;
export const ask = () => USER_ID;`);
});

test.each([
  ['a changed text', './generated', 'USER_ID', USER.replace('id', 'email')],
  ['a text under another name', './generated', 'ID_OF_USER', USER],
  ['the first text of a folder', './elsewhere/generated', 'USER_ID', USER],
])('fails for %s that isn’t compiled yet', (_, folder, name, text) => {
  const code = `import { graphql } from '${folder}';\nconst ${name} = graphql(\`${text}\`);`;
  expect(() => compile(code)).toThrow(`${name} is new or has changed: run \`npm run generate\`.`);
});
