import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const root = join(import.meta.dirname, '..');
const { HOME, PATH } = process.env;
const env = {
  NODE_ENV: 'production' as const,
  CI: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  HOME,
  PATH,
};

/**
 * Prepares a temporary folder for the projects of Gradle and Xcode, so that the build takes its
 * settings only from files.
 */
export const prepareProject = (settings: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvane-native-'));
  const project = join(folder, 'apps/mobile');
  mkdirSync(project, { recursive: true });
  const lines = Object.entries(settings).map(([name, value]) => `${name}=${value}`);
  writeFileSync(join(folder, '.env'), lines.join('\n'));
  for (const name of ['node_modules', 'phones']) symlinkSync(join(root, name), join(folder, name));
  symlinkSync(join(root, 'apps/mobile/src'), join(project, 'src'));
  cpSync(join(root, 'apps/mobile'), project, {
    recursive: true,
    filter: (path) => path.endsWith('/mobile') || /\/mobile\/[^/]+\.(cjs|js|json)$/.test(path),
  });

  const read = (file: string) => readFileSync(join(project, file), 'utf8');
  const runNode = async (...values: string[]) => {
    const { stdout } = await promisify(execFile)(process.execPath, values, { cwd: project, env });
    return stdout;
  };
  const runAutolinking = async (...values: string[]) =>
    JSON.parse(
      await runNode(
        '--eval',
        `require('expo/bin/autolinking')`,
        'autolinking',
        ...values,
        '--json',
      ),
    );

  return {
    read,
    runNode,
    /** Creates the projects, or applies the settings again to the same ones. */
    create: (...flags: string[]) =>
      runNode(join(root, 'node_modules/expo/bin/cli'), 'prebuild', '--no-install', ...flags),
    /** Returns the packages with native code that Gradle and CocoaPods build. */
    async listLinked(): Promise<Set<string>> {
      const projects = [
        ['android', 'android', read('android/settings.gradle')],
        ['ios', 'apple', read('ios/Podfile')],
      ] as const;
      const names = projects.map(async ([platform, expoPlatform, code]) => {
        const [, list = ''] = /exclude\W+\[(.*)\]/.exec(code) ?? [];
        const excluded = Array.from(list.matchAll(/'(.+?)'/g), ([, name = '']) => name);
        const flags = excluded.flatMap((name) => ['--exclude', name]);
        const [{ modules }, { dependencies }] = await Promise.all([
          runAutolinking('resolve', '--platform', expoPlatform, ...flags),
          runAutolinking('react-native-config', '--platform', platform),
        ]);
        return [
          ...modules.map(({ packageName }: { packageName: string }) => packageName),
          ...Object.keys(dependencies),
        ];
      });
      return new Set((await Promise.all(names)).flat());
    },
    /** Returns the packages that Xcode compiles although they contain ready-made native code. */
    async listCompiled(): Promise<string[]> {
      const { configuration } = await runAutolinking('resolve', '--platform', 'apple');
      return configuration?.buildFromSource ?? [];
    },
    remove: () => rmSync(folder, { recursive: true, force: true }),
  };
};
