import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Settings } from '../processes.ts';
import { UserError } from '../user-error.ts';
import { allowScripts } from './allow-scripts.ts';
import { checkPatterns } from './check-patterns.ts';
import { compileAhead } from './compile-ahead.ts';
import { compressScripts } from './compress-scripts.ts';
import { cutChunks } from './cut-chunks.ts';
import { joinChunks } from './join-chunks.ts';
import { addLinkPage } from './link-page.ts';
import { minifyScripts } from './minify-scripts.ts';

/**
 * Makes the first screen and links of a web build faster. Each step works on the files that Expo has
 * written, because its bundler has no extension points for this. With PLAIN_WEB_BUILD=1, all of them are
 * left out, and the application is the same, but slower.
 */
export async function optimiseWebBuild(project: string, folder: string, settings: Settings) {
  checkFormat(folder);
  await minifyScripts(folder);
  cutChunks(folder);
  joinChunks(folder);
  if (existsSync(join(project, 'src/link-page'))) {
    await addLinkPage(project, folder, settings);
    await allowScripts(project, folder);
  }
  await checkPatterns(folder);
  compileAhead(folder);
  await compressScripts(folder);
}

/** What the steps expect of Expo's scripts. */
const EXPECTATIONS: [description: string, pattern: RegExp][] = [
  ['modules that begin with "__d("', /\n__d\(/],
  ['modules that end with "},ID,[DEPENDENCIES]);"', /^\},\d+,\[.*\]\);$/m],
  ['a start of the application by "__r(ID);" at the end of the first script', /__r\(\d+\);?\s*$/m],
];
const IMPORTS = /\["\/_expo\/static\/js\/web\/[\w-]+\.js"/;

/** An update of Expo can change the format of its scripts. */
function checkFormat(folder: string) {
  const scripts = join(folder, '_expo/static/js/web');
  const names = readdirSync(scripts);
  const sources = names.map((name) => readFileSync(join(scripts, name), 'utf8'));
  const missing = EXPECTATIONS.filter(([, pattern]) => !sources.some((text) => pattern.test(text)));
  const isSplit = names.length > 2;
  if (isSplit && !sources.some((text) => IMPORTS.test(text))) {
    missing.push(['lists of scripts for each "import()"', IMPORTS]);
  }
  if (missing.length === 0) return;
  throw new UserError(`The web build by Expo has another format than before. It lacks:
${missing.map(([description]) => `- ${description}`).join('\n')}
Adapt scripts/web-build to it. Until then, PLAIN_WEB_BUILD=1 builds without these steps.`);
}
