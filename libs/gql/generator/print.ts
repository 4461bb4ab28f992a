import { dirname, relative } from 'node:path';
import { type GraphQLEnumType, type GraphQLSchema, isEnumType } from 'graphql';
import { DEFAULT_INDENT } from '../src/name-maps.ts';
import type { Compiled } from './compile.ts';
import { toConstantCase, toPascalCase } from './names.ts';
import { type Source, withoutPlaces } from './sources.ts';

const row = (key: string, value: string) => `${DEFAULT_INDENT}${key}: ${value},\n`;

const OPTIONAL_LISTS = ['arguments', 'directives', 'variableDefinitions'];

/** The path of a compiled document in its folder. */
export const moduleOf = ({ constant }: Source) => `documents/${constant}`;

export function printDocument({ definition, folder, needs, title }: Compiled): string {
  const isFragment = definition.kind === 'FragmentDefinition';
  const result = title + (isFragment ? 'Fragment' : toPascalCase(definition.operation));
  const types = isFragment ? [result] : [result, `${result}Variables`];
  const tree = JSON.stringify(withoutPlaces(definition), (key, value) =>
    OPTIONAL_LISTS.includes(key) && value?.length === 0 ? undefined : value,
  );
  return `import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ${types.join(', ')} } from '../types';
${needs.map((fragment) => `import ${fragment.constant} from '${pathTo(fragment, folder)}';\n`).join('')}
export default {
  kind: 'Document',
  definitions: [
    ${[tree, ...needs.map(({ constant }) => `${constant}.definitions[0]`)].join(',\n    ')},
  ],
} as unknown as TypedDocumentNode<${types.join(', ')}>;
`;
}

/** The import path of a document, which may be in another package. */
function pathTo(source: Source, folder: string): string {
  if (source.folder === folder) return `./${source.constant}`;
  const libraries = dirname(dirname(dirname(source.folder)));
  return `@korvane/${relative(libraries, source.folder)}/${moduleOf(source)}`;
}

/** Prints the `graphql` function of a folder, which finds documents by their text. */
export const printLookup = (sources: Source[], lookup: string) =>
  `import { createLookup } from '${lookup}';
${sources.map((source) => `import ${source.constant} from './${moduleOf(source)}';\n`).join('')}
export const graphql = createLookup({
${sources.map(({ constant, text }) => row(JSON.stringify(text), constant)).join('')}});
`;

/** Exports each document with the name of its definition. */
export const printConstants = (documents: Compiled[]) =>
  documents
    .map((document) => {
      const ending = document.definition.kind === 'FragmentDefinition' ? 'FragmentDoc' : 'Document';
      return `export { default as ${document.title}${ending} } from './${moduleOf(document)}';\n`;
    })
    .join('');

export const enumerationsOf = (schema: GraphQLSchema) =>
  Object.values(schema.getTypeMap()).filter(
    (type): type is GraphQLEnumType => isEnumType(type) && !type.name.startsWith('__'),
  );

export const printEnumerations = (schema: GraphQLSchema) =>
  enumerationsOf(schema)
    .map((type) => {
      const name = toPascalCase(type.name);
      const values = type.astNode?.values ?? [];
      return `export const ${name} = {
${values.map(({ name: { value } }) => row(toConstantCase(value), `'${value}'`)).join('')}} as const;
export type ${name} = (typeof ${name})[keyof typeof ${name}];
`;
    })
    .join('\n');

/** Prints the arguments of all queries in the schema. */
export function printOperations(schema: GraphQLSchema): string {
  const fields = Object.values(schema.getQueryType()?.getFields() ?? {});
  const rows = fields.map(({ name, args }) => {
    const names = args.map((argument) => argument.name).sort();
    return row(name, `{ flatVariables: ${JSON.stringify(names)} }`);
  });
  return `export const operations: Record<string, { flatVariables: string[] }> = {
${rows.sort().join('')}};
`;
}
