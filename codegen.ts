import type { CodegenConfig } from '@graphql-codegen/cli';
import { documentsPreset } from './libs/gql/generator/preset.ts';
import { codegenConfig } from './libs/gql/src/codegen-config.ts';

const PACKAGE = 'libs/gql/';

const fromHere = (path: string) =>
  path.startsWith('!') ? `!${PACKAGE}${path.slice(1)}` : PACKAGE + path;

/**
 * Compiles every GraphQL text of the application ahead, typed against the schema.
 *
 * To add one, write `const GET_THINGS = graphql(...)` in any module of the application or of a
 * library, with `graphql` from './generated', and run `npm run generate`. The texts that take it from
 * '@korvane/gql' make up the catalogue, which is complete: they may move to the feature that needs
 * them, but none joins.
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
