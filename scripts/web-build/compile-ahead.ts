import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPT = /\/_expo\/static\/js\/web\/[\w-]+\.js/g;
/** Chrome's own word for it; to others it is a comment. */
const REQUEST = '//# allFunctionsCalledOnLoad\n';

/**
 * A browser reads a function when it is first called, and whoever scrolls meanwhile waits for that. The
 * scripts with which a page opens are read while they arrive, beside the browser's other work. Others
 * stay as they are, since it takes memory.
 */
export function compileAhead(folder: string) {
  const readNames = (file: string) => readFileSync(join(folder, file), 'utf8').match(SCRIPT) ?? [];
  const named = readNames('index.html');
  // What runs ahead of the application knows the scripts of every linked screen.
  const needed = named.filter((name) => name.includes('/link-')).flatMap(readNames);
  for (const name of new Set([...named, ...needed])) {
    const script = join(folder, name);
    writeFileSync(script, REQUEST + startLater(readFileSync(script, 'utf8')));
  }
}

/**
 * The first script begins in a task of its own. Where an error is thrown, be it caught at once, Chrome
 * reads the functions that are running a second time; this one would be the whole script.
 */
const startLater = (source: string) =>
  source.replace(/(__r\(\d+\);?\s*)+$/, (run) => `setTimeout(()=>{${run}});`);
