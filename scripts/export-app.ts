import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { runNode, type Settings, tool } from './processes.ts';
import { UserError } from './user-error.ts';
import { compileAhead } from './web-build/compile-ahead.ts';
import { compressScripts } from './web-build/compress-scripts.ts';
import { cutChunks } from './web-build/cut-chunks.ts';
import { joinChunks } from './web-build/join-chunks.ts';
import { addLinkPage } from './web-build/link-page.ts';
import { namePictures } from './web-build/name-pictures.ts';
import { renameVariables } from './web-build/rename-variables.ts';

export type Platform = 'android' | 'ios' | 'web';

interface Options {
  /** For Expo's command. */
  flags?: string[];
  /** Written into the application; they win over those of the environment. */
  settings?: Settings;
  /** Does the last work on the build. What fails there leaves the former build in place. */
  complete?: (folder: string) => void | Promise<void>;
}

/** Expo gets its settings from us, writes no files of its own and sends no telemetry. */
export const EXPO_SETTINGS: Settings = {
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
};

/**
 * Leaves unused code out of the web bundle. Set either name to 0 in the
 * environment to build without it.
 */
export function webOptimisations(): Settings {
  const { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1', EXPO_UNSTABLE_TREE_SHAKING = '1' } =
    process.env;
  return { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH, EXPO_UNSTABLE_TREE_SHAKING };
}

/**
 * Builds an application into a folder. The folder changes only when the build has
 * succeeded, and then as a whole.
 */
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

  const { exitCode, output: log } = await runNode(
    [
      tool('expo', 'expo'),
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      draft,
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
  if (exitCode !== 0) throw new UserError(`${log}\nThe application could not be built.`);

  if (platforms.includes('web')) {
    cutChunks(draft);
    joinChunks(draft);
    namePictures(draft);
    if (existsSync(join(project, 'src/link-page'))) {
      await addLinkPage(project, draft, { ...process.env, ...settings });
    }
    await renameVariables(draft);
    compileAhead(draft);
    await compressScripts(draft);
  }
  await complete?.(draft);
  if (existsSync(output)) renameSync(output, former);
  renameSync(draft, output);
  rmSync(former, { recursive: true, force: true });
}
