import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web/';
/** What stands in a script for each `import()`: the files that its module needs. */
const FILE_LISTS = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g;

/** As many bytes of code come over a slow line while one more request is under way. */
const REQUEST_BYTES = 20_000;

/** Files that become one, and the imports that ask for any of them. */
type Group = { names: string[]; size: number; importers: Set<number> };

/**
 * Joins the files of a web build. The bundler makes one for every combination of screens that share
 * code, so that a screen would ask for a hundred of them, and the first script would list them all.
 * Here two become one where the request that is saved outweighs what some screens load in vain.
 */
export function joinChunks(folder: string) {
  const scripts = join(folder, SCRIPTS);
  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  const sources = new Map(readdirSync(scripts).map((name) => [name, read(name)]));
  const lists = new Set([...sources.values()].flatMap((source) => source.match(FILE_LISTS) ?? []));
  if (lists.size === 0) return;

  const importers = new Map<string, Set<number>>();
  for (const [index, list] of [...lists].entries()) {
    for (const name of parseList(list)) {
      importers.set(name, (importers.get(name) ?? new Set()).add(index));
    }
  }
  const groups = joinGroups(
    [...importers].map(([name, importers]) => ({
      names: [name],
      size: sources.get(name)?.length ?? 0,
      importers,
    })),
  );

  // A browser keeps files by their names. The old ones tell of the contents; the plan tells of the
  // lists, which change with it.
  const plan = JSON.stringify(groups.map(({ names }) => names));
  const newNames = new Map<string, string>();
  for (const name of sources.keys()) {
    if (name.startsWith('entry-')) newNames.set(name, `entry-${hash(name + plan)}.js`);
  }
  for (const { names } of groups) {
    const isListing = names.some((name) => sources.get(name)?.match(FILE_LISTS));
    const newName = `${hash(names.join() + (isListing ? plan : ''))}.js`;
    for (const name of names) newNames.set(name, newName);
  }

  const contents = new Map<string, string>();
  for (const [name, newName] of newNames) {
    const source = (sources.get(name) ?? '').replace(FILE_LISTS, (list) =>
      JSON.stringify([
        ...new Set(parseList(list).map((part) => SCRIPTS + (newNames.get(part) ?? part))),
      ]),
    );
    contents.set(newName, `${contents.get(newName) ?? ''}${source}\n`);
    rmSync(join(scripts, name));
  }
  for (const [name, content] of contents) writeFileSync(join(scripts, name), content);

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(
    page,
    html.replace(/entry-\w+\.js/g, (name) => newNames.get(name) ?? name),
  );
}

/** Joins the two that gain most by it, until no two gain anything. */
function joinGroups(groups: Group[]): Group[] {
  const rest = [...groups];
  for (;;) {
    let best = { gain: 0, first: -1, second: -1 };
    for (let first = 0; first < rest.length; first += 1) {
      for (let second = first + 1; second < rest.length; second += 1) {
        const gain = getGain(rest[first] as Group, rest[second] as Group);
        if (gain > best.gain) best = { gain, first, second };
      }
    }
    if (best.gain === 0) return rest;
    const [second] = rest.splice(best.second, 1) as [Group];
    const first = rest[best.first] as Group;
    rest[best.first] = {
      names: [...first.names, ...second.names],
      size: first.size + second.size,
      importers: first.importers.union(second.importers),
    };
  }
}

function getGain(first: Group, second: Group): number {
  const shared = first.importers.intersection(second.importers).size;
  if (shared === 0) return 0;
  const inVain =
    first.size * (second.importers.size - shared) + second.size * (first.importers.size - shared);
  return shared * REQUEST_BYTES - inVain;
}

const parseList = (list: string) =>
  (JSON.parse(list) as string[]).map((path) => path.slice(SCRIPTS.length));

const hash = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 16);
