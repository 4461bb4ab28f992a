import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web/';

/**
 * A browser takes over each script in one go, and answers nobody meanwhile: on a slow phone 50 ms for as
 * much code.
 */
const SCRIPT_BYTES = 180_000;

/** Cuts the long files of a web build between their modules; but for the first, which the page names. */
export function cutChunks(folder: string) {
  const scripts = join(folder, SCRIPTS);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const cuts = new Map<string, string[]>();
  for (const name of readdirSync(scripts)) {
    const source = readFileSync(join(scripts, name), 'utf8');
    if (source.length <= SCRIPT_BYTES || page.includes(name)) continue;
    // By its last line, a script tells the page that it has run.
    const end = source.lastIndexOf('\n');
    const parts = cut(source.slice(0, end).split(/\n(?=__d\()/), ({ length }) => length);
    const names = parts.map((part, index) => {
      const text = part.join('\n') + source.slice(end);
      // Its contents go by its name, also where files are cut elsewhere one day.
      const partName = name.replace('.js', `-${index}-${text.length}.js`);
      writeFileSync(join(scripts, partName), text);
      return partName;
    });
    rmSync(join(scripts, name));
    cuts.set(name, names);
  }
  for (const name of readdirSync(scripts)) {
    const script = join(scripts, name);
    const source = readFileSync(script, 'utf8');
    const listed = source.replace(/"\/_expo\/static\/js\/web\/([^"]+)"/g, (path, name) =>
      (cuts.get(name) ?? [name]).map((part) => path.replace(name, part)).join(),
    );
    if (listed !== source) writeFileSync(script, listed);
  }
}

/** As few parts as can be, in the same order. */
export function cut<Item>(items: Item[], getSize: (item: Item) => number): Item[][] {
  const parts: Item[][] = [];
  let size = Number.POSITIVE_INFINITY;
  for (const item of items) {
    size += getSize(item);
    if (size > SCRIPT_BYTES) {
      parts.push([]);
      size = getSize(item);
    }
    parts.at(-1)?.push(item);
  }
  return parts;
}
