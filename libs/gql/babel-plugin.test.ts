import { transformSync } from '@babel/core';

const compile = (code: string) =>
  transformSync(code, {
    babelrc: false,
    configFile: false,
    filename: '/documents.ts',
    plugins: [require.resolve('./babel-plugin.cjs')],
    presets: ['@babel/preset-typescript'],
  })?.code;

test('a constant takes its compiled document instead of looking it up', () => {
  expect(
    compile(`import { Currency, graphql } from '@korvane/gql';
export const GET_THINGS = graphql(\`query getThings { things }\`);
export const currency = Currency.EUR;`),
  ).toBe(`import _GET_THINGS from "@korvane/gql/src/generated/documents/GET_THINGS";
import { Currency } from '@korvane/gql';
export const GET_THINGS = _GET_THINGS;
export const currency = Currency.EUR;`);
});

test('documents of a package come from its own folder', () => {
  expect(
    compile(`import { graphql } from '../generated';
const UPLOAD = graphql(\`mutation { upload }\`);
export const upload = () => UPLOAD;`),
  ).toBe(`import _UPLOAD from "../generated/documents/UPLOAD";
const UPLOAD = _UPLOAD;
export const upload = () => UPLOAD;`);
});
