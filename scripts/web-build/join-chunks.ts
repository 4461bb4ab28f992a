import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { cut } from './cut-chunks.ts';

const SCRIPTS = '/_expo/static/js/web/';
/** The list of files that a script contains for each `import()`. */
const FILE_LISTS = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g;

/** The code that a slow connection loads in the time of one request. */
const REQUEST_BYTES = 20_000;

/**
 * The screens that links open. Unnecessary code counts more for these, because links are often
 * opened on slow connections.
 */
const LINKED =
  /\b(HeadlessApp|(Auth|Feed|Dashboard)Stack|(PostDetails|Profile|InstrumentDetails|SharedPortfolio)Screen)-/;
const LINKED_WEIGHT = 30;

/** Files that are joined, and the imports that load them, with their weights. */
type Group = { names: string[]; size: number; importers: Map<string, number> };
/** An `import()` in a file, and the files that it loads. */
type Import = { importer: string; needed: Set<string> };

/**
 * Joins the scripts of a web build. The bundler creates one for each combination of screens that
 * share code, so that a screen would load a hundred scripts. Two scripts are joined if saving a
 * request is worth more than the code that some screens then load unnecessarily.
 */
export function joinChunks(folder: string) {
  const scripts = join(folder, SCRIPTS);
  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  const sources = new Map(readdirSync(scripts).map((name) => [name, read(name)]));
  const imports = [...sources].flatMap(([importer, source]) =>
    (source.match(FILE_LISTS) ?? []).map((list) => ({
      importer,
      needed: new Set(parseList(list)),
    })),
  );
  if (imports.length === 0) return;
  const known = findKnownFiles([...sources.keys()], imports);
  const getMissing = (importer: string, needed: Set<string>) => [
    ...needed.difference(known.get(importer) ?? new Set()),
  ];

  const importers = new Map<string, Map<string, number>>();
  for (const { importer, needed } of imports) {
    const missing = getMissing(importer, needed);
    const list = missing.join();
    const weight = LINKED.test(list) ? LINKED_WEIGHT : 1;
    for (const name of missing) {
      importers.set(name, (importers.get(name) ?? new Map()).set(list, weight));
    }
  }
  const getSize = (name: string) => sources.get(name)?.length ?? 0;
  const groups = joinGroups(
    [...importers].map(([name, importers]) => ({
      names: [name],
      size: getSize(name),
      importers,
    })),
  ).flatMap(({ names }) => cut(names, getSize));

  // Browsers cache files by name, so each new name is a hash of the old ones, which depend on the
  // contents. For files with lists, the hash includes the plan, on which the lists depend.
  const plan = JSON.stringify(groups);
  const newNames = new Map<string, string>();
  for (const name of sources.keys()) {
    if (name.startsWith('entry-')) newNames.set(name, `entry-${hash(name + plan)}.js`);
  }
  for (const names of groups) {
    const isListing = names.some((name) => sources.get(name)?.match(FILE_LISTS));
    const newName = `${hash(names.join() + (isListing ? plan : ''))}.js`;
    for (const name of names) newNames.set(name, newName);
  }

  const contents = new Map<string, string>();
  for (const [name, newName] of newNames) {
    const source = (sources.get(name) ?? '').replace(FILE_LISTS, (list) => {
      const missing = getMissing(name, new Set(parseList(list)));
      return JSON.stringify([
        ...new Set(missing.map((part) => SCRIPTS + (newNames.get(part) ?? part))),
      ]);
    });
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

/**
 * For each file, finds the files that are always loaded before it. The bundler's lists contain
 * these, although they needn't be loaded again.
 */
function findKnownFiles(names: string[], imports: Import[]): Map<string, Set<string>> {
  const all = new Set(names);
  const imported = new Set(imports.flatMap(({ needed }) => [...needed]));
  const known = new Map(names.map((name) => [name, imported.has(name) ? all : new Set([name])]));
  for (let isChanged = true; isChanged; ) {
    isChanged = false;
    for (const { importer, needed } of imports) {
      const there = needed.union(known.get(importer) ?? all);
      for (const name of needed) {
        const before = known.get(name) ?? all;
        const after = before.intersection(there);
        if (after.size < before.size) isChanged = true;
        known.set(name, after);
      }
    }
  }
  return known;
}

/** Joins the two groups with the highest gain, until there is no gain left. */
function joinGroups(groups: Group[]): Group[] {
  const rest: (Group | undefined)[] = [...groups];
  const gainOf = (first: number, second: number) => {
    const [one, other] = [rest[first], rest[second]];
    return one && other ? getGain(one, other) : 0;
  };
  const gains = groups.map((_, first) =>
    groups.map((_, second) => (first < second ? gainOf(first, second) : 0)),
  );
  for (;;) {
    let best = { gain: 0, first: -1, second: -1 };
    for (const [first, row] of gains.entries()) {
      for (const [second, gain] of row.entries()) {
        if (gain > best.gain) best = { gain, first, second };
      }
    }
    if (best.gain === 0) return rest.filter((group) => group !== undefined);
    const [first, second] = [rest[best.first], rest[best.second]] as [Group, Group];
    rest[best.first] = {
      names: [...first.names, ...second.names],
      size: first.size + second.size,
      importers: new Map([...first.importers, ...second.importers]),
    };
    rest[best.second] = undefined;
    // Only the gains of these two have changed.
    for (const [index, row] of gains.entries()) {
      for (const changed of [best.first, best.second]) {
        if (index < changed) row[changed] = gainOf(index, changed);
        else if (index === changed)
          gains[index] = row.map((_, other) => (index < other ? gainOf(index, other) : 0));
      }
    }
  }
}

function getGain(first: Group, second: Group): number {
  let shared = 0;
  let firstAlone = 0;
  let secondAlone = 0;
  for (const [list, weight] of first.importers) {
    if (second.importers.has(list)) shared += weight;
    else firstAlone += weight;
  }
  if (shared === 0) return 0;
  for (const [list, weight] of second.importers) {
    if (!first.importers.has(list)) secondAlone += weight;
  }
  return shared * REQUEST_BYTES - first.size * secondAlone - second.size * firstAlone;
}

const parseList = (list: string) =>
  (JSON.parse(list) as string[]).map((path) => path.slice(SCRIPTS.length));

const hash = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 16);
