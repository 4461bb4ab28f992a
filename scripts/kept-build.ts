import { createHash } from 'node:crypto';
import { type Dirent, existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { provideEditorPage } from './editor-page.ts';
import { exportApp, type Platform } from './export-app.ts';
import type { Settings } from './processes.ts';
import { cache, root } from './settings.ts';

const SOURCES = [
  'apps/mobile',
  'libs',
  'ui-kit',
  'package-lock.json',
  'scripts/export-app.ts',
  'scripts/web-build',
  'tsconfig.json',
];
const IGNORED = /^(node_modules|android|ios|\..*|expo-env\.d\.ts|.*\.test\.tsx?)$/;
const STAMP = '.sources';

interface Build {
  platforms: Platform[];
  flags?: string[];
  /** Everything that the result depends on, besides the sources. */
  settings: Settings;
}

interface Steps {
  before?: () => void;
  /** Throws if the build can't be used. */
  check?: (folder: string) => Promise<void>;
}

/** The folder of a build, which is repeated if the sources or the settings have changed. */
export async function provideBuild(
  name: string,
  build: Build,
  { before, check }: Steps = {},
): Promise<string> {
  await provideEditorPage();
  const folder = join(cache, name);
  const sources = fingerprint(build);
  const stamp = join(folder, STAMP);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return folder;
  before?.();
  const { platforms, flags, settings } = build;
  await exportApp(join(root, 'apps/mobile'), platforms, folder, {
    flags,
    settings,
    async complete(draft) {
      await check?.(draft);
      writeFileSync(join(draft, STAMP), sources);
    },
  });
  return folder;
}

function fingerprint(build: Build): string {
  const hash = createHash('sha256');
  hash.update(JSON.stringify(build));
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
