import { existsSync, readdirSync, rmSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import type { Types } from '@graphql-codegen/plugin-helpers';
import { type Compiled, compile } from './compile.ts';
import {
  moduleOf,
  printConstants,
  printDocument,
  printEnumerations,
  printLookup,
  printOperations,
} from './print.ts';
import { readSources } from './sources.ts';
import { describeTypes } from './types.ts';

/**
 * Compiles each text into the folder from which its module imports `graphql`. The configured output
 * folder is the catalogue, which also contains the enumerations and operations of the schema.
 */
export const documentsPreset: Types.OutputPreset = {
  buildGeneratesSection({ baseOutputDir, config, documents, schema, schemaAst }) {
    if (!schemaAst) throw new Error('The types need a schema.');
    const catalogue = resolve(baseOutputDir);
    const modules = new Set(documents.flatMap(({ location }) => location ?? []));
    const sources = [...modules].flatMap((file) => readSources(file, catalogue));
    const folders = Map.groupBy(compile(sources, catalogue), ({ folder }) => folder);

    const file = (path: string, section: Partial<Types.GenerateOptions>) => ({
      filename: relative(process.cwd(), `${path}.ts`),
      schema,
      schemaAst,
      documents: [],
      plugins: [{ content: {} }],
      pluginMap: {},
      ...section,
      config: { ...config, ...section.config },
    });

    return [...folders].flatMap(([folder, compiled]) => {
      const isCatalogue = folder === catalogue;
      removeOutdated(join(folder, 'documents'), compiled);
      const contents: Record<string, string> = {
        graphql: printLookup(compiled, isCatalogue ? '../lookup' : '@korvane/gql/src/lookup'),
        index: "export { graphql } from './graphql';\nexport type * from './types';\n",
        ...Object.fromEntries(
          compiled.map((document) => [moduleOf(document), printDocument(document)]),
        ),
        ...(isCatalogue && {
          constants: printConstants(compiled),
          enumerations: printEnumerations(schemaAst),
          operations: printOperations(schemaAst),
        }),
      };
      const enumerations = isCatalogue ? './enumerations' : '@korvane/gql';
      return [
        file(join(folder, 'types'), describeTypes(compiled, schemaAst, enumerations)),
        ...Object.entries(contents).map(([name, content]) =>
          file(join(folder, name), { pluginMap: { content: { plugin: () => content } } }),
        ),
      ];
    });
  },
};

/**
 * Removes compiled documents whose text no longer exists. With `--check`, throws an error instead.
 */
function removeOutdated(folder: string, compiled: Compiled[]): void {
  if (!existsSync(folder)) return;
  const current = new Set(compiled.map((document) => `${basename(moduleOf(document))}.ts`));
  const outdated = readdirSync(folder).filter((name) => !current.has(name));
  if (outdated.length > 0 && process.argv.includes('--check')) {
    throw new Error(`The texts of ${outdated.join(', ')} in ${folder} no longer exist.`);
  }
  for (const name of outdated) rmSync(join(folder, name));
}
