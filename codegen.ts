import type { CodegenConfig } from '@graphql-codegen/cli';
import { documentsPreset } from './libs/gql/generator/preset.ts';
import { codegenConfig } from './libs/gql/src/codegen-config.ts';

const PACKAGE = 'libs/gql/';

const fromHere = (path: string) =>
  path.startsWith('!') ? `!${PACKAGE}${path.slice(1)}` : PACKAGE + path;

/**
 * Compiles all GraphQL texts of the application and creates their types from the schema. To add
 * one, write `const GET_THINGS = graphql(...)` in any module of the application or of a package,
 * with `graphql` from './generated', and run `npm run generate`. Don't add texts with `graphql`
 * from '@korvane/gql': these belong to the older catalogue, from which they can move to the feature
 * that uses them.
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
