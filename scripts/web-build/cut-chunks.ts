import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web/';

/**
 * A browser evaluates each script in one task, during which the page doesn't react. On a slow
 * phone, this amount of code takes 50 ms.
 */
const SCRIPT_BYTES = 180_000;

/** Splits long scripts between their modules, except those that the page loads first. */
export function cutChunks(folder: string) {
  const scripts = join(folder, SCRIPTS);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const cuts = new Map<string, string[]>();
  for (const name of readdirSync(scripts)) {
    const source = readFileSync(join(scripts, name), 'utf8');
    if (source.length <= SCRIPT_BYTES || page.includes(name)) continue;
    // The last line of a script tells Expo's loader that it has run.
    const end = source.lastIndexOf('\n');
    const parts = cut(source.slice(0, end).split(/\n(?=__d\()/), ({ length }) => length);
    const names = parts.map((part, index) => {
      const text = part.join('\n') + source.slice(end);
      // The name depends on the contents, so that browsers don't use a cached file with other
      // modules.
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

/** Splits the items into as few parts as possible, in the same order. */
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
