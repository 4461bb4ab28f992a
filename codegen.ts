import type { CodegenConfig } from '@graphql-codegen/cli';

/** Compiles every GraphQL text of the application ahead, typed against the schema. */
const config: CodegenConfig = {
  schema: 'libs/gql/schema/*.schema.graphql',
  documents: [
    'apps/mobile/src/**/*.{ts,tsx}',
    'libs/*/src/**/*.{ts,tsx}',
    '!libs/gql/src/generated',
  ],
  generates: {
    'libs/gql/src/generated/': {
      preset: 'client',
      presetConfig: { fragmentMasking: false },
      config: {
        enumsAsConst: true,
        scalars: { JSON: 'unknown' },
        useTypeImports: true,
      },
    },
  },
};

export default config;
