import { globSync } from 'node:fs';
import { devNull } from 'node:os';
import { join } from 'node:path';
import { Complaint } from './complaint.ts';
import { provideBuild } from './kept-build.ts';
import { run } from './processes.ts';
import { defaultSettings, root } from './settings.ts';

/** Where React Native keeps the compiler of its engine for this kind of machine. */
const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/**
 * The folder of the application for phones in plain JavaScript, which Node can run. It has nobody's
 * own settings, so that it looks for its servers on this machine.
 */
export function providePhoneBundles(): Promise<string> {
  return provideBuild(
    'phones',
    {
      platforms: ['android', 'ios'],
      flags: ['--no-bytecode', '--no-minify'],
      settings: defaultSettings(),
    },
    {
      async check(folder) {
        const bundles = globSync('_expo/static/js/*/*.js', { cwd: folder });
        await Promise.all(bundles.map((bundle) => compile(join(folder, bundle))));
      },
    },
  );
}

/** Node understands more JavaScript than the phones' engine does. */
async function compile(bundle: string): Promise<void> {
  const compiler = COMPILERS[process.platform];
  if (!compiler) return;
  const { exitCode, output } = await run(
    join(root, 'node_modules/hermes-compiler/hermesc', compiler),
    ['-emit-binary', '-O0', '-w', '-out', devNull, bundle],
  );
  if (exitCode !== 0) throw new Complaint(`${output}\nThe engine of phones refuses this code.`);
}
