/** The input and output of the code generator. Paths are relative to this package. */
export const codegenConfig = {
  schema: ['schema/local.schema.graphql', 'schema/remote.schema.graphql'],
  overwrite: true,
  documents: [
    '../../apps/mobile/src/**/*.{ts,tsx}',
    '../*/src/**/*.{ts,tsx}',
    '!../*/src/generated/**',
    '!../../**/*.test.{ts,tsx}',
  ],
  generates: {
    'src/generated/': {
      config: {
        scalars: { JSON: 'unknown', UploadID: 'string' },
        useTypeImports: true,
      },
    },
  },
};
