import type { CodegenConfig } from '@graphql-codegen/cli';
import { documentsPreset } from './libs/gql/generator/preset.ts';
import { codegenConfig } from './libs/gql/src/codegen-config.ts';

const PACKAGE = 'libs/gql/';

const fromHere = (path: string) =>
  path.startsWith('!') ? `!${PACKAGE}${path.slice(1)}` : PACKAGE + path;

/**
 * Compiles every GraphQL text of the application ahead, typed against the schema.
 *
 * To add one, write `export const GET_THINGS = graphql(...)` in any module of the application or
 * of a library, and run `npm run generate`. With `graphql` from '@korvane/gql' it joins the
 * catalogue, where names are unique; with `graphql` from './generated' it stays in its package.
 */
const config: CodegenConfig = {
  ...codegenConfig,
  schema: codegenConfig.schema.map(fromHere),
  documents: codegenConfig.documents.map(fromHere),
  generates: Object.fromEntries(
    Object.entries(codegenConfig.generates).map(([folder, output]) => [
      fromHere(folder),
      { ...output, preset: documentsPreset },
    ]),
  ),
};

export default config;
