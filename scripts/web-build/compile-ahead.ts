import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPT = /\/_expo\/static\/js\/web\/[\w-]+\.js/g;
/** An instruction for Chrome; a comment for other browsers. */
const REQUEST = '//# allFunctionsCalledOnLoad\n';

/**
 * Browsers compile a function when it is first called, which delays scrolling. The scripts of first
 * screens are compiled in the background while they are loaded. Others aren't, because it needs
 * memory.
 */
export function compileAhead(folder: string) {
  const readNames = (file: string) => readFileSync(join(folder, file), 'utf8').match(SCRIPT) ?? [];
  const named = readNames('index.html');
  // The scripts of `link-page/` list those of each linked screen.
  const needed = named.filter((name) => name.includes('/link-')).flatMap(readNames);
  for (const name of new Set([...named, ...needed])) {
    const script = join(folder, name);
    writeFileSync(script, REQUEST + startLater(readFileSync(script, 'utf8')));
  }
}

/**
 * Starts the application in a separate task. When an error is thrown, even a caught one, Chrome
 * compiles the running functions again, which would be the whole script.
 */
const startLater = (source: string) =>
  source.replace(/(__r\(\d+\);?\s*)+$/, (run) => `setTimeout(()=>{${run}});`);
