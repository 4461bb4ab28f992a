import { toPascalCase } from './names.ts';
import type { Source } from './sources.ts';

export interface Compiled extends Source {
  /** All fragments that it uses, directly or through other fragments, each once. */
  needs: Source[];
  /** The name of its types and its constant, without their suffixes. */
  title: string;
}

/**
 * Finds the fragments that each text uses: in the same folder, or else in the catalogue, or else in
 * any other folder.
 */
export function compile(sources: Source[], catalogue: string): Compiled[] {
  const find = (name: string, reader: Source): Source => {
    const fragments = sources.filter(
      ({ definition }) =>
        definition.kind === 'FragmentDefinition' && definition.name.value === name,
    );
    const nearest =
      fragments.find(({ folder }) => folder === reader.folder) ??
      fragments.find(({ folder }) => folder === catalogue) ??
      fragments[0];
    if (!nearest) throw new Error(`${reader.constant}: the fragment ${name} doesn’t exist.`);
    return nearest;
  };

  const needsOf = (source: Source): Source[] => {
    const fragments = source.fragments.map((name) => find(name, source));
    return [...new Set(fragments.flatMap((fragment) => [fragment, ...needsOf(fragment)]))];
  };

  return sources.map((source) => {
    const inSameFolder = sources.filter(({ folder }) => folder === source.folder);
    if (inSameFolder.filter(({ constant }) => constant === source.constant).length > 1) {
      throw new Error(`${source.constant}: two documents in ${source.folder} have this name.`);
    }
    const name = source.definition.name?.value;
    const isUnique =
      inSameFolder.filter(({ definition }) => definition.name?.value === name).length === 1;
    const title = toPascalCase(name && isUnique ? name : source.constant);
    return { ...source, needs: needsOf(source), title };
  });
}
