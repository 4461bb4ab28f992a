import { globSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { SERVICE_SETTINGS } from '../phones/service-settings.ts';
import { provideBuild } from './kept-build.ts';
import { run, type Settings } from './processes.ts';
import { cache, defaultSettings, root } from './settings.ts';
import { UserError } from './user-error.ts';

/** The compiler of Hermes, React Native's JavaScript engine, for each operating system. */
const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/**
 * Builds the application for phones as plain JavaScript, which Node can run. It uses the default
 * settings instead of those in `.env.local`, so it connects to the servers on this machine. The
 * folder contains two builds: `plain`, and `services` with the native code of all services.
 */
export async function providePhoneBundles(withServices = true): Promise<string> {
  await provide('plain');
  if (withServices) await provide('services', SERVICE_SETTINGS);
  return join(cache, 'phones');
}

function provide(name: string, settings?: Settings): Promise<string> {
  return provideBuild(
    `phones/${name}`,
    {
      platforms: ['android', 'ios'],
      // The source maps list the modules of a bundle.
      flags: ['--no-bytecode', '--no-minify', '--source-maps'],
      settings: { ...defaultSettings(), ...settings },
    },
    {
      async check(folder) {
        const bundles = globSync('_expo/static/js/*/*.js', { cwd: folder });
        await Promise.all(bundles.map((bundle) => compile(join(folder, bundle))));
      },
    },
  );
}

/** Checks that Hermes can compile the bundle, because Node supports more JavaScript. */
async function compile(bundle: string): Promise<void> {
  const compiler = COMPILERS[process.platform];
  if (!compiler) return;
  // The compiler replaces the file that it is given. With /dev/null, it would replace the device.
  const compiled = `${bundle}.hbc`;
  const { exitCode, output } = await run(
    join(root, 'node_modules/hermes-compiler/hermesc', compiler),
    ['-emit-binary', '-O0', '-w', '-out', compiled, bundle],
  );
  await rm(compiled, { force: true });
  if (exitCode !== 0)
    throw new UserError(
      `${output}\nHermes, the JavaScript engine of phones, can't compile this code.`,
    );
}
