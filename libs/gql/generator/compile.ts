import { toPascalCase } from './names.ts';
import type { Source } from './sources.ts';

export interface Compiled extends Source {
  /** Everything it needs once, each fragment followed by what that one needs. */
  needs: Source[];
  /** What its types and its constant are called, but for their endings. */
  title: string;
}

/**
 * Gives every text its fragments. They come from the same folder, else from the catalogue,
 * else from wherever there is one of that name.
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
    if (!nearest) throw new Error(`${reader.constant}: there is no fragment ${name}.`);
    return nearest;
  };

  const needsOf = (source: Source): Source[] => {
    const fragments = source.fragments.map((name) => find(name, source));
    return [...new Set(fragments.flatMap((fragment) => [fragment, ...needsOf(fragment)]))];
  };

  return sources.map((source) => {
    const neighbours = sources.filter(({ folder }) => folder === source.folder);
    if (neighbours.filter(({ constant }) => constant === source.constant).length > 1) {
      throw new Error(`${source.constant}: two documents in ${source.folder} are called so.`);
    }
    const name = source.definition.name?.value;
    const isOnlyOne =
      neighbours.filter(({ definition }) => definition.name?.value === name).length === 1;
    const title = toPascalCase(name && isOnlyOne ? name : source.constant);
    return { ...source, needs: needsOf(source), title };
  });
}
