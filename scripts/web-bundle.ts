import { createHash } from 'node:crypto';
import { type Dirent, existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { exportApp, webOptimisations } from './export-app.ts';
import { cache, publicSettings, root } from './settings.ts';

const SOURCES = ['apps/mobile', 'libs', 'ui-kit', 'package-lock.json', 'tsconfig.json'];
const IGNORED = /^(node_modules|\..*|expo-env\.d\.ts|.*\.test\.tsx?)$/;
const STAMP = '.sources';

/** The folder of the web application, built anew if anything it is made of has changed. */
export async function provideWebBundle(beforeBuilding = () => {}): Promise<string> {
  const folder = join(cache, 'web');
  const sources = fingerprint();
  const stamp = join(folder, STAMP);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return folder;
  beforeBuilding();
  await exportApp(join(root, 'apps/mobile'), ['web'], folder, (draft) => {
    writeFileSync(join(draft, STAMP), sources);
  });
  return folder;
}

function fingerprint(): string {
  const hash = createHash('sha256');
  hash.update(JSON.stringify([publicSettings(), webOptimisations()]));
  for (const file of SOURCES.flatMap((path) => filesIn(join(root, path)))) {
    hash.update(`\0${relative(root, file)}\0`).update(readFileSync(file));
  }
  return hash.digest('hex');
}

function filesIn(path: string): string[] {
  let entries: Dirent[];
  try {
    entries = readdirSync(path, { withFileTypes: true });
  } catch {
    return existsSync(path) ? [path] : [];
  }
  return entries
    .filter(({ name }) => !IGNORED.test(name))
    .sort((a, b) => (a.name < b.name ? -1 : 1))
    .flatMap((entry) => {
      const inside = join(path, entry.name);
      return entry.isDirectory() ? filesIn(inside) : [inside];
    });
}
