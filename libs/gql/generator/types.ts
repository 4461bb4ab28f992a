import type { CodegenPlugin, Types } from '@graphql-codegen/plugin-helpers';
import * as operationTypes from '@graphql-codegen/typescript-operations';
import { type GraphQLSchema, Kind } from 'graphql';
import type { Compiled } from './compile.ts';
import { toPascalCase } from './names.ts';
import { enumerationsOf } from './print.ts';
import { type Source, withoutPlaces } from './sources.ts';
import { spellOutWholeFields } from './whole-fields.ts';

/**
 * The configuration that generates the types of a folder's documents. They import enumerations from
 * the given module.
 */
export const describeTypes = (
  compiled: Compiled[],
  schema: GraphQLSchema,
  enumerations: string,
): Pick<Types.GenerateOptions, 'config' | 'documents' | 'pluginMap'> => ({
  config: {
    enumValues: Object.fromEntries(
      enumerationsOf(schema).map(({ name }) => [name, `${enumerations}#${toPascalCase(name)}`]),
    ),
  },
  documents: [
    ...compiled.map((document) => toFile(document, document.title, schema)),
    ...foreignFragments(compiled).map(
      (fragment): Types.DocumentFile => ({ ...toFile(fragment, '', schema), type: 'external' }),
    ),
  ],
  pluginMap: { content: { plugin: printTypes } },
});

function toFile({ constant, definition }: Source, title: string, schema: GraphQLSchema) {
  // Types need unique names, but operations may have the same name or none.
  const name = { kind: Kind.NAME as const, value: title };
  const isOperation = definition.kind === Kind.OPERATION_DEFINITION;
  const definitions = [isOperation ? { ...definition, name } : definition];
  const document = spellOutWholeFields({ kind: Kind.DOCUMENT as const, definitions }, schema);
  return { document, location: constant };
}

const foreignFragments = (compiled: Compiled[]) => [
  ...new Set(
    compiled.flatMap(({ folder, needs }) => needs.filter((need) => need.folder !== folder)),
  ),
];

const RE_EXPORTS = /^export \{ \w+ \};\n+/gm;

/**
 * Removes the exports of enumerations that the plugin adds, because another module exports them.
 */
const printTypes: CodegenPlugin['plugin'] = async (schema, files, config) => {
  const trees = files.map((file) => ({
    ...file,
    document: file.document && withoutPlaces(file.document),
  }));
  const output = await operationTypes.plugin(schema, trees, config);
  return { ...output, content: output.content.replace(RE_EXPORTS, '') };
};
