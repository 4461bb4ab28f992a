import type { CodegenPlugin, Types } from '@graphql-codegen/plugin-helpers';
import * as operationTypes from '@graphql-codegen/typescript-operations';
import { type GraphQLSchema, Kind } from 'graphql';
import type { Compiled } from './compile.ts';
import { toPascalCase } from './names.ts';
import { enumerationsOf } from './print.ts';
import { type Source, withoutPlaces } from './sources.ts';
import { spellOutWholeFields } from './whole-fields.ts';

/** How the types of a folder's documents are made, with the enumerations of another module. */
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
  // Operations may share a name, or have none; their types may not.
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

/** The plugin hands on the enumerations that it takes; they are offered elsewhere already. */
const printTypes: CodegenPlugin['plugin'] = async (schema, files, config) => {
  const trees = files.map((file) => ({
    ...file,
    document: file.document && withoutPlaces(file.document),
  }));
  const output = await operationTypes.plugin(schema, trees, config);
  return { ...output, content: output.content.replace(RE_EXPORTS, '') };
};
