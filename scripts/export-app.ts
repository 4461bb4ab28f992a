import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { runNode, type Settings, tool } from './processes.ts';
import { UserError } from './user-error.ts';
import { namePictures } from './web-build/name-pictures.ts';
import { optimiseWebBuild } from './web-build/optimise.ts';

export type Platform = 'android' | 'ios' | 'web';

interface Options {
  /** For Expo's command. */
  flags?: string[];
  /** Written into the application. They have priority over the environment. */
  settings?: Settings;
  /** Called before the folder is replaced. If it fails, the former build stays. */
  complete?: (folder: string) => void | Promise<void>;
}

/** Expo gets its settings from us, writes no files of its own and sends no telemetry. */
export const EXPO_SETTINGS: Settings = {
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
};

/** How the web application is built. The environment can change each of these. */
export function webOptimisations(): Settings {
  const {
    // Leave out unused code.
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1',
    EXPO_UNSTABLE_TREE_SHAKING = '1',
    PLAIN_WEB_BUILD = '',
  } = process.env;
  return { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH, EXPO_UNSTABLE_TREE_SHAKING, PLAIN_WEB_BUILD };
}

/** Builds an application into a folder, which is only replaced after the build has succeeded. */
export async function exportApp(
  project: string,
  platforms: Platform[],
  output: string,
  { flags = [], settings, complete }: Options = {},
): Promise<void> {
  const draft = `${output}.${process.pid}`;
  const former = `${draft}.former`;
  mkdirSync(dirname(output), { recursive: true });
  process.once('exit', () => rmSync(draft, { recursive: true, force: true }));
  const isOptimised = platforms.includes('web') && webOptimisations().PLAIN_WEB_BUILD !== '1';

  const { exitCode, output: log } = await runNode(
    [
      tool('expo', 'expo'),
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      draft,
      // `optimiseWebBuild` minifies faster.
      ...(isOptimised ? ['--no-minify'] : []),
      ...flags,
    ],
    {
      folder: project,
      env: {
        ...EXPO_SETTINGS,
        ...settings,
        ...(platforms.includes('web') ? webOptimisations() : {}),
        CI: '1',
        EXPO_OFFLINE: '1',
      },
    },
  );
  if (exitCode !== 0) {
    const [reason] = log.match(/\w+ Bundling failed[\s\S]*/) ?? [log];
    throw new UserError(`${reason}\nThe application could not be built.`);
  }

  if (platforms.includes('web')) namePictures(draft);
  if (isOptimised) await optimiseWebBuild(project, draft, { ...process.env, ...settings });
  await complete?.(draft);
  if (existsSync(output)) renameSync(output, former);
  renameSync(draft, output);
  rmSync(former, { recursive: true, force: true });
}
